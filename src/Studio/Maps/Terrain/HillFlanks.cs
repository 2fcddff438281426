using Scamper.Game.Track;
using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Maps;

/// <summary>Closes the slopes beside a road at their ends and behind their crest. A bare slope is one sheet, which hangs in the sky when seen from
/// lower land.</summary>
static class HillFlanks
{
    /// <summary>Flatter slopes end too low to be noticed.</summary>
    const float FlattestAngle = 5;

    /// <summary>How far a flank runs out along the road for each unit of its height, and how far it goes on below the road.</summary>
    const float RunOut = 1.6f, Depth = 30;

    static readonly Vector3 Grass = Rgb(0x6DB648), Snow = Rgb(0xD6E5F3);

    public static bool AreNeeded(RoadMap map) => map.Stretches.Any(stretch => SlopeOf(stretch) is not null);

    /// <param name="verge">The width of the level strip between the road and the foot of the slope.</param>
    public static void Add(MeshData mesh, RoadMap map, Stretch stretch, float start, float end, float verge)
    {
        if (SlopeOf(stretch) is not { } slope) return;
        var colour = stretch.Surface is "snow" || RoadSegment.IsFor(map) ? Snow : Grass;
        var (foot, top) = (RoadShape.HalfWidth + verge, TrackPoint.Slope(slope.sidewallLength, slope.sidewallAngle));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            for (var along = start; along < end; along += MapRow.Length)
                Face(side, Crest(along), Crest(along + MapRow.Length), Back(along + MapRow.Length), Back(along));
            foreach (var (along, way) in (ReadOnlySpan<(float, int)>)[(start, -1), (end, 1)])
            {
                var toe = Crest(along) + (map.PoseAt(along).Heading * (way * RunOut) - Maths.Up) * (top.Y + Depth);
                Face(side * way, map.PoseAt(along).Beside(side * foot), toe, Crest(along));
                Face(side * way, Crest(along), toe, Back(along));
            }

            Vector3 Crest(float along) => map.PoseAt(along).Beside(side * (foot + top.X)) + Maths.Up * top.Y;
            Vector3 Back(float along) => map.PoseAt(along).Beside(side * (foot + top.X + Depth)) - Maths.Up * Depth;
        }

        void Face(int winding, params Vector3[] corners) => mesh.AddFace(colour, null, winding > 0 ? corners : [.. Enumerable.Reverse(corners)]);
    }

    static SidewallMeshGeneratorHill? SlopeOf(Stretch stretch) =>
        stretch.Terrain.Walls() is SidewallMeshGeneratorHill { sidewallAngle: > FlattestAngle } slope ? slope : null;
}
