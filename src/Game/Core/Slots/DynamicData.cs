namespace Scamper.Game.Core;

/// <summary>The figures of the run, which the runner writes every frame.</summary>
public static class DynamicData
{
    public static float RunTime { get; set; }
    public static float RunDistance { get; set; }
    public static float RunScore { get; set; }
    public static float UsePropTime { get; set; }

    [GameStart]
    public static void Clear() => RunTime = RunDistance = RunScore = UsePropTime = 0;
}
