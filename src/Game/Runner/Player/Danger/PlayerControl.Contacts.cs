using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Spawning;

namespace Scamper.Game.Runner;

/// <summary>The runner's contacts, told apart by their tags.</summary>
public sealed partial class PlayerControl
{
    /// <summary>Seconds during which a second contact with the same obstacle is ignored.</summary>
    const float SameObstacleTime = 2;

    // Set when a shield has broken: it saves him from all that he hits in the same frame.
    bool frameProtect;
    SceneObject? lastObstacle;
    float sameColliderCD;

    /// <summary>Contacts with solid colliders, reported inside the runner's moves.</summary>
    protected override void OnTouched(SolidTouch touch)
    {
        if (!Movement.IsTouchable || Master.gameState == GameState.Die) return;
        switch (touch.Object.Tag)
        {
            case "Dead" when touch.Object.Name == "DeadFall": FallOff(); break;
            case "Dead_zhuangtou": HitHeadOn(touch.Object); break;
            case "Dead_bomb": HitBomb(touch.Collider); break;
            case "Dead_river": SetDead(DeadMode.River); break;
            case "Dead_jiazi": HitTrap(touch.Object, DeadMode.Jiazi); break;
            case "Dead_dishu": HitTrap(touch.Object, DeadMode.Dishu); break;
            case "HighJump": touch.Object.Get<HighJumpItem>()?.DoAction(); break;
        }
    }

    /// <summary>Contacts with triggers.</summary>
    protected override void OnEntered(Collider other)
    {
        switch (other.Owner.Tag)
        {
            case "Dead_xiahua": HitBar(other.Owner); break;
            case "Obstacle" or "Obstacle_Interective": HitObstacle(other.Owner); break;
        }
    }

    /// <summary>Kills the runner even if he is invincible.</summary>
    void FallOff()
    {
        StopPlayerBlink();
        SetDead(DeadMode.Falloff);
    }

    void HitHeadOn(SceneObject hit)
    {
        if (!ropeFlap.isRopeFlap) ropeFlap.OnFinished();
        if (!Movement.Ram(hit) && !invincible && !BreakShield(Smashing.WholeOf(hit))) TakeHit(DeadMode.Hithead);
    }

    /// <summary>Tripping has no effect on him.</summary>
    public void TripByObstacle() { }

    void HitBomb(Collider bomb)
    {
        bomb.IsTrigger = true;
        if (invincible) return;
        if (BreakShield(null)) bomb.Owner.Destroy();
        else if (frameProtect) return;
        else if (HasSpareLife)
        {
            DoHurt();
            SetInvincible(invincibility.afterBomb);
        }
        else
        {
            bombSpark?.CopyTo(bomb.Owner.Position + bomb.Owner.Up * 5);
            SetDead(DeadMode.Hithead);
            bomb.Owner.Destroy();
        }
    }

    void HitTrap(SceneObject trap, DeadMode mode)
    {
        if (invincible || BreakShield(trap) || frameProtect) return;
        if (HasSpareLife) DoHurt();
        else if (mode == DeadMode.Dishu && Steps.isJump) return;
        else
        {
            trap.Get<ClipPlayer>().TryPlay("Active");
            SetDead(mode);
        }
    }

    /// <summary>Invincibility does not protect from a bar. A flyer is spared, since he cannot slide.</summary>
    void HitBar(SceneObject bar)
    {
        if (Movement.IsTouchable && !Movement.RamBar(bar) && !Steps.isSlide) TakeHit(DeadMode.Hithead);
    }

    void HitObstacle(SceneObject hit)
    {
        if (hit.GetAbove<ObstacleComponent>() is not { } obstacle || obstacle.CheckHitFly()) return;
        if (hit == lastObstacle && sameColliderCD > 0 && !RoadLessons.IsInSwimLesson) return;
        (lastObstacle, sameColliderCD) = (hit, SameObstacleTime);
        if (!IsAvoiding(obstacle))
        {
            obstacle.GetObstacle(this);
            if (obstacle.triggerResult == TriggerResult.生成物体) obstacle.Owner.Active = false;
        }
        if (obstacle.triggerEffectType != TriggerEffectType.无) ShowTriggerEffects(obstacle);
    }

    /// <summary>Whether he does what the obstacle asks for, by a jump or a slide.</summary>
    bool IsAvoiding(ObstacleComponent obstacle) => obstacle.triggerType switch
    {
        TriggerType.上跳 => Steps.isJump,
        TriggerType.下滑 => Steps.isSlide,
        _ => false,
    };

    void ShowTriggerEffects(ObstacleComponent obstacle)
    {
        if (obstacle.triggerEffectRangeType == TriggerEffectRangeType.仅自身)
        {
            Show(obstacle);
            return;
        }
        var around = new List<Collider>();
        Physics.Overlap(obstacle.ObstacleTrans.Position, obstacle.triggerEffectRange, around, Layers.Mask("Obstacle"));
        foreach (var near in around)
            if (near.Owner.GetAbove<ObstacleComponent>() is { } other) Show(other);

        void Show(ObstacleComponent other)
        {
            if (other.triggerType == TriggerType.普通 || IsAvoiding(other)) other.ShowTriggerEffect();
        }
    }

    void TakeHit(DeadMode mode)
    {
        if (!frameProtect) LoseLife(mode);
    }
}
