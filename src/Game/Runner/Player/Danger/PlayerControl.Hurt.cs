using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;

namespace Scamper.Game.Runner;

/// <summary>Damage, and the invincibility after it.</summary>
public sealed partial class PlayerControl
{
    /// <summary>The kinds of hit that an obstacle reports.</summary>
    internal const int HurtsAndVanishes = 0, HurtsAndStays = 1, Kills = 2;

    public Invincibility invincibility = new();

    /// <summary>Puts him onto the right path of a fork after he has been hurt there.</summary>
    public Action? forkDeadEvent;

    /// <summary>Whether nothing can hurt him now, except a fall.</summary>
    public bool invincible => invincibility.IsOn;

    /// <summary>The runner has hit an obstacle of the given kind of damage.</summary>
    public void OnGetObstacle(ObstacleComponent obstacle, int type)
    {
        if (Movement.Ram(obstacle)) return;
        if (type == HurtsAndVanishes && !RoadLessons.IsInSwimLesson)
        {
            effects.CreateCollisionSmoke();
            Debris.Throw(obstacle.Owner, Owner, speed * speedMulti(), effects.debris);
            obstacle.Owner.Active = false;
        }
        if (invincible) return;
        if (Contacts.BreakShield(null)) SetInvincible(invincibility.afterShield);
        else if (Footballer.LoseBall()) return;
        else if (type == Kills || !HasSpareLife) SetDead(Footballer.IsInStadium ? DeadMode.WorldCup : DeadMode.Hithead);
        else DoHurt();
    }

    /// <summary>The runner has hit the middle of a fork. If he is protected, he is sent down one way at once.</summary>
    public void ForkHurt(Action forkDeadEvent)
    {
        this.forkDeadEvent = forkDeadEvent;
        LoseLife(DeadMode.Hithead);
        if (Master.gameState != GameState.Die) LeaveFork();
    }

    internal bool HasSpareLife => life >= 2;

    /// <summary>Hurts the runner, or kills him if this was his last life.</summary>
    internal void LoseLife(DeadMode mode)
    {
        if (HasSpareLife) DoHurt();
        else SetDead(mode);
    }

    /// <summary>Sends the runner down one way of the fork that he has hit. False if he has hit none.</summary>
    internal bool LeaveFork()
    {
        var leave = forkDeadEvent;
        forkDeadEvent = null;
        leave?.Invoke();
        return leave is not null;
    }

    internal void RefillLives() => life = MobbleGameManager.Meta?.GetCurLife() ?? AssetManager.self?.life ?? 1;

    public void DoHurt()
    {
        MusicManager.self?.PlayerRoleHurt(!IsRoleQorv());
        if (!IsActing) modeCtrl?.PlayStumble();
        life--;
        if (!IsRoleQorv()) HunterControl.self?.OnStartFollow();
        CameraFollow.self?.ShowSmoothCameraShake(hurtCameraShakeID);
        SetInvincible(invincibility.afterHurt);
        MobbleGameManager.Meta?.OnHurt();
        LeaveFork();
    }

    /// <summary>Tripping has no effect on him.</summary>
    public void TripByObstacle() { }

    public void KickObject() => Movement.Kick();

    /// <summary>Nothing hurts him for some seconds. The newest protection counts, even if an older one would last longer.</summary>
    public void SetInvincible(float seconds) => invincibility.Start(seconds);

    /// <summary>Ends the protection.</summary>
    public void StopPlayerBlink() => invincibility.Stop(role);

    void UpdateEffect() => invincibility.Step(role);
}
