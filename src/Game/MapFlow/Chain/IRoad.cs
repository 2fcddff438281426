namespace Scamper.Game.MapFlow;

/// <summary>What the map chain asks of a road, whether somebody has built it or it comes from a segment.</summary>
interface IRoad
{
    /// <summary>Where the road is joined to the last one.</summary>
    /// <param name="row">What the level order says of this turn; none for roads that it does not name.</param>
    SceneObject? Entry(MapConfig? row);

    /// <summary>Where the next road is joined.</summary>
    /// <param name="type">1, or 2 for the second exit of a fork.</param>
    SceneObject? Exit(int type);

    /// <summary>Begins the road's turn, in its place behind the last one.</summary>
    void Open(MapConfig? row);

    /// <summary>Ends it: gives back all that stands on the road, and then the road.</summary>
    void Close();
}
