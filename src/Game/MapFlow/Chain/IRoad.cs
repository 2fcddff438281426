namespace Scamper.Game.MapFlow;

/// <summary>A road of the map chain. Studio turns every map into one of two kinds: a template road is copied from a template with a
/// <see cref="MapNode"/> at its root, and a segment road is built in the game, as a <see cref="Ground"/>, from a stored segment.</summary>
interface IRoad
{
    /// <summary>Where the road is joined to the last one.</summary>
    /// <param name="row">The level order's row for this use of the road; none for roads that it does not name.</param>
    SceneObject? Entry(MapConfig? row);

    /// <summary>Where the next road is joined.</summary>
    /// <param name="type">1, or 2 for the second exit of a fork.</param>
    SceneObject? Exit(int type);

    /// <summary>Activates the road, once it has been joined to the previous one.</summary>
    void Open(MapConfig? row);

    /// <summary>Returns all that stands on the road to the pools, and then the road itself.</summary>
    void Close();
}
