using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>The runner's death, and the revives that need no screen.</summary>
public sealed class Dying(PlayerControl runner)
{
    /// <summary>Seconds of the death animation before the screens open.</summary>
    const float DeathTime = 2;

    /// <summary>The longest time that the chaser's taunt may take.</summary>
    const float LongestTaunt = 5;

    /// <summary>After a knock on the head he comes down to the ground at this speed.</summary>
    const float DeadFall = 30;

    readonly BonusRevives bonusRevives = new();
    Vector3 deadCameraPos;
    Quaternion deadCameraRot;
    bool isHunterTaunt;

    /// <summary>How he died last.</summary>
    internal DeadMode Mode { get; set; }

    /// <summary>True in the tutorial run and in the swimming lesson, which revive the runner at their last guide page.</summary>
    internal static bool IsInLesson => MobbleGameManager.IsGuide || RoadLessons.IsInSwimLesson;

    internal void Begin(DeadMode mode)
    {
        if (runner.invincible) return;
        if (Master.gameState == GameState.Pause) runner.StartRoutine(DieAfterPause(mode));
        if (!RunState.Die()) return;
        runner.life = 0;
        Mode = mode;
        if (CameraFollow.self is { } camera)
        {
            camera.ShowSmoothCameraShake(runner.hurtCameraShakeID);
            (deadCameraPos, deadCameraRot) = (camera.Owner.Position, camera.Owner.Rotation);
        }
        MusicManager.self?.PauseBackMusic();
        var game = MobbleGameManager.Meta;
        game?.DisableAll();
        if (IsInLesson) game?.GuideUIHide();
        isHunterTaunt = CanBeTaunted() && HunterControl.self?.OnStartTaunt() == true;
        if (!isHunterTaunt) HunterControl.self?.Hide();
        LoseHold();
        runner.StartRoutine(PlayDieAnim());
        game?.AddDeadNum();
    }

    /// <summary>The contacts of a move are reported in the next frame, after its input, which may have paused the run.</summary>
    IEnumerator<Wait> DieAfterPause(DeadMode mode)
    {
        yield return Wait.Until(static () => Master.gameState != GameState.Pause);
        Begin(mode);
    }

    /// <summary>Ends a competition whose time is up, without a death.</summary>
    internal void EndByTime(MobbleGameInf game)
    {
        if (!RunState.Die()) return;
        runner.StopPlayerBlink();
        runner.life = 0;
        Mode = DeadMode.Hithead;
        LoseHold();
        MusicManager.self?.PauseBackMusic();
        game.DisableAll();
        game.ShowPreDieUI(true);
    }

    /// <summary>Puts the camera back to where it saw him die.</summary>
    internal void RestoreCamera() => CameraFollow.self?.Owner.SetPose(deadCameraPos, deadCameraRot);

    /// <summary>Called at the start and at the end of a run.</summary>
    internal void Reset()
    {
        bonusRevives.Reset();
        isHunterTaunt = false;
    }

    /// <summary>Takes a dead runner off his flyer or the monkey's vine.</summary>
    void LoseHold()
    {
        runner.EndFly();
        if (runner.swingingMonkey.Alive()) runner.swingingMonkey.Drop();
    }

    /// <summary>Whether the runner lies on the road, and for long enough, for the chaser to taunt him.</summary>
    bool CanBeTaunted() => !CanAutoResurrection() && Mode is not (DeadMode.Falloff or DeadMode.River or DeadMode.WorldCup) && !runner.IsRoleQorv();

    /// <summary>Whether the runner is revived without the player's choice.</summary>
    public bool CanAutoResurrection() => IsRevivedForFree() || bonusRevives.HasAny;

    /// <summary>In the tutorial every death but a fall is revived at once.</summary>
    bool IsRevivedForFree() =>
        IsInLesson && runner.Owner.Position.Y > runner.Course.mapStartPoint.Y - PlayerControl.FallLine || runner.ropeFlap.isAutoResurrect;

    IEnumerator<Wait> PlayDieAnim()
    {
        yield return Wait.Frame;
        MusicManager.self?.PlayDead(Mode, !runner.IsRoleQorv());
        runner.modeCtrl?.playDie(Mode);
        yield return Wait.Seconds(DeathTime);
        if (IsRevivedForFree() || bonusRevives.TryUse())
        {
            runner.SurrectionPlayer();
            yield break;
        }
        for (var left = LongestTaunt; isHunterTaunt && left > 0; left -= Clock.Delta) yield return Wait.Frame;
        ShowDeadUI();
    }

    /// <summary>Called when the chaser's taunt has ended or could not start.</summary>
    public void HunterTauntFailed() => isHunterTaunt = false;

    public void ShowDeadUI() => MobbleGameManager.Meta?.ShowPreDieUI(false);

    /// <summary>Brings one who was knocked down to the ground, in each frame of his death.</summary>
    internal void FallDead()
    {
        if (Mode is not (DeadMode.Hithead or DeadMode.WorldCup)) return;
        var body = runner.Owner;
        runner.MoveBy(body.Up * (-DeadFall * Clock.Delta));
        // The knock throws his model backwards, so on a slope it has to lean with the ground to land on it.
        if (runner.role.Alive() && Physics.Ray(body.Position + Maths.Up, -Maths.Up, 2, out var ground, Layers.Mask("Ground")))
            runner.role.Rotation = Maths.Look(Vector3.Cross(body.Right, ground.Normal), ground.Normal);
    }
}
