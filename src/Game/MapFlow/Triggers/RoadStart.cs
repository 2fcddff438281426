namespace Scamper.Game;

/// <summary>Where a road begins: whoever enters here has the next one laid.</summary>
public sealed class RoadStart : Component
{
    /// <summary>The exit of this road at which the next one is joined.</summary>
    public int type = 1;
}
