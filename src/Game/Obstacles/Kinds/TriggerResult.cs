namespace Scamper.Game.Obstacles;

/// <summary>What happens when the runner touches an obstacle. Stored roads know the members by their numbers.</summary>
public enum TriggerResult
{
    /// <summary>He is hurt, and it vanishes.</summary>
    角色受伤,

    /// <summary>Another object takes its place.</summary>
    生成物体,

    /// <summary>Nothing: it flies away when it is tapped.</summary>
    点击击飞,

    /// <summary>It flies away.</summary>
    碰撞击飞,

    /// <summary>He runs faster for a while.</summary>
    加速,

    /// <summary>It throws him through the air.</summary>
    弹跳,

    /// <summary>He has collected it.</summary>
    收集,

    /// <summary>It turns into things to collect.</summary>
    生成收集物组,

    /// <summary>He is hurt, and it stays.</summary>
    不销毁加角色受伤,

    /// <summary>It kills him. When he is revived, it is gone with all that stood near.</summary>
    复活销毁加角色受伤,

    /// <summary>The runner is hurt, and the obstacle vanishes.</summary>
    上跳击飞加不上跳角色受伤,
}
