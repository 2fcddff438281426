namespace Scamper.Studio;

/// <summary>Surfaces that are laid out point by point: boards, rugs and lawns, which are too large and too flat for a distance field.</summary>
public static class Sheets
{
    /// <summary>Adds a grid. It faces along the cross product of its two directions: up when u runs forward and v right,
    /// and back at the camera when u runs up and v right.</summary>
    /// <param name="at">The place and the colour for u and v, each from 0 to 1.</param>
    public static MeshData Sheet(this MeshData mesh, int stepsU, int stepsV, Func<float, float, (Vector3 Place, Vector3 Colour)> at)
    {
        const float Near = 0.002f;
        var first = mesh.Positions.Count;
        for (var i = 0; i <= stepsU; i++)
            for (var j = 0; j <= stepsV; j++)
            {
                float u = (float)i / stepsU, v = (float)j / stepsV;
                var (place, colour) = at(u, v);
                var alongU = (at(u + Near, v).Place - at(u - Near, v).Place).Normalized();
                var alongV = (at(u, v + Near).Place - at(u, v - Near).Place).Normalized();
                mesh.AddVertex(place, Vector3.Cross(alongU, alongV).Normalized(), colour);
                if (i == stepsU || j == stepsV) continue;
                int here = first + i * (stepsV + 1) + j, next = here + stepsV + 1;
                mesh.Triangles.AddRange([here, next, next + 1, here, next + 1, here + 1]);
            }
        return mesh;
    }

    /// <summary>Adds a level rectangle of one colour between two corners, given as x and z.</summary>
    public static MeshData Patch(this MeshData mesh, Vector2 low, Vector2 high, float y, Vector3 colour) =>
        mesh.Sheet(1, 1, (u, v) => (new(low.X + (high.X - low.X) * v, y, low.Y + (high.Y - low.Y) * u), colour));
}
