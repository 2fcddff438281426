namespace Scamper.Game.Core;

/// <summary>One table read in the place of another, as some distribution channels need it.</summary>
public sealed class ReplaceCfgItem
{
    public string oriFileName = "", replacedFileName = "";
    public bool enable = true;

    /// <summary>For the designer's eye: the loader does not look at it.</summary>
    public List<string> channels = [];
}
