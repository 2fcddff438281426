namespace Scamper.Game.MapFlow;

/// <summary>The rows of one scene, in their order.</summary>
public sealed class MapContentArr
{
    public List<MapContent> mapContents = [];

    /// <summary>The scene whose roads the rows name.</summary>
    public int SceneID = 1;

    /// <summary>Where a run begins that starts with this list; none is the usual place.</summary>
    public Template? startScene;
}
