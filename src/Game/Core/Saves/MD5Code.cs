using System.Text;

namespace Scamper.Game.Core;

/// <summary>A reversible scramble against casual reading and editing of stored texts: Base64 with an alphabet of its own, without padding.</summary>
public static class MD5Code
{
    // From "?" to "~": no spaces, quotes, "<" or "&".
    const int K = 63;

    public static string Encode(string source) =>
        string.Create((Encoding.UTF8.GetByteCount(source) * 4 + 2) / 3, Encoding.UTF8.GetBytes(source), static (target, bytes) =>
        {
            for (var i = 0; i < target.Length; i++)
            {
                var (place, bit) = Math.DivRem(i * 6, 8);
                var pair = bytes[place] << 8 | (place + 1 < bytes.Length ? bytes[place + 1] : 0);
                target[i] = (char)((pair >> (10 - bit) & 63) + K);
            }
        });

    public static string Decode(string source)
    {
        var bytes = new byte[Encoding.UTF8.GetByteCount(source)];
        return Encoding.UTF8.GetString(bytes, 0, Decode(source, bytes));
    }

    /// <summary>Decodes inside a buffer that has room for the source, and returns how many bytes came out.</summary>
    internal static int Decode(string source, Span<byte> bytes)
    {
        var length = Encoding.UTF8.GetBytes(source, bytes) * 3 / 4;
        for (var i = 0; i < length; i++)
        {
            var (place, bit) = Math.DivRem(i * 8, 6);
            bytes[i] = (byte)((Value(bytes[place]) << (2 + bit)) + (Value(bytes[place + 1]) >> (4 - bit)));
        }
        return length;

        static byte Value(byte scrambled) => (byte)(scrambled - K);
    }
}
