using Scamper.Game.Track;

namespace Scamper.Game.Tools;

/// <summary>The chunks of an authors' preview. It is rebuilt every frame by the game's own builders.</summary>
public sealed class RoadPreview
{
    readonly List<SceneObject> drawn = [];

    public void Clear()
    {
        foreach (var chunk in drawn) chunk.DestroyNow();
        drawn.Clear();
    }

    /// <summary>Adds an empty chunk object at a chunk's pose.</summary>
    internal TrackChunkBehavior Add(TrackChunk chunk)
    {
        var at = new SceneObject("preview");
        at.SetPose(chunk.position, chunk.rotation.OrIdentity());
        drawn.Add(at);
        return at.Add<TrackChunkBehavior>();
    }
}
