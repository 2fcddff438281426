namespace Scamper.Game;

/// <summary>The root of a hand-built road. Its children "Start" and "End", and "End2" on a fork, are where others are joined.</summary>
public sealed class MapNode : Component
{
    /// <summary>The scene that the road belongs to, and its number there.</summary>
    public int ThemeID, ID;

    /// <summary>Above 0 on roads with two exits.</summary>
    public int transitionType;

    public bool isCurve;
}
