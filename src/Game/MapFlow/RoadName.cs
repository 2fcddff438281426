using System.Globalization;

namespace Scamper.Game.MapFlow;

/// <summary>Roads are known by their names: "Road_2_14" is road 14 of scene 2. One that is laid bears a running number besides,
/// so that its triggers can be told from those of its twins.</summary>
public static class RoadName
{
    static int laid;

    public static string Of(int scene, int id) => $"Road_{scene}_{id}";

    /// <summary>The scene that a road belongs to; 0 for a name that is no road's.</summary>
    public static int SceneOf(string name) =>
        name.Split('_') is { Length: > 1 } parts && int.TryParse(parts[1], CultureInfo.InvariantCulture, out var scene) ? scene : 0;

    /// <summary>The road's name while it is laid.</summary>
    public static string Laid(string name) => $"{Resting(name)}_{++laid}";

    /// <summary>The road's name while it is in the pool.</summary>
    public static string Resting(string name)
    {
        if (name.IndexOf('(') is > 0 and var copied) name = name[..copied];
        return name.Split('_').Length == 4 ? name[..name.LastIndexOf('_')] : name;
    }

    [GameStart]
    internal static void Reset() => laid = 0;
}
