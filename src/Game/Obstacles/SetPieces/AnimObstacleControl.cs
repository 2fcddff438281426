namespace Scamper.Game.Obstacles;

/// <summary>Plays a clip once the runner is within a distance that grows with the length of the run.</summary>
public sealed class AnimObstacleControl : Hazard
{
    public string animName = "Idle";
    public float distance = 500;

    /// <summary>Whether the model waits at a random point of the clip.</summary>
    public bool isRandom;

    protected override void OnEnabled() => Pose(ani, animName, isRandom ? Dice.Percent() / 100f : 0);

    /// <summary>In a new copy, a model below this object has no parts to pose until now.</summary>
    protected override void OnStarted() => OnEnabled();

    protected override void Step()
    {
        if (IsRunnerWithin(Grown(distance))) ani?.Play(animName);
    }
}
