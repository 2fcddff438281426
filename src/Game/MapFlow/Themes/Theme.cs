namespace Scamper.Game.MapFlow;

/// <summary>The numbers of the countries, as road names and the level order have them.</summary>
public static class Theme
{
    public const int Forest = 1, Town = 2, Mountains = 3, Snow = 4;

    /// <summary>The theme that the gate on a scene-change road asks for.</summary>
    public static int After(int theme) => theme % Snow + 1;

    /// <summary>The number of the transition road between two themes, from 1; 0 where there is none.</summary>
    public static int Transition(int from, int to) => (from, to) switch
    {
        (Forest, _) => 1,
        (Town, Mountains) => 2,
        (Town, Snow) => 3,
        (Mountains, _) => 4,
        (Snow, _) => 5,
        _ => 0,
    };
}
