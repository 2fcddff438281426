namespace Scamper.Engine;

/// <summary>A unit vector in ten bits for each axis: a third of the memory of a <see cref="Vector3"/>, and as good to the eye.</summary>
public readonly struct PackedNormal
{
    const int Bits = 10, Mask = (1 << Bits) - 1, One = Mask / 2;

    readonly int bits;

    PackedNormal(int bits) => this.bits = bits;

    public static implicit operator PackedNormal(Vector3 normal) => new(Pack(normal.X) | Pack(normal.Y) << Bits | Pack(normal.Z) << 2 * Bits);

    public static implicit operator Vector3(PackedNormal normal) => new Vector3(normal.Axis(0), normal.Axis(1), normal.Axis(2)) / One;

    static int Pack(float axis) => (int)MathF.Round(Math.Clamp(axis, -1, 1) * One) & Mask;

    /// <summary>The shift to the top and back extends the sign.</summary>
    int Axis(int index) => bits << (32 - Bits - index * Bits) >> (32 - Bits);
}
