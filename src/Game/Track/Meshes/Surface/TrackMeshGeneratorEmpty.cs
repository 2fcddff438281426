namespace Scamper.Game.Track;

/// <summary>An invisible road, such as below a bridge that is a decoration; it may still have a collider.</summary>
public sealed class TrackMeshGeneratorEmpty() : TrackMeshGenerator(TrackMeshGeneratorType.Empty)
{
    public bool needCollider;

    protected override void GenerateMesh(MeshBuilder builder, TrackPoint[] trackPoints, TrackMaterial trackMaterial)
    {
        if (!needCollider || colliderBuilder is null) return;
        colliderBuilder.Start(MeshStrip.Unseen);
        foreach (var point in trackPoints)
            colliderBuilder.Add(new(point.left), new(point.leftSegment), new(point.rightSegment), new(point.right));
    }
}
