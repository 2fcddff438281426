namespace Scamper.Engine;

/// <summary>The names of the 32 layers. Cameras and queries choose by mask: one bit a layer.</summary>
public static class Layers
{
    public const int All = ~0;

    static readonly string?[] Names = new string?[32];
    static readonly int[] Strangers = new int[32];

    /// <summary>Names a layer; the game does so once at its start.</summary>
    public static void Name(int layer, string name) => Names[layer] = name;

    /// <summary>The number of a named layer, or -1.</summary>
    public static int Find(string name) => Array.IndexOf(Names, name);

    public static string NameOf(int layer) => Names[layer] ?? "";

    /// <summary>The mask of some named layers; a name that no layer has adds nothing.</summary>
    public static int Mask(params ReadOnlySpan<string> names)
    {
        var mask = 0;
        foreach (var name in names)
            if (Find(name) is >= 0 and var layer) mask |= 1 << layer;
        return mask;
    }

    /// <summary>Keeps two layers apart: what is on one neither touches nor enters what is on the other.</summary>
    public static void KeepApart(int one, int other)
    {
        Strangers[one] |= 1 << other;
        Strangers[other] |= 1 << one;
    }

    internal static bool AreApart(int one, int other) => (Strangers[one] & 1 << other) != 0;

    [GameStart]
    internal static void Clear() => Array.Clear(Strangers);
}
