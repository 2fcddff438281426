namespace Scamper.Game.Core;

/// <summary>What the runner writes every frame, for whoever wants to know how the run went.</summary>
public static class DynamicData
{
    public static float RunTime { get; set; }
    public static float RunDistance { get; set; }
    public static float RunScore { get; set; }
    public static float UsePropTime { get; set; }

    [GameStart]
    public static void Clear() => RunTime = RunDistance = RunScore = UsePropTime = 0;
}
