namespace Scamper.Game.Track;

/// <summary>A pipe for each lane. The flat top of a pipe lies where a road would.</summary>
public sealed class TrackMeshGeneratorDefault3D() : TrackMeshGenerator(TrackMeshGeneratorType.Default3D)
{
    /// <summary>The distance between the centres of two lanes. The collider covers this whole width.</summary>
    public float trackDis = 2;

    /// <summary>The width of one side of a pipe.</summary>
    public float trackWidth = 1;

    /// <summary>The number of its sides.</summary>
    public int trisCount = 4;

    public bool showLeftTrack, showCenterTrack, showRightTrack;

    /// <summary>The size of the model at the ends of a pipe.</summary>
    public float PipeScale = 0.1f;

    public bool showLeftTrackStartPipeHead, showLeftTrackEndPipeHead;
    public bool showCenterTrackStartPipeHead, showCenterTrackEndPipeHead;
    public bool showRightTrackStartPipeHead, showRightTrackEndPipeHead;

    /// <summary>Degrees between two sides, cut to a whole number.</summary>
    public int innerAngle => trisCount == 0 ? 0 : (trisCount * 180 - 360) / trisCount;

    /// <summary>From the middle of a pipe to its edges.</summary>
    public float Radius => trackWidth * 0.5f / MathF.Cos(innerAngle / 2 * Maths.Radians);

    /// <summary>The lanes from left to right, and at which of their ends a pipe head sits.</summary>
    public IEnumerable<(int Lane, bool Shown, bool StartHead, bool EndHead)> Lanes =>
    [
        (-1, showLeftTrack, showLeftTrackStartPipeHead, showLeftTrackEndPipeHead),
        (0, showCenterTrack, showCenterTrackStartPipeHead, showCenterTrackEndPipeHead),
        (1, showRightTrack, showRightTrackStartPipeHead, showRightTrackEndPipeHead),
    ];

    protected override void GenerateMesh(MeshBuilder builder, TrackPoint[] trackPoints, TrackMaterial trackMaterial)
    {
        var area = trackMaterial.FloorArea;
        var along = Texture.Walk(trackPoints.Length, trackMaterial.StepsIn(trackMaterial.FloorTextureLen));
        var ring = new MeshVertex[StepCount.Of(trisCount, 1) + 1];
        foreach (var (lane, shown, _, _) in Lanes)
        {
            if (!shown) continue;
            builder.Start();
            colliderBuilder?.Start();
            for (var i = 0; i < trackPoints.Length; i++)
            {
                var (centre, across) = CentreOf(trackPoints[i], lane);
                Fill(ring, trackPoints[i], centre, across, area, along[i]);
                builder.Add(ring);
                colliderBuilder?.Add(new(centre - across * trackDis / 2), new(centre + across * trackDis / 2));
            }
        }
    }

    /// <summary>The middle of a lane on the surface, and the direction of the surface there.
    /// Beyond the corners of the running surface that is the one of the outer parts.</summary>
    (Vector3 Centre, Vector3 Across) CentreOf(in TrackPoint point, int lane)
    {
        Vector3 left = (point.leftSegment - point.left).Normalized(), right = (point.right - point.rightSegment).Normalized();
        var middle = (point.rightSegment - point.leftSegment).Normalized();
        if (left == Vector3.Zero) left = middle;
        if (right == Vector3.Zero) right = middle;
        if (middle == Vector3.Zero) middle = (point.right - point.left).Normalized();
        float aside = trackDis * lane, half = Vector3.Distance(point.leftSegment, point.rightSegment) / 2;
        return aside < -half ? (point.leftSegment + left * (aside + half), left)
            : aside > half ? (point.rightSegment + right * (aside - half), right)
            : ((point.leftSegment + point.rightSegment) / 2 + middle * aside, middle);
    }

    /// <summary>Goes around a pipe, over its top first and back to where it began.</summary>
    void Fill(MeshVertex[] ring, in TrackPoint point, Vector3 centre, Vector3 across, in TextureArea area, float v)
    {
        var turn = Quaternion.CreateFromAxisAngle(Vector3.Cross(point.tangent, point.normal).Normalized(), innerAngle * Maths.Radians);
        var at = centre - across * trackWidth / 2;
        var side = across * trackWidth;
        for (var i = 0; i < ring.Length; i++)
        {
            ring[i] = new(at, point.trackColor, area.At((float)i / trisCount, v));
            at += side;
            side = turn.Turn(-side);
        }
        ring[^1] = ring[^1] with { Position = ring[0].Position };
    }

    /// <summary>The model of the pipe ends in the size that this pipe needs.</summary>
    public Mesh GetPipeMesh(Mesh mesh)
    {
        var scaled = mesh.Clone();
        for (var i = 0; i < scaled.Positions.Count; i++) scaled.Positions[i] *= PipeScale;
        scaled.RecalculateNormals();
        scaled.Changed();
        return scaled;
    }
}
