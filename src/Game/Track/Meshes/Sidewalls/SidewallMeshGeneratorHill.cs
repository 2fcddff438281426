using Scamper.Game.LevelData;

namespace Scamper.Game.Track;

/// <summary>Slopes that climb away from the road.</summary>
public sealed class SidewallMeshGeneratorHill() : SidewallMeshGenerator(SidewallMeshGeneratorType.Hill)
{
    /// <summary>From the foot of a slope to its top, at the end of the chunk. Where another hill comes before, it begins with that one's length.</summary>
    [DataSerializable(key = "sideWallLength")] public float sidewallLength = 200;

    /// <summary>Degrees.</summary>
    [DataSerializable(key = "sideWallAngle")] public float sidewallAngle = 15;

    float sidewallLengthFrom;

    protected override void OnStartGeneratorType(SidewallMeshGenerator? last, MeshBuilder builder, TrackPoint[] trackPoints, TrackMaterial trackMaterial) =>
        sidewallLengthFrom = (last as SidewallMeshGeneratorHill ?? this).sidewallLength;

    protected override void GenerateMesh(MeshBuilder builder, TrackPoint[] trackPoints, TrackMaterial trackMaterial)
    {
        var area = trackMaterial.AreaOf(trackMaterial.HillTextureRect);
        var along = Texture.Walk(trackPoints.Length, trackMaterial.StepsIn(trackMaterial.HillTextureLen));
        builder.Start(MeshStrip.TwoBands);
        for (var i = 0; i < trackPoints.Length; i++)
        {
            var point = trackPoints[i];
            var slope = TrackPoint.Slope(Maths.Lerp(sidewallLengthFrom, sidewallLength, i / (trackPoints.Length - 1f)), sidewallAngle);
            Vector2 foot = area.At(0, along[i]), top = area.At(1, along[i]);
            builder.Add(
                new(point.Beside(offset_left + slope, onLeft: true), point.sidewallColor, top),
                new(LeftOf(point), point.sidewallColor, foot),
                new(RightOf(point), point.sidewallColor, foot),
                new(point.Beside(offset_right + slope, onLeft: false), point.sidewallColor, top));
        }
    }
}
