namespace Scamper.Game.Obstacles;

/// <summary>A ball that lies on the road. It neither moves nor borrows a model by itself.</summary>
public sealed class BallControl : ModelBorrower
{
    /// <summary>Knock the ball away, or dribble past.</summary>
    public enum BallSceneMode { 撞飞足球模式, 带球过人模式 }

    public BallSceneMode mode;

    public BallControl() => modelScale = Vector3.One;

    public override (float Distance, float Speed) Drive => default;

    protected override void Step() { }
}
