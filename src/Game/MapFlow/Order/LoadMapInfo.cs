namespace Scamper.Game.MapFlow;

/// <summary>How many copies of a road are to be ready.</summary>
public sealed class LoadMapInfo(int mapID, int num)
{
    public readonly int mapID = mapID;
    public int num = num;
}
