namespace Scamper.Studio;

/// <summary>Builds from bevelled blocks and flat plates. Houses and ironwork made this way take a fraction of the triangles of a sculpted shape.</summary>
public sealed class Mason
{
    /// <summary>How far a plate stands before the wall that it lies on, for each layer.</summary>
    const float Layer = 0.2f;

    /// <summary>A block is this much darker at its foot, in the place of ambient occlusion.</summary>
    const float FootShade = 0.14f;

    readonly Matrix4x4 place;

    public Mason() : this(new(), Matrix4x4.Identity) { }

    Mason(Facets work, Matrix4x4 place) => (Work, this.place) = (work, place);

    public Facets Work { get; }

    /// <summary>A mason who adds to the same work from another origin, turned by angles in degrees.</summary>
    public Mason At(Vector3 origin, Vector3 angles = default) => At(origin, Maths.Euler(angles));

    /// <summary>The same on a wall: the origin lies so far out from the middle, and +z looks out of the wall.</summary>
    public Mason Wall(float yaw, float distance) => At(Maths.Euler(0, yaw, 0).Turn(new(0, 0, distance)), new Vector3(0, yaw, 0));

    /// <summary>A box whose bevels are lit as if they were round.</summary>
    public Mason Block(Vector3 centre, Vector3 half, Vector3 colour, float bevel = 0)
    {
        Vector3[] axes = [Maths.Right, Maths.Up, Maths.Forward];
        int[] signs = [-1, 1];
        for (var i = 0; i < 3; i++)
            foreach (var sign in signs)
            {
                Vector3 n = axes[i] * sign, u = axes[(i + 1) % 3], v = axes[(i + 2) % 3];
                Face((n + u + v, n), (n + u - v, n), (n - u - v, n), (n - u + v, n));
                if (bevel == 0) continue;
                foreach (var side in (ReadOnlySpan<Vector3>)[u, -u]) Face((n + side + v, n), (n + side - v, n), (n + side - v, side), (n + side + v, side));
            }
        if (bevel == 0) return this;
        foreach (var corner in from x in signs from y in signs from z in signs select new Vector3(x, y, z))
            Face([.. axes.Select(axis => (corner, axis * corner))]);
        return this;

        void Face(params (Vector3 Corner, Vector3 Normal)[] corners) => Add([.. corners.Select(each => (
            centre + each.Corner * (half - new Vector3(bevel)) + each.Normal * bevel,
            each.Normal,
            each.Corner.Y < 0 ? colour * (1 - FootShade) : colour))]);
    }

    /// <summary>A square bar between two points.</summary>
    public Mason Beam(Vector3 from, Vector3 to, float halfThickness, Vector3 colour)
    {
        At((from + to) / 2, Maths.Look(to - from)).Block(default, new(halfThickness, halfThickness, Vector3.Distance(from, to) / 2), colour);
        return this;
    }

    /// <summary>A block that narrows from one half size in x and z to another: a spire, a hipped roof, or with a line at its top a gable.</summary>
    public Mason Taper(Vector3 foot, Vector2 half, Vector2 topHalf, float height, Vector3 colour)
    {
        Vector3[] low = Corners(half, 0), high = Corners(Vector2.Max(topHalf, new(0.05f)), height);
        for (var i = 0; i < 4; i++)
        {
            var next = (i + 1) % 4;
            var (normal, dark) = (Vector3.Cross(high[i] - low[i], low[next] - low[i]).Normalized(), colour * (1 - FootShade));
            Add([(low[i], normal, dark), (high[i], normal, colour), (high[next], normal, colour), (low[next], normal, dark)]);
        }
        Add([.. high.Select(point => (point, Maths.Up, colour))]);
        Add([.. low.Select(point => (point, -Maths.Up, colour * (1 - FootShade)))]);
        return this;

        Vector3[] Corners(Vector2 size, float y) =>
            [foot + new Vector3(-size.X, y, -size.Y), foot + new Vector3(size.X, y, -size.Y), foot + new Vector3(size.X, y, size.Y),
                foot + new Vector3(-size.X, y, size.Y)];
    }

    /// <summary>A rectangle that looks along +z from the plane z = 0. Higher layers cover lower ones.</summary>
    public Mason Plate(float x, float y, Vector2 half, Vector3 colour, int layer = 1) =>
        Flat(colour, layer, new(x - half.X, y - half.Y), new(x - half.X, y + half.Y), new(x + half.X, y + half.Y), new(x + half.X, y - half.Y));

    /// <summary>The same, but round.</summary>
    public Mason Dial(float x, float y, float radius, Vector3 colour, int layer = 1) =>
        Flat(colour, layer, [.. Facets.Ring(14, (across, up) => new(x + across, y + up, 0), radius).Select(point => point.AsVector2())]);

    Mason At(Vector3 origin, Quaternion turn) => new(Work, Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(origin) * place);

    Mason Flat(Vector3 colour, int layer, params Vector2[] corners)
    {
        Add([.. corners.Select(corner => (new Vector3(corner, layer * Layer), Maths.Forward, colour))]);
        return this;
    }

    /// <summary>Adds a convex face, wound so that it is seen from where its normals point.</summary>
    void Add((Vector3 Point, Vector3 Normal, Vector3 Colour)[] corners)
    {
        if (Vector3.Dot(Vector3.Cross(corners[1].Point - corners[0].Point, corners[2].Point - corners[0].Point), corners[0].Normal) < 0) Array.Reverse(corners);
        var (mesh, first) = (Work.Mesh, Work.Mesh.Positions.Count);
        foreach (var (point, normal, colour) in corners) mesh.AddVertex(Vector3.Transform(point, place), Vector3.TransformNormal(normal, place), colour);
        for (var i = 2; i < corners.Length; i++) mesh.Triangles.AddRange([first, first + i - 1, first + i]);
    }
}
