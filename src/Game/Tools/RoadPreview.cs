using Scamper.Game.Track;

namespace Scamper.Game.Tools;

/// <summary>The authors' preview of a road. It is rebuilt every frame by the game's own builders.</summary>
sealed class RoadPreview
{
    readonly List<SceneObject> drawn = [];

    public void Clear()
    {
        foreach (var chunk in drawn) chunk.DestroyNow();
        drawn.Clear();
    }

    /// <summary>Shows a chunk that has been interpolated.</summary>
    /// <param name="lastChunk">The one before it, from which its textures go on.</param>
    public void Draw(TrackChunk chunk, TrackChunk? lastChunk, Vector3 place, Quaternion facing)
    {
        var at = new SceneObject("preview");
        at.SetPose(place, facing);
        at.Add<TrackChunkBehavior>().Init(chunk, new TrackPointGeneratorDefault(), lastChunk);
        drawn.Add(at);
    }
}
