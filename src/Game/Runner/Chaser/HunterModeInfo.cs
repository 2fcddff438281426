namespace Scamper.Game.Runner;

/// <summary>A move of the runner that the chaser will repeat when he comes to the same place.</summary>
public struct HunterModeInfo
{
    public HunterMode mode;

    /// <summary>How far that is from where he was then, and how far he has come since.</summary>
    public float distance, curDistance;

    /// <summary>The lane to which the move leads.</summary>
    public int curPath;

    public bool CheckDistance(float deltaDis) => (curDistance += deltaDis) >= distance;
}
