namespace Scamper.Game.Runner;

/// <summary>Into the water and out again.</summary>
public sealed partial class ModelControl
{
    const string swimStartName = "跑步接游泳", swimExitName = "游泳接跑步", swimJumpGroundName = "游泳上跳出水", swimDeadName = "游泳死亡";

    /// <summary>Whether the way into the water or out of it is still to be seen: nothing else begins meanwhile.</summary>
    public bool IsSwimAnimHold() => IsSwimStartPlaying() || IsSwimExitPlaying();

    public void playSwimStart()
    {
        StopAllRoutines();
        Play(swimStartName, Blend);
    }

    /// <summary>From now on he swims where he ran. The result is the kind of splashing that goes with it.</summary>
    public int ChangeSwimName()
    {
        Gait = Gait.Water;
        ResetRun();
        return 0;
    }

    public bool IsSwimStartPlaying() => ani.IsPlaying(swimStartName);

    public void playSwimExit()
    {
        Gait = Gait.Land;
        StopAllRoutines();
        Play(swimExitName, Blend);
    }

    public bool IsSwimExitPlaying() => ani.IsPlaying(swimExitName);

    public void PlaySwimJumpGround() => Play(swimJumpGroundName);

    public bool IsSwimJumpGroundPlaying() => ani.IsPlaying(swimJumpGroundName) || ani.IsPlaying(Gait.Seal.Jumps[0]);
}
