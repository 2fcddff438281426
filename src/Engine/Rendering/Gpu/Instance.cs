namespace Scamper.Engine;

/// <summary>The data of one instance: the rows of its matrix, relative to the eye, and a tint.</summary>
internal readonly struct Instance(Vector4 x, Vector4 y, Vector4 z, Vector4 tint)
{
    public readonly Vector4 X = x, Y = y, Z = z, Tint = tint;

    public Instance(in Matrix4x4 m, Vector3 place, Vector4 tint)
        : this(new(m.M11, m.M21, m.M31, place.X), new(m.M12, m.M22, m.M32, place.Y), new(m.M13, m.M23, m.M33, place.Z), tint) { }

    /// <summary>A <see cref="Quad"/> between two directions, each given by half its length.</summary>
    public static Instance Flat(Vector3 right, Vector3 up, Vector3 place, Vector4 tint) =>
        new(new(right.X, up.X, 0, place.X), new(right.Y, up.Y, 0, place.Y), new(right.Z, up.Z, 0, place.Z), tint);
}
