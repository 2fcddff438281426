namespace Scamper.Game.Obstacles;

/// <summary>Which clips an obstacle plays, and when: its idle clip runs by itself, its active clip answers the runner.</summary>
public enum ObstacleAnimType
{
    无,

    /// <summary>Idle, again and again with a pause between.</summary>
    待机循环,

    /// <summary>Idle until the runner is near, then active.</summary>
    待机循环加距离触发,

    /// <summary>Active once when he is near; until then its first pose.</summary>
    播放一次加距离触发,

    /// <summary>Active when he is near, then idle.</summary>
    距离触发加待机循环,

    /// <summary>Idle until he touches it, then active.</summary>
    待机循环加碰撞触发,

    /// <summary>One of several idle clips.</summary>
    随机动画,

    /// <summary>Idle until its way has ended, then active.</summary>
    循环抵达目标点触发,

    /// <summary>Idle from when he is near until its way has ended.</summary>
    距离触发加循环抵达目标点静止,

    /// <summary>Active from when he is near, with an idle clip now and then.</summary>
    距离触发加随机动画,

    /// <summary>Active when he is near, repeated as the clip is said to be.</summary>
    距离触发一个动画,

    /// <summary>A list of clips, each at its time.</summary>
    待机列表循环,

    /// <summary>Idle, active when he is near, then another idle clip.</summary>
    待机循环加距离触发加待机循环,
}
