namespace Scamper.Game.Obstacles;

/// <summary>Holds a model on the first frame of "Idle" until the runner is near.</summary>
public sealed class AniMap : Hazard
{
    const string Clip = "Idle";

    public float distance = 300;

    /// <summary>The clip's playback speed.</summary>
    public float speedf = 1;

    protected override void OnEnabled()
    {
        ani ??= Owner.Get<ClipPlayer>();
        Pose(ani, Clip);
        ani?[Clip].Speed = speedf;
    }

    protected override void Step()
    {
        if (Runs && IsRunnerWithin(distance)) ani?.Play(Clip);
    }
}
