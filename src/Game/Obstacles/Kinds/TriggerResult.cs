namespace Scamper.Game.Obstacles;

/// <summary>What happens when the runner touches an obstacle. Stored roads know the members by their numbers.</summary>
public enum TriggerResult
{
    /// <summary>The runner is hurt, and the obstacle vanishes.</summary>
    角色受伤,

    /// <summary>Another object takes its place.</summary>
    生成物体,

    /// <summary>A touch does nothing; the obstacle flies away when it is tapped.</summary>
    点击击飞,

    /// <summary>The obstacle flies away.</summary>
    碰撞击飞,

    /// <summary>The runner is faster for a while.</summary>
    加速,

    /// <summary>The obstacle throws the runner through the air.</summary>
    弹跳,

    /// <summary>The runner collects the obstacle.</summary>
    收集,

    /// <summary>The obstacle turns into pickups.</summary>
    生成收集物组,

    /// <summary>The runner is hurt, and the obstacle stays.</summary>
    不销毁加角色受伤,

    /// <summary>The runner dies. His revive removes the obstacle and those near it.</summary>
    复活销毁加角色受伤,

    /// <summary>The runner is hurt, and the obstacle vanishes.</summary>
    上跳击飞加不上跳角色受伤,
}
