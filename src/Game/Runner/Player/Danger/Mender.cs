namespace Scamper.Game.Runner;

/// <summary>Restores what was smashed below its object, when that is used again.</summary>
public sealed class Mender : Component
{
    internal readonly List<SceneObject> Broken = [];

    protected override void OnEnabled()
    {
        foreach (var thing in Broken)
            if (thing.Alive()) thing.Active = true;
        Broken.Clear();
    }
}
