namespace Scamper.Game.Core;

/// <summary>The version of the core services.</summary>
public static class CommLib_Version
{
    public const int version = 3;
    public const string channel = "", desc = "和ServerLib/UILib配套";
}
