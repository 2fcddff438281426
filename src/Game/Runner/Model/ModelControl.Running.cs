using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>The clips of running, jumping, sliding and sidestepping.</summary>
public sealed partial class ModelControl
{
    /// <summary>The chance, in percent, that a variation follows the plain run.</summary>
    const int VariationChance = 20;

    /// <summary>The pace at which the run clip's steps fit the ground, and the limits within which it plays slower or faster.</summary>
    const float StepPace = 110, SlowestSteps = 0.85f, FastestSteps = 1.35f;

    static readonly string[] runNames = ["Run_turnround", "Run_makeface", "HitAss"];

    string jumpName = "";
    string? variation;

    /// <summary>Goes on with the run. Asked in every frame, it also mixes in a look back or a face now and then.</summary>
    public void playRun()
    {
        if (Master.gameMode == GameMode.FIFA || Master.gameState == GameState.Die || !canPlayRun) return;
        var clip = variation ?? Gait.Run;
        Play(clip, Blend);
        Sound(runSound);
        var state = ani[clip];
        // All other clips keep their speed, since their lengths steer the game.
        if (clip == Gait.Land.Run && PlayerControl.self is { } runner) state.Speed = Math.Clamp(runner.curSpeed / StepPace, SlowestSteps, FastestSteps);
        if (Gait != Gait.Land || state.Length <= 0 || state.Time < state.Length) return;
        state.Time -= state.Length;
        var mayVary = variation is null && MapManager.Instance?.IsWorldCupMode != true;
        variation = mayVary && Dice.Chance(VariationChance) ? Dice.Pick(runNames) : null;
    }

    /// <summary>The plain run, at once.</summary>
    public void playNormalRun() => Play(Gait.Run);

    public void ResetRun() => variation = null;

    public void ResetPlayRun()
    {
        StopAllRoutines();
        playRun();
    }

    public void playJump()
    {
        runSound?.Stop();
        StopAllRoutines();
        ResetRun();
        if (!ani.IsPlaying(jumpName) || !Gait.Jumps.Contains(jumpName)) jumpName = Dice.Pick(Gait.Jumps);
        PlayFromStart(jumpName, Blend);
        After(ani[jumpName].Length, static model => model.StartFalling());
    }

    /// <summary>Plays the falling clip when a jump outlasts its own, unless another clip has begun.</summary>
    void StartFalling()
    {
        if (Gait == Gait.Land && (ani.Current ?? jumpName) == jumpName) Play("JumpInSky", ClipPlayer.UsualFade);
    }

    /// <param name="normalTime">The share of the slide that is left out; on land all of it is shown.</param>
    public void playSlide(float normalTime)
    {
        runSound?.Stop();
        StopAllRoutines();
        ResetRun();
        PlayOut(Gait.Slide);
        if (Gait != Gait.Water) return;
        ani[Gait.Slide].NormalisedTime = normalTime;
        wait *= 1 - normalTime;
    }

    public string GetSlideName() => Gait.Slide;

    internal float SlideLength => ani[Gait.Slide].Length;

    public void playJumpLeft() => Sidestep(Gait.Left);

    public void playJumpRight() => Sidestep(Gait.Right);

    public void playHitLeft() => Sidestep(Gait.HitLeft);

    public void playHitRight()
    {
        if (Master.gameMode == GameMode.NormalRun) Sidestep(Gait.HitRight);
    }

    /// <param name="side">-1 is left, 1 is right.</param>
    internal void PlaySidestep(int side)
    {
        if (side < 0) playJumpLeft();
        else playJumpRight();
    }

    /// <summary>Plays the bump against the edge of the road.</summary>
    internal void PlayHit(int side)
    {
        if (side < 0) playHitLeft();
        else playHitRight();
    }

    void Sidestep(string clip)
    {
        if (Master.gameMode == GameMode.CaiHong || PlayerControl.self?.LockShiftAction() == true) return;
        ResetRun();
        PlayFromStart(clip);
        canPlayRun = false;
        After(ani[clip].Length / aniSpeed, static model => model.ResetPlayRun());
    }

    public void playSlowWalk() => Play("WalkSlow");

    public void PlayKick() => PlayOut("Kick");

    /// <summary>Plays the stumble after a hit.</summary>
    internal void PlayStumble()
    {
        if (Gait == Gait.Land && Master.gameMode == GameMode.NormalRun) PlayOut("Stumble");
    }
}
