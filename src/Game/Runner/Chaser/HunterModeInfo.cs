namespace Scamper.Game.Runner;

/// <summary>A move of the runner that the chaser will repeat when he comes to the same place.</summary>
public sealed class HunterModeInfo
{
    public HunterMode mode;

    /// <summary>The chaser's distance to that place when the move was queued, and the distance that he has covered since.</summary>
    public float distance, curDistance;

    /// <summary>The lane to which the move leads.</summary>
    public int curPath;

    public bool CheckDistance(float deltaDis) => (curDistance += deltaDis) >= distance;
}
