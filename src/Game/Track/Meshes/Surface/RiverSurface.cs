namespace Scamper.Game.Track;

/// <summary>The surface of a river: a net of small meshes that waves can move. Its rows all have the same number of vertices, so that
/// a row is found by counting.</summary>
sealed class RiverSurface
{
    readonly TrackPoint[] trackPoints;
    readonly float spacing;

    /// <summary>The most vertices that a cross-section needs on each of its three parts.</summary>
    readonly int[] counts = new int[3];

    public RiverSurface(TrackPoint[] trackPoints, float spacing)
    {
        (this.trackPoints, this.spacing) = (trackPoints, spacing);
        foreach (var point in trackPoints)
            for (var part = 0; part < 3; part++) counts[part] = Math.Max(counts[part], CountOn(point, part));
    }

    public void Build(MeshBuilder builder, float[] flow, Func<int, Colour32> colourOf)
    {
        var row = new MeshVertex[counts.Sum() + 1];
        builder.Start();
        for (var i = 0; i < trackPoints.Length; i++)
        {
            Fill(row, trackPoints[i], flow[i], colourOf(i));
            builder.Add(row);
        }
    }

    /// <summary>Goes from the right edge to the left one. Where another cross-section needs more vertices, the first of a part is repeated.</summary>
    void Fill(MeshVertex[] row, in TrackPoint point, float v, Colour32 colour)
    {
        var width = LengthOf(point, 0) + LengthOf(point, 1) + LengthOf(point, 2);
        var next = row.Length - 1;
        var passed = 0f;
        row[next--] = new(point.right, colour, new(0, v));
        for (var part = 0; part < 3; part++)
        {
            var (from, to) = PartOf(point, part);
            var length = LengthOf(point, part);
            var spare = counts[part] - CountOn(point, part);
            for (var i = 1; i <= counts[part]; i++)
            {
                var done = MathF.Min(Math.Max(i - spare, Math.Min(part, 1)) * spacing, length);
                row[next--] = new(from + (to - from).Normalized() * done, colour, new((passed + done) / width, v));
            }
            passed += length;
        }
    }

    static (Vector3 From, Vector3 To) PartOf(in TrackPoint point, int part) => part switch
    {
        0 => (point.right, point.rightSegment),
        1 => (point.rightSegment, point.leftSegment),
        _ => (point.leftSegment, point.left),
    };

    static float LengthOf(in TrackPoint point, int part)
    {
        var (from, to) = PartOf(point, part);
        return Vector3.Distance(from, to);
    }

    int CountOn(in TrackPoint point, int part) => StepCount.Of(LengthOf(point, part), spacing);
}
