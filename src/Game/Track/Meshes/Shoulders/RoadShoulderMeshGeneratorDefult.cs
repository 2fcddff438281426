namespace Scamper.Game.Track;

/// <summary>The strips that the material lists, built one at a time, each beside the last one of its side.</summary>
public sealed class RoadShoulderMeshGeneratorDefult() : RoadShoulderMeshGenerator(RoadShoulderMeshGeneratorType.Default)
{
    public bool showLeftShoulder = true, showRightShoulder = true;

    /// <summary>Whether the strips get a collider.</summary>
    public bool needMeshCollider;

    bool isLeftShoulder;
    Vector2 offset;
    int textureIndex;

    /// <summary>Selects the strip to build next.</summary>
    /// <param name="offset">Where it begins, from the edge of the road: away from it, and up.</param>
    public void SetRoadShoulderAttribute(bool isLeftShoulder, Vector2 offset, int index)
    {
        this.isLeftShoulder = isLeftShoulder;
        this.offset = offset;
        textureIndex = index;
    }

    /// <summary>The texture begins anew at each of its ends: there the last cross-section is repeated.</summary>
    protected override void GenerateMesh(MeshBuilder builder, TrackPoint[] trackPoints, TrackMaterial trackMaterial)
    {
        if (!(isLeftShoulder ? showLeftShoulder : showRightShoulder)) return;
        var strip = (isLeftShoulder ? trackMaterial.leftRoadShoulder : trackMaterial.rightRoadShoulder)[textureIndex];
        var area = trackMaterial.AreaOf(strip.textureRect);
        if (strip.isFlipX) area = area with { uFrom = area.uTo, uTo = area.uFrom };
        if (strip.isFlipY) area = area with { vFrom = area.vTo, vTo = area.vFrom };
        var steps = trackMaterial.StepsIn(strip.textureLen);
        var step = 0;
        builder.Start();
        Add(trackPoints[0]);
        for (var i = 1; i < trackPoints.Length; i++)
        {
            if (step == steps)
            {
                step = 0;
                Add(trackPoints[i - 1]);
            }
            step++;
            Add(trackPoints[i]);
        }

        void Add(in TrackPoint point)
        {
            Vector3 inner = point.Beside(offset, isLeftShoulder), outer = point.Beside(offset + strip.Extent, isLeftShoulder);
            var along = (float)step / steps;
            builder.Add(
                new(isLeftShoulder ? outer : inner, point.trackColor, area.At(0, along)),
                new(isLeftShoulder ? inner : outer, point.trackColor, area.At(1, along)));
        }
    }
}
