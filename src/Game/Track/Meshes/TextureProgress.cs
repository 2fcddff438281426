namespace Scamper.Game.Track;

/// <summary>How far a texture has run along the road. It runs to its end and back, so that it never jumps, and goes on from chunk to chunk.</summary>
public sealed class TextureProgress
{
    static readonly Dictionary<Type, TextureProgress> All = [];

    /// <summary>From 0 to 1.</summary>
    public float lastUVoffset { get; private set; }

    /// <summary>1 on the way to the end of the texture, -1 on the way back.</summary>
    public float lastUVsign { get; private set; } = 1;

    /// <summary>All generators of a class share one.</summary>
    public static TextureProgress Of(Type generator) => All.TryGetValue(generator, out var progress) ? progress : All[generator] = new();

    public void Restart()
    {
        lastUVoffset = 0;
        lastUVsign = 1;
    }

    /// <summary>Walks along some rows and says where in the texture each of them lies.</summary>
    /// <param name="steps">From one end of the texture to the other.</param>
    /// <param name="turns">Off: the texture repeats itself, and the numbers grow without end.</param>
    public float[] Walk(int rows, int steps, bool turns = true)
    {
        var places = new float[rows];
        places[0] = lastUVoffset;
        for (var row = 1; row < rows; row++)
        {
            lastUVoffset += lastUVsign / steps;
            if (turns && lastUVsign > 0 && lastUVoffset >= 0.99f)
            {
                lastUVoffset = 1;
                lastUVsign = -lastUVsign;
            }
            else if (turns && lastUVsign < 0 && lastUVoffset <= 0.01f)
            {
                lastUVoffset = 0;
                lastUVsign = -lastUVsign;
            }
            places[row] = lastUVoffset;
        }
        return places;
    }

    [GameStart]
    internal static void Clear() => All.Clear();
}
