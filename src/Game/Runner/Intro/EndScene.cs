namespace Scamper.Game.Runner;

/// <summary>Marks a closing scene. It does nothing.</summary>
public sealed class EndScene : Component;
