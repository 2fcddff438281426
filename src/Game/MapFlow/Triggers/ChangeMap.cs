namespace Scamper.Game;

/// <summary>Has the next road laid, and leaves the runner alone.</summary>
public sealed class ChangeMap : Component
{
    /// <summary>The exit of this road at which the next one is joined.</summary>
    public int type = 1;
}
