using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>The runner's death, and the revives that need no screen.</summary>
public sealed partial class PlayerControl
{
    /// <summary>Seconds of the death animation before the screens open.</summary>
    const float DeathTime = 2;

    /// <summary>The longest time that the chaser's taunt may take.</summary>
    const float LongestTaunt = 5;

    /// <summary>After a knock on the head he comes down to the ground at this speed.</summary>
    const float DeadFall = 30;

    readonly BonusRevives bonusRevives = new();
    DeadMode deadMode;
    Vector3 deadCameraPos;
    Quaternion deadCameraRot;
    bool isHunterTaunt;

    /// <summary>Kills the runner, unless he is dead already or invincible.</summary>
    public void SetDead(DeadMode _deadMode)
    {
        if (invincible) return;
        if (Master.gameState == GameState.Pause) this.StartRoutine(DieAfterPause(_deadMode));
        if (!RunState.Die()) return;
        life = 0;
        deadMode = _deadMode;
        if (CameraFollow.self is { } camera)
        {
            camera.ShowSmoothCameraShake(hurtCameraShakeID);
            (deadCameraPos, deadCameraRot) = (camera.Owner.Position, camera.Owner.Rotation);
        }
        MusicManager.self?.PauseBackMusic();
        var game = MobbleGameManager.Meta;
        game?.DisableAll();
        if (IsInLesson) game?.GuideUIHide();
        isHunterTaunt = CanBeTaunted() && HunterControl.self?.OnStartTaunt() == true;
        if (!isHunterTaunt) HunterControl.self?.Hide();
        LoseHold();
        this.StartRoutine(PlayDieAnim());
        game?.AddDeadNum();
    }

    /// <summary>The contacts of a move are reported in the next frame, after its input, which may have paused the run.</summary>
    IEnumerator<Wait> DieAfterPause(DeadMode mode)
    {
        yield return Wait.Until(static () => Master.gameState != GameState.Pause);
        SetDead(mode);
    }

    /// <summary>Takes a dead runner off his flyer or the monkey's vine.</summary>
    void LoseHold()
    {
        EndFly();
        if (swingingMonkey.Alive()) swingingMonkey.Drop();
    }

    /// <summary>Whether the runner lies on the road, and for long enough, for the chaser to taunt him.</summary>
    bool CanBeTaunted() => !CanAutoResurrection() && deadMode is not (DeadMode.Falloff or DeadMode.River or DeadMode.WorldCup) && !IsRoleQorv();

    /// <summary>Whether the runner is revived without the player's choice.</summary>
    public bool CanAutoResurrection() => IsRevivedForFree() || bonusRevives.HasAny;

    /// <summary>In the tutorial every death but a fall is revived at once.</summary>
    bool IsRevivedForFree() =>
        IsInLesson && Owner.Position.Y > Course.mapStartPoint.Y - FallLine || ropeFlap.isAutoResurrect;

    /// <summary>True in the tutorial run and in the swimming lesson, which revive the runner at their last guide page.</summary>
    static bool IsInLesson => MobbleGameManager.IsGuide || RoadLessons.IsInSwimLesson;

    IEnumerator<Wait> PlayDieAnim()
    {
        yield return Wait.Frame;
        MusicManager.self?.PlayDead(deadMode, !IsRoleQorv());
        modeCtrl?.playDie(deadMode);
        yield return Wait.Seconds(DeathTime);
        if (IsRevivedForFree() || bonusRevives.TryUse())
        {
            SurrectionPlayer();
            yield break;
        }
        for (var left = LongestTaunt; isHunterTaunt && left > 0; left -= Clock.Delta) yield return Wait.Frame;
        ShowDeadUI();
    }

    /// <summary>Called when the chaser's taunt has ended or could not start.</summary>
    public void HunterTauntFailed() => isHunterTaunt = false;

    public void ShowDeadUI() => MobbleGameManager.Meta?.ShowPreDieUI(false);

    void FallDead()
    {
        if (deadMode is not (DeadMode.Hithead or DeadMode.WorldCup)) return;
        controller.Move(Owner.Up * (-DeadFall * Clock.Delta));
        // The knock throws his model backwards, so on a slope it has to lean with the ground to land on it.
        if (role.Alive() && Physics.Ray(Owner.Position + Maths.Up, -Maths.Up, 2, out var ground, Layers.Mask("Ground")))
            role.Rotation = Maths.Look(Vector3.Cross(Owner.Right, ground.Normal), ground.Normal);
    }
}
