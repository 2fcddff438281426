using System.Xml.Linq;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Maps;

/// <summary>A map in the sky is a bonus road: a band of colours, along all of which one path leads.</summary>
static class Rainbow
{
    public const string MeshName = "rainbow";

    /// <summary>The band lies this far above the path, just below the flyer, except where it rises from the road.</summary>
    const float Lift = 13, Slope = 0.2f;

    static readonly Vector3[] Colours = [Rgb(0xFF5D6C), Rgb(0xFF9F43), Rgb(0xFFDE4D), Rgb(0x6FDC6B), Rgb(0x4DCBF0), Rgb(0x5F8DF7), Rgb(0xB47BF5)];

    public static bool IsOne(RoadMap map) => map.Stretches[0].Land == RoadWords.Sky;

    public static MeshData Band(RoadMap map)
    {
        var band = new MeshData();
        var width = 2 * RoadShape.HalfWidth / Colours.Length;
        foreach (var (stripe, colour) in Colours.Index())
            for (var row = 0; row * MapRow.Length <= map.Length; row++)
            {
                var pose = map.PoseAt(row * MapRow.Length);
                foreach (var edge in (ReadOnlySpan<int>)[stripe, stripe + 1])
                {
                    var height = MathF.Min(Lift, 0.3f + row * MapRow.Length * Slope);
                    // Every fourth row is lighter, which shows the runner's speed.
                    var shade = Maths.Lerp(colour, Vector3.One, row % 4 == 0 ? 0.3f : 0);
                    band.AddVertex(pose.ToWorld(new(edge * width - RoadShape.HalfWidth, height, 0)), Maths.Up, shade);
                }
                var last = band.Positions.Count - 2;
                if (row > 0) band.Triangles.AddRange([last - 2, last, last + 1, last - 2, last + 1, last - 1]);
            }
        return band;
    }

    public static IEnumerable<XElement> Write(RoadMap map, LaidRoad road)
    {
        var mode = new XElement(nameof(ChangeGameMode), new XAttribute(nameof(ChangeGameMode.mode), GameMode.CaiHong));
        yield return RoadTemplate.At("Start", map.PoseAt(0), mode, RoadTemplate.Guide(1), RoadTemplate.Gate());
        yield return RoadTemplate.PathAlong(map, road, 1, 0, map.Length);
        yield return RoadTemplate.Named("Band", new XElement(
            nameof(MeshView),
            new XAttribute(nameof(MeshView.Mesh), $"{RoadTemplate.PathOf(map)}/{MeshName}"),
            new XAttribute(nameof(MeshView.Material), "Shining")));
    }
}
