namespace Scamper.Engine;

/// <summary>An axis-aligned bounding box.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    /// <summary>Holds nothing; grows from the first point on.</summary>
    public static readonly Bounds Empty = new(new(float.MaxValue), new(float.MinValue));

    public Vector3 Centre => (Min + Max) * 0.5f;
    public Vector3 Half => (Max - Min) * 0.5f;
    public bool IsEmpty => Min.X > Max.X;

    public Bounds With(Vector3 point) => new(Vector3.Min(Min, point), Vector3.Max(Max, point));

    public Bounds With(Bounds other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    /// <summary>Larger by this much on each side.</summary>
    public Bounds Grown(Vector3 by) => new(Min - by, Max + by);

    /// <summary>The box that covers this one along a whole displacement.</summary>
    public Bounds Swept(Vector3 way) => With(new Bounds(Min + way, Max + way));

    public bool Touches(Bounds other) =>
        Min.X <= other.Max.X && Max.X >= other.Min.X && Min.Y <= other.Max.Y && Max.Y >= other.Min.Y && Min.Z <= other.Max.Z && Max.Z >= other.Min.Z;

    /// <summary>The axis-aligned box around this box after a transformation.</summary>
    public Bounds Transformed(in Matrix4x4 matrix)
    {
        if (IsEmpty) return this;
        var centre = Vector3.Transform(Centre, matrix);
        var half = Half;
        var reach = Vector3.Abs(new Vector3(matrix.M11, matrix.M12, matrix.M13)) * half.X
            + Vector3.Abs(new Vector3(matrix.M21, matrix.M22, matrix.M23)) * half.Y
            + Vector3.Abs(new Vector3(matrix.M31, matrix.M32, matrix.M33)) * half.Z;
        return new(centre - reach, centre + reach);
    }
}
