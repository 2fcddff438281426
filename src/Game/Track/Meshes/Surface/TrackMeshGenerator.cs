namespace Scamper.Game.Track;

public enum TrackMeshGeneratorType { None = 0, Default = 1, Default3D = 2, Empty = 3, Water = 4 }

/// <summary>The running surface of a chunk. This kind leaves a hole.</summary>
public class TrackMeshGenerator(TrackMeshGeneratorType type = default)
    : MeshGenerator<TrackMeshGenerator, TrackMeshGeneratorType>(type)
{
    static readonly float Cos75 = MathF.Cos(75 * Maths.Radians);
    static readonly Colour32 Red = new(255, 0, 0);

    /// <summary>Receives the collision mesh, where that differs from the visible one.</summary>
    protected MeshBuilder? colliderBuilder { get; private set; }

    /// <summary>Whether it is a floor to look at.</summary>
    public bool hasFloor => type is not (TrackMeshGeneratorType.Empty or TrackMeshGeneratorType.Water);

    public void SetColliderMeshCollider(MeshBuilder colliderBuilder) => this.colliderBuilder = colliderBuilder;

    protected override TrackMeshGenerator? Of(TrackChunk chunk) => chunk.trackMeshGenerator;

    /// <summary>The colour of a cross-section. Red shows an author where the road folds: where a step is too short, or turned too far
    /// from the way of the whole chunk.</summary>
    protected static Colour32 ColourOf(TrackPoint[] trackPoints, int i)
    {
        if (i == 0) return trackPoints[0].trackColor;
        Vector3 step = FromAbove(trackPoints[i - 1], trackPoints[i]), whole = FromAbove(trackPoints[0], trackPoints[^1]);
        return step.Length() < 0.5f || Vector3.Dot(step.Normalized(), whole.Normalized()) < Cos75 ? Red : trackPoints[i].trackColor;
    }

    static Vector3 FromAbove(in TrackPoint from, in TrackPoint to) => (to.position - from.position) with { Y = 0 };
}
