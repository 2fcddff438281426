/*
 * Builds two bands that drop straight down from the outer ends of the shoulders, and caps them
 * where a run of equally high walls begins or ends. At a change of generator the base class calls
 * OnEndGeneratorType on the old one, then OnStartGeneratorType on the new one, then GenerateMesh,
 * all with the new chunk's cross-sections and builder. Offset has to be called first, because both
 * edges are measured from it.
 */
namespace Scamper.Game.Track;

/// <summary>Walls that hang down from the edges, as those of a bridge do.</summary>
public sealed class SidewallMeshGeneratorWall() : SidewallMeshGenerator(SidewallMeshGeneratorType.Wall)
{
    public float sideWallHeight = 200;

    protected override void GenerateMesh(MeshBuilder builder, TrackPoint[] trackPoints, TrackMaterial trackMaterial)
    {
        var area = trackMaterial.AreaOf(trackMaterial.WallTextureRect);
        // With a WallTextureMinHeight of 200, a wall 50 high shows the top quarter of the texture;
        // one 400 high is held at 1 and stretches the whole of it.
        var depth = DepthIn(trackMaterial);
        var along = Texture.Walk(trackPoints.Length, trackMaterial.StepsIn(trackMaterial.WallTextureLen));
        var down = -Maths.Up * sideWallHeight;
        builder.Start(MeshStrip.TwoBands);
        for (var i = 0; i < trackPoints.Length; i++)
        {
            Vector3 left = LeftOf(trackPoints[i]), right = RightOf(trackPoints[i]);
            Vector2 top = area.At(along[i], 0), bottom = area.At(along[i], depth);
            var colour = trackPoints[i].sidewallColor;
            // TwoBands leaves out the quad between the second and third vertex, so the two tops
            // must stay in the middle or a sheet would span the road.
            builder.Add(new(left + down, colour, bottom), new(left, colour, top), new(right, colour, top), new(right + down, colour, bottom));
        }
    }

    protected override void OnStartGeneratorType(SidewallMeshGenerator? last, MeshBuilder builder, TrackPoint[] trackPoints, TrackMaterial trackMaterial)
    {
        // Without a generator before it, the wall starts uncapped.
        if (last is not null && !IsSameWall(last)) AddCap(builder, trackPoints[0], trackMaterial, MeshBuilder.TriangleOrder.Clockwise);
    }

    protected override void OnEndGeneratorType(SidewallMeshGenerator next, MeshBuilder builder, TrackPoint[] trackPoints, TrackMaterial trackMaterial)
    {
        // Wound the other way from the starting cap, since this one faces forwards along the road.
        if (!IsSameWall(next)) AddCap(builder, trackPoints[0], trackMaterial, MeshBuilder.TriangleOrder.Counterclockwise);
    }

    /// <summary>
    /// Separate instances of equal height count as one wall, which runs on without caps.
    /// </summary>
    bool IsSameWall(SidewallMeshGenerator other) => other is SidewallMeshGeneratorWall wall && wall.sideWallHeight == sideWallHeight;

    /// <summary>Closes the end of the block under the road.</summary>
    void AddCap(MeshBuilder builder, TrackPoint point, TrackMaterial trackMaterial, MeshBuilder.TriangleOrder order)
    {
        var area = trackMaterial.AreaOf(trackMaterial.WallTextureRect);
        Vector2 top = area.At(Texture.lastUVoffset, 0), bottom = area.At(Texture.lastUVoffset, DepthIn(trackMaterial));
        Vector3 left = LeftOf(point), right = RightOf(point);
        Vector3 leftCorner = left + point.leftSegment - point.left, rightCorner = right + point.rightSegment - point.right;
        AddFace(left, leftCorner);
        AddFace(rightCorner, right);
        AddFace(leftCorner, rightCorner);

        void AddFace(Vector3 from, Vector3 to)
        {
            var down = -point.normal * sideWallHeight;
            var colour = point.sidewallColor;
            builder.AddQuadNCT(new(from, colour, top), new(to, colour, top), new(to + down, colour, bottom), new(from + down, colour, bottom), order);
        }
    }

    /// <summary>How much of the texture's height the wall shows.</summary>
    float DepthIn(TrackMaterial trackMaterial) => MathF.Min(1, sideWallHeight / trackMaterial.WallTextureMinHeight);
}
