namespace Scamper.Game.Spawning;

/// <summary>A list of decorations that stand below one object of their road.</summary>
public sealed class BuildConfig
{
    public string rootName = "";

    /// <summary>Whether they all come at once, and stay for as long as the road does.</summary>
    public bool isStatic;

    public List<BuildInfo> infos = [];

    internal SceneObject? rootTrans;
}
