namespace Scamper.Studio.Maps;

/// <summary>Water beside and below a road, and the rocky face of the land behind it.</summary>
static class Banks
{
    /// <summary>How far to each side water is laid, and how far below the land before it.</summary>
    const float Width = 480, Overlap = 24;

    /// <summary>The face: how far to each side, in what steps, and how deep.</summary>
    const int Reach = 336, Step = 16, Depth = 96;

    /// <summary>The part of the land's picture that shows rock: its left, right, top and bottom.</summary>
    static readonly Vector4 Rock = new(2 / 1024f, 252 / 1024f, 1 - 258 / 1024f, 1 - 450 / 1024f);

    public static void AddWater(MeshData water, RoadMap map, float start, float end, float depth)
    {
        var steps = (int)MathF.Ceiling((end - start + 2 * Overlap) / 64);
        for (var i = 0; i <= steps; i++)
        {
            var pose = map.PoseAt(Math.Max(0, start - Overlap + (end - start + 2 * Overlap) * i / steps));
            var aside = Maths.Euler(0, pose.Yaw, 0).Turn(Maths.Right) * Width;
            // Level, whatever the road does above it.
            var middle = pose.Position with { Y = map.PoseAt(start).Position.Y - depth };
            foreach (var corner in (ReadOnlySpan<Vector3>)[middle - aside, middle + aside]) Add(water, corner, Maths.Up, new Vector2(corner.X, corner.Z) / 72);
            if (i > 0) Join(water);
        }
    }

    public static void AddFace(MeshData land, RoadPose at, Func<Vector3, float> heightAt)
    {
        var right = Maths.Euler(0, at.Yaw, 0).Turn(Maths.Right);
        for (var aside = -Reach; aside <= Reach; aside += Step)
        {
            var top = at.Position + right * aside;
            top.Y = heightAt(top + at.Heading * 0.2f);
            // The picture runs to its end and back, so that it never jumps.
            var across = MathF.Abs((aside + Reach) / 128f % 2 - 1);
            var u = Maths.Lerp(Rock.X, Rock.Y, across);
            Add(land, top, -at.Heading, new(u, Rock.Z));
            Add(land, top - Maths.Up * Depth, -at.Heading, new(u, Rock.W));
            if (aside > -Reach) Join(land);
        }
    }

    static void Add(MeshData mesh, Vector3 position, Vector3 normal, Vector2 uv)
    {
        mesh.Positions.Add(position);
        mesh.Normals.Add(normal);
        mesh.Colours.Add(Vector3.One);
        mesh.Uvs.Add(uv);
    }

    /// <summary>Joins the last two pairs of corners. Seen from the visible side, each pair goes from left to right or from top to bottom.</summary>
    static void Join(MeshData mesh)
    {
        var (a, b, c, d) = (mesh.Positions.Count - 4, mesh.Positions.Count - 3, mesh.Positions.Count - 2, mesh.Positions.Count - 1);
        mesh.Triangles.AddRange([a, c, d, a, d, b]);
    }
}
