namespace Scamper.Game.Spawning;

/// <summary>A template, and how many copies of it have been made.</summary>
public sealed class ResourceLoadInfo(Template? prefab, int count)
{
    public readonly Template? prefab = prefab;
    public int count = count;
}
