using Scamper.Game.LevelData;

namespace Scamper.Game.Track;

/// <summary>Makes one of the meshes of a chunk. There is a family of classes for each of them: surface, shoulders, side wall and
/// extra side wall. All work on the same cross-sections; what a generator stores are its public fields.</summary>
public abstract class MeshGenerator<TFamily, TKind>(TKind type) : KindRecord<TKind>(type)
    where TFamily : MeshGenerator<TFamily, TKind>
    where TKind : struct, Enum
{
    protected TextureProgress Texture => TextureProgress.Of(GetType());

    /// <summary>Builds the mesh of a chunk. Where another generator was at work on the chunk before, that one ends and this one
    /// starts first, both in the new chunk's mesh.</summary>
    public void GenerateMesh(MeshBuilder builder, TrackPoint[] trackPoints, TrackMaterial trackMaterial, TrackChunk? lastChunk)
    {
        var last = lastChunk is null ? null : Of(lastChunk);
        if (last != this)
        {
            last?.OnEndGeneratorType((TFamily)this, builder, trackPoints, trackMaterial);
            // The texture goes on where the road does.
            if (last?.GetType() != GetType()) Texture.Restart();
            OnStartGeneratorType(last, builder, trackPoints, trackMaterial);
        }
        GenerateMesh(builder, trackPoints, trackMaterial);
    }

    /// <summary>The generator of this family that a chunk has.</summary>
    protected abstract TFamily? Of(TrackChunk chunk);

    protected virtual void OnStartGeneratorType(TFamily? last, MeshBuilder builder, TrackPoint[] trackPoints, TrackMaterial trackMaterial) { }

    protected virtual void OnEndGeneratorType(TFamily next, MeshBuilder builder, TrackPoint[] trackPoints, TrackMaterial trackMaterial) { }

    protected virtual void GenerateMesh(MeshBuilder builder, TrackPoint[] trackPoints, TrackMaterial trackMaterial) { }
}
