using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;

namespace Scamper.Game.Runner;

/// <summary>Damage, and the invincibility after it.</summary>
public sealed partial class PlayerControl
{
    /// <summary>The kinds of hit that an obstacle reports.</summary>
    internal const int HurtsAndVanishes = 0, HurtsAndStays = 1, Kills = 2;

    /// <summary>The period of the invincibility blink, and its hidden part. That comes last, so that the stumble is seen first.</summary>
    const float BlinkTime = 0.5f, HiddenTime = 0.1f;

    /// <summary>Clears the way after a revive; the argument is how far ahead.</summary>
    public Action<float>? resurrectClearObstcleEvent;

    /// <summary>Puts him onto the right path of a fork after he has been hurt there.</summary>
    public Action? forkDeadEvent;

    /// <summary>Whether nothing can hurt him now, except a fall.</summary>
    public bool invincible { get; private set; }

    readonly List<ModelView> blinking = [];
    float invincibleTime;
    bool isInvisible;

    /// <summary>The runner has hit an obstacle of the given kind of damage.</summary>
    public void OnGetObstacle(ObstacleComponent obstacle, int type)
    {
        if (Master.gameMode == GameMode.DriveTiger)
        {
            obstacle.OnHitFly();
            return;
        }
        if (type == HurtsAndVanishes && !MapManager.IsInSwimLesson)
        {
            CreateCollisionSmoke();
            Debris.Throw(obstacle.Owner, Owner, speed * speedMulti(), debris);
            obstacle.Owner.Active = false;
        }
        if (invincible) return;
        if (IsShielded(null)) SetInvincible(1.5f);
        else if (LoseBall()) return;
        else if (type == Kills || life < 2) SetDead(IsInStadium ? DeadMode.WorldCup : DeadMode.Hithead);
        else DoHurt();
    }

    /// <summary>The runner has hit the middle of a fork. If he is protected, he is sent down one way at once.</summary>
    public void ForkHurt(Action forkDeadEvent)
    {
        this.forkDeadEvent = forkDeadEvent;
        if (life >= 2) DoHurt();
        else SetDead(DeadMode.Hithead);
        if (Master.gameState != GameState.Die) LeaveFork();
    }

    bool LeaveFork()
    {
        var leave = forkDeadEvent;
        forkDeadEvent = null;
        leave?.Invoke();
        return leave is not null;
    }

    void RefillLives() => life = MobbleGameManager.getInstance().mInf?.GetCurLife() ?? AssetManager.self?.life ?? 1;

    public void DoHurt()
    {
        MusicManager.self?.PlayerRoleHurt(!IsRoleQorv());
        if (!IsActing) modeCtrl?.PlayStumble();
        life--;
        if (!IsRoleQorv()) HunterControl.self?.OnStartFollow();
        CameraFollow.self?.ShowSmoothCameraShake(hurtCameraShakeID);
        SetInvincible(1);
        MobbleGameManager.getInstance().mInf?.OnHurt();
        LeaveFork();
    }

    /// <summary>Plays the kick, unless another move is in progress.</summary>
    public void KickObject()
    {
        if (Master.gameMode != GameMode.Acc) modeCtrl?.PlayKick();
    }

    /// <summary>Nothing hurts him for some seconds. The newest protection counts, even if an older one would last longer.</summary>
    public void SetInvincible(float seconds) => (invincible, invincibleTime) = (true, seconds);

    /// <summary>Ends the protection.</summary>
    public void StopPlayerBlink()
    {
        (invincible, invincibleTime) = (false, 0);
        ShowRole(true);
    }

    void UpdateEffect()
    {
        if (!invincible) return;
        invincibleTime -= Clock.Delta;
        if (invincibleTime < 0) StopPlayerBlink();
        else ShowRole(invincibleTime % BlinkTime >= HiddenTime);
    }

    void ShowRole(bool show)
    {
        if (isInvisible != show || !role.Alive()) return;
        isInvisible = !show;
        blinking.Clear();
        role.GetAllBelow(blinking, inactiveToo: true);
        foreach (var view in blinking) view.Hidden = !show;
    }
}
