namespace Scamper.Game.App;

/// <summary>Keeps its object across scene loads, from its start on.</summary>
public sealed class DontDestroy : Component
{
    protected override void OnStarted() => Owner.Survives = true;
}
