using static Scamper.Studio.Shapes;

namespace Scamper.Studio.Maps;

/// <summary>Water beside and below a road, and the slope of earth where the land goes on behind it.</summary>
static class Banks
{
    /// <summary>How far to each side water is laid, and how far below the land before it.</summary>
    const float Width = 480, Overlap = 24;

    /// <summary>The slope: how far to each side, and in what steps.</summary>
    const int Reach = 336, Step = 16;

    /// <summary>Down to this depth the bank is smooth under the road.</summary>
    const float Lip = 5;

    /// <summary>A place in the land's picture that is nothing but grass. Colours turn it into earth.</summary>
    static readonly Vector2 Grass = new(0.8f, 0.1f);

    /// <summary>The slope from its edge down: how deep, how far out, and what colour.</summary>
    static readonly (float Down, float Out, Vector3 Colour)[] Slope =
    [
        (0, 0, Vector3.One), (2.5f, 3.5f, Vector3.One), (4, 2.5f, Rgb(0xB06A90)), (5.5f, 3, Rgb(0xFFA6D8)), (13, 6, Rgb(0xFF9ACC)), (14, 5, Rgb(0xC87498)),
        (19, 6, Rgb(0xE085B0)), (20, 9, Rgb(0xFFB8F0)), (30, 11, Rgb(0xF08FC0)), (31, 9, Rgb(0xA86488)), (38, 11, Rgb(0xC878A0)), (39, 15, Rgb(0xF0A0D8)),
        (54, 18, Rgb(0xB06A90)), (96, 26, Rgb(0x70486C)),
    ];

    public static void AddWater(MeshData water, RoadMap map, float start, float end, float depth)
    {
        var steps = (int)MathF.Ceiling((end - start + 2 * Overlap) / 64);
        for (var i = 0; i <= steps; i++)
        {
            var pose = map.PoseAt(Math.Max(0, start - Overlap + (end - start + 2 * Overlap) * i / steps));
            var aside = pose.Right * Width;
            // Level, whatever the road does above it.
            var middle = pose.Position with { Y = map.PoseAt(start).Position.Y - depth };
            foreach (var corner in (ReadOnlySpan<Vector3>)[middle - aside, middle + aside])
                water.AddVertex(corner, Maths.Up, Vector3.One, new Vector2(corner.X, corner.Z) / 72);
            if (i > 0) Join(water, 2);
        }
    }

    public static void AddSlope(MeshData land, RoadPose at, Func<Vector3, float> heightAt)
    {
        var chance = new RandomGenerator();
        chance.Init(1);
        for (var aside = -Reach; aside <= Reach; aside += Step)
        {
            var top = at.Beside(aside);
            top.Y = heightAt(top + at.Heading * 0.2f);
            foreach (var (down, outwards, colour) in Slope)
            {
                // The bank bulges irregularly, except under the road.
                var bulge = MathF.Abs(aside) < 2 * RoadShape.HalfWidth && down < Lip ? 1 : 0.7f + chance.value * 0.9f;
                var facing = Maths.Up * (1 - down / 50) - at.Heading + at.Right * (2 * bulge - 2);
                land.AddVertex(top - Maths.Up * (down * (0.85f + 0.15f * bulge)) - at.Heading * (outwards * bulge), facing.Normalized(), colour, Grass);
            }
            if (aside > -Reach) Join(land, Slope.Length);
        }
    }

    /// <summary>Joins the last two rows of corners. Seen from the visible side, rows run from left to right and come one above the other, or from the top down
    /// and come one to the right of the other.</summary>
    static void Join(MeshData mesh, int length)
    {
        var last = mesh.Positions.Count - length;
        for (var i = last; i + 1 < mesh.Positions.Count; i++) mesh.Triangles.AddRange([i - length, i, i + 1, i - length, i + 1, i - length + 1]);
    }
}
