namespace Scamper.Game.Runner;

/// <summary>Restores the smashed objects below its object when that is reused.</summary>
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
