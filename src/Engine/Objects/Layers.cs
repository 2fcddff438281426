namespace Scamper.Engine;

/// <summary>The names of the 32 layers. Cameras and queries choose by mask: one bit a layer.</summary>
public static class Layers
{
    public const int All = ~0;

    static readonly string?[] Names = new string?[32];

    /// <summary>Names a layer; the game does so once at its start.</summary>
    public static void Name(int layer, string name) => Names[layer] = name;

    public static string? NameOf(int layer) => Names[layer];

    /// <summary>The number of a named layer, or -1.</summary>
    public static int Find(string name) => Array.IndexOf(Names, name);

    /// <summary>The mask of some named layers; a name that no layer has adds nothing.</summary>
    public static int Mask(params ReadOnlySpan<string> names)
    {
        var mask = 0;
        foreach (var name in names)
            if (Find(name) is >= 0 and var layer) mask |= 1 << layer;
        return mask;
    }
}
