namespace Scamper.Game.Runner;

/// <summary>The clips for entering and leaving the water.</summary>
public sealed partial class ModelControl
{
    const string swimStartName = "跑步接游泳", swimExitName = "游泳接跑步", swimJumpGroundName = "游泳上跳出水", swimDeadName = "游泳死亡";

    /// <summary>Whether a clip of entering or leaving the water still plays; no other may start meanwhile.</summary>
    public bool IsSwimAnimHold() => IsSwimStartPlaying() || IsSwimExitPlaying();

    public void playSwimStart()
    {
        StopAllRoutines();
        Play(swimStartName, Blend);
    }

    /// <summary>Switches to the swimming clips, and returns the kind of splash that goes with them.</summary>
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

    /// <summary>Plays the landing of a swimmer; a mount has none.</summary>
    public void PlaySwimJumpGround()
    {
        if (mountGait is null) Play(swimJumpGroundName);
    }

    public bool IsSwimJumpGroundPlaying() => ani.IsPlaying(swimJumpGroundName) || ani.IsPlaying(Gait.Seal.Jumps[0]);
}
