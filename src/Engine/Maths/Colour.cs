using System.Globalization;

namespace Scamper.Engine;

/// <summary>A colour with channels from 0 to 1.</summary>
public readonly record struct Colour(float R, float G, float B, float A = 1)
{
    public static readonly Colour White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(1, 1, 1, 0);

    public static Colour Lerp(Colour from, Colour to, float t) =>
        new(Maths.Lerp(from.R, to.R, t), Maths.Lerp(from.G, to.G, t), Maths.Lerp(from.B, to.B, t), Maths.Lerp(from.A, to.A, t));

    public static Colour operator *(Colour a, Colour b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    /// <summary>Reads "#RRGGBB" or "#RRGGBBAA".</summary>
    public static Colour Parse(string text) =>
        TryParse(text, out var colour) ? colour : throw new FormatException($"\"{text}\" is no colour: write #RRGGBB or #RRGGBBAA");

    public static bool TryParse(ReadOnlySpan<char> text, out Colour colour)
    {
        var digits = text.TrimStart('#');
        colour = default;
        if (digits.Length is not (6 or 8) || !uint.TryParse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var value)) return false;
        if (digits.Length == 6) value = (value << 8) | 0xFF;
        colour = new(((value >> 24) & 255) / 255f, ((value >> 16) & 255) / 255f, ((value >> 8) & 255) / 255f, (value & 255) / 255f);
        return true;
    }

    /// <summary>Truncates each channel to a byte.</summary>
    public Colour32 ToBytes() => new(Byte(R), Byte(G), Byte(B), Byte(A));

    static byte Byte(float part) => (byte)(Math.Clamp(part, 0, 1) * 255);
}

/// <summary>A colour in four bytes, as meshes keep it.</summary>
public readonly record struct Colour32(byte R, byte G, byte B, byte A = 255)
{
    public static readonly Colour32 White = new(255, 255, 255);
}
