namespace Scamper.Game.Core;

/// <summary>What the core services call their own state of development.</summary>
public static class CommLib_Version
{
    public const int version = 3;
    public const string channel = "", desc = "和ServerLib/UILib配套";
}
