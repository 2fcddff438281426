namespace Scamper.Game.Core;

/// <summary>Whether level data is being edited in the scene instead of played.</summary>
public static class Authoring
{
    public static bool IsOn { get; set; }

    [GameStart]
    internal static void Reset() => IsOn = false;
}
