using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>The end of a run, unless somebody revives him.</summary>
public sealed partial class PlayerControl
{
    /// <summary>Long enough to see what has happened.</summary>
    const float DeathTime = 2;

    /// <summary>The chaser is given this long to enjoy it.</summary>
    const float LongestTaunt = 5;

    /// <summary>After a knock on the head he comes down to the ground at this speed.</summary>
    const float DeadFall = 30;

    DeadMode deadMode;
    Vector3 deadCameraPos;
    Quaternion deadCameraRot;
    bool isHunterTaunt;

    /// <summary>How often his pet, and his own gift, have revived him in this run. Each does so once.</summary>
    int petReviveNum, roleReviveNum;

    /// <summary>Nobody dies twice, or while nothing can hurt him.</summary>
    public void SetDead(DeadMode _deadMode)
    {
        if (Master.gameState == GameState.Die || invincible) return;
        life = 0;
        deadMode = _deadMode;
        Master.gameState = GameState.Die;
        if (CameraFollow.self is { } camera)
        {
            camera.ShowSmoothCameraShake(hurtCameraShakeID);
            (deadCameraPos, deadCameraRot) = (camera.Owner.Position, camera.Owner.Rotation);
        }
        MusicManager.self?.PauseBackMusic();
        var screens = MobbleGameManager.getInstance().mInf;
        screens?.DisableAll();
        if (IsInLesson) screens?.GuideUIHide();
        isHunterTaunt = CanBeLaughedAt() && HunterControl.self?.OnStartTaunt() == true;
        if (!isHunterTaunt) HunterControl.self?.Hide();
        LoseHold();
        this.StartRoutine(PlayDieAnim());
        screens?.AddDeadNum();
    }

    /// <summary>A dead runner hangs from nothing.</summary>
    void LoseHold()
    {
        EndFly();
        if (swingingMonkey.Alive()) swingingMonkey.Drop();
    }

    /// <summary>Whether there is somebody on the road to be laughed at, and for long enough.</summary>
    bool CanBeLaughedAt() => !CanAutoResurrection() && deadMode is not (DeadMode.Falloff or DeadMode.River or DeadMode.WorldCup) && !IsRoleQorv();

    /// <summary>Whether he gets up by himself.</summary>
    public bool CanAutoResurrection() => IsRevivedForFree() || HasPetRevive() || HasRoleRevive();

    /// <summary>In the tutorial nobody dies for long, except by a fall.</summary>
    bool IsRevivedForFree() =>
        IsInLesson && Owner.Position.Y > mapStartPoint.Y - FallLine || Master.gameMode == GameMode.RopeFlap && ropeFlap.isAutoResurrect;

    /// <summary>The first run's guide and the swimming lesson revive him where their last page came.</summary>
    static bool IsInLesson => MobbleGameManager.getInstance().mInf?.IsGuide() == true || MapManager.IsInSwimLesson;

    bool HasPetRevive() => petReviveNum == 0 && MobbleGameManager.getInstance().mInf?.IsSurrection() == true;

    bool HasRoleRevive() => roleReviveNum == 0 && MobbleGameManager.getInstance().mInf?.GetRoleId() is 6 or 7 or 8;

    IEnumerator<Wait> PlayDieAnim()
    {
        yield return Wait.Frame;
        MusicManager.self?.PlayDead(deadMode, !IsRoleQorv());
        modeCtrl?.playDie(deadMode);
        yield return Wait.Seconds(DeathTime);
        if (CanAutoResurrection())
        {
            if (!IsRevivedForFree())
            {
                if (HasPetRevive()) petReviveNum++;
                else roleReviveNum++;
            }
            SurrectionPlayer();
            yield break;
        }
        for (var left = LongestTaunt; isHunterTaunt && left > 0; left -= Clock.Delta) yield return Wait.Frame;
        ShowDeadUI();
    }

    /// <summary>The chaser has finished, or never came.</summary>
    public void HunterTauntFailed() => isHunterTaunt = false;

    public void ShowDeadUI() => MobbleGameManager.getInstance().mInf?.ShowPreDieUI(false);

    void FallDead()
    {
        if (deadMode is not (DeadMode.Hithead or DeadMode.WorldCup)) return;
        controller.Move(Owner.Up * (-DeadFall * Clock.Delta));
        // The knock throws his model backwards, so on a slope it has to lean with the ground to land on it.
        if (role.Alive() && Physics.Ray(Owner.Position + Maths.Up, -Maths.Up, 2, out var ground, Layers.Mask("Ground")))
            role.Rotation = Maths.Look(Vector3.Cross(Owner.Right, ground.Normal), ground.Normal);
    }
}
