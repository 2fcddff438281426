namespace Scamper.Game.MapFlow;

/// <summary>Some packages, one of which is drawn.</summary>
public sealed class MapGroup
{
    /// <summary>The numbers of the packages, counted from 1, with commas between them.</summary>
    public string packages = "";

    /// <summary>The name for authors.</summary>
    public string info = "";
}
