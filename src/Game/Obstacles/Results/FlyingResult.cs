namespace Scamper.Game.Obstacles;

/// <summary>Sends the obstacle's body through the air. From then on it no longer moves by itself.</summary>
abstract class FlyingResult(ObstacleComponent obstacle) : ObstacleResult(obstacle)
{
    /// <summary>Seconds in the air.</summary>
    protected float Time { get; private set; }

    protected abstract float Length { get; }

    bool hasFlown;

    protected void TakeOff()
    {
        Obstacle.isTriggered = hasFlown = true;
        Time = 0;
        if (Obstacle.anim is not { } clips || string.IsNullOrEmpty(Data.triggerAnimClip.name)) return;
        Obstacle.StopAllRoutines();
        clips[Data.triggerAnimClip.name].Speed = Data.triggerAnimClip.speed;
        clips.Play(Data.triggerAnimClip.name);
    }

    /// <summary>Restores the pose from before the flight.</summary>
    public override void Reset()
    {
        if (hasFlown && Obstacle.anim is not null) Obstacle.Animator.Pose(Data.triggerAnimClip.name ?? "", Data.triggerAnimClip);
        hasFlown = false;
    }

    public override void Step()
    {
        if (!Obstacle.isTriggered) return;
        Time += Clock.Delta;
        Fly();
        if (Time <= Length) return;
        Obstacle.isTriggered = false;
        Obstacle.Owner.Active = false;
    }

    protected abstract void Fly();
}
