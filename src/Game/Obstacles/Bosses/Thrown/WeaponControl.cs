using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>The pick-up volume below a weapon's root. Touched in a fight, the weapon flies to the boss and wounds him.</summary>
public sealed class WeaponControl : Component
{
    /// <summary>The damping rate at which the weapon approaches the boss, per second.</summary>
    const float Closing = 5;

    /// <summary>How far beyond the view it is removed, in view heights.</summary>
    const float ViewMargin = 0.2f;

    /// <summary>The effect of a hit.</summary>
    public Template? HitFire;

    SceneObject? target;
    float distance;

    /// <summary>Whether the runner has picked it up.</summary>
    public bool isActive { get; private set; }

    SceneObject Weapon => Owner.Parent!;

    protected override void OnEntered(Collider other)
    {
        if (other.IsRunner() && !isActive) PickUp();
        else if (other.Owner.Tag == "BossFly" && isActive) Hit();
    }

    void PickUp()
    {
        isActive = true;
        target = Master.gameMode == GameMode.BossFly ? BossManager.self?.boss : null;
        if (!target.Alive())
        {
            Weapon.Destroy();
            return;
        }
        Weapon.Get<WeaponMove>()?.Land();
        distance = Vector3.Distance(Weapon.Position, target.Position);
        MusicManager.PlayOneShotUI("weaponFly", false, 0);
    }

    void Hit()
    {
        // The effect goes with the boss, or it would be left behind at once.
        if (HitFire?.CopyTo(Owner.Position) is { } fire && target.Alive()) fire.Parent = target;
        Weapon.Active = false;
        if (target.Alive()) target.Get<FightingBoss>()?.GetHurt();
    }

    protected override void OnUpdate()
    {
        if (target.Alive() && Master.gameState != GameState.Pause)
        {
            distance = Maths.Lerp(distance, 0, Closing * Clock.Delta);
            Weapon.Position = target.Position - (target.Position - Weapon.Position).Normalized() * distance;
        }
        if (ThrownThing.IsOutOfView(Owner.Position, ViewMargin)) Weapon.Destroy();
    }
}
