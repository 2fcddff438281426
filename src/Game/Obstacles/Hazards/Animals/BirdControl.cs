namespace Scamper.Game.Obstacles;

/// <summary>A bird that appears when the runner is near and swoops up and down along the road.</summary>
public sealed class BirdControl : ModelBorrower
{
    /// <summary>The wave's angular frequency, in radians a second.</summary>
    const float Wave = 4;

    /// <summary>How near the runner must be.</summary>
    public float activeDis = 500;

    float time;

    public BirdControl() => speed = 100;

    public override (float Distance, float Speed) Drive => (activeDis, speed);

    public override TriggerType? Asks => TriggerType.普通;

    protected override void OnStarted() => time = Dice.Range(0, 10);

    protected override void Step()
    {
        Borrow(isShown: false);
        var isNear = IsRunnerWithin(activeDis);
        Show(isNear);
        if (!isNear) return;
        // The integral of sin(Wave * time) units a frame, so that long frames give the same wave.
        var rise = (MathF.Cos(Wave * time) - MathF.Cos(Wave * (time + Clock.Delta))) * FramesPerSecond / Wave;
        time += Clock.Delta;
        Owner.Position += Owner.Forward * (speed * Clock.Delta) + Owner.Up * rise;
    }

    /// <summary>For authors: removes everything below the bird.</summary>
    public void DoAutoDestroy() => Owner.DestroyChildren();
}
