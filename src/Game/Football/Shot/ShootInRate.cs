namespace Scamper.Game.Football;

/// <summary>The kinds of goal.</summary>
public enum ShootBallType
{
    /// <summary>The keeper dives the wrong way.</summary>
    扑错方向,

    /// <summary>The keeper dives the right way, but late.</summary>
    扑对方向有时间差,

    /// <summary>The keeper reaches the ball, and it takes him into the net.</summary>
    人球一起进网,
}

/// <summary>The share of all goals that are of one kind.</summary>
public sealed class ShootInRate
{
    public ShootBallType type;
    public float rate;
}
