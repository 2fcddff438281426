namespace Scamper.Game.Obstacles;

/// <summary>A bus that is driven by its clip once the runner is near.</summary>
public sealed class BusControl : Hazard
{
    /// <summary>The speed of its clip, in units a second.</summary>
    public const float ClipSpeed = 45;

    /// <summary>The model.</summary>
    public SceneObject? bus;

    public string animName = "Idle";
    public float distance = 500;

    public override (float Distance, float Speed) Drive => (distance, ClipSpeed);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        ani ??= bus?.Get<ClipPlayer>();
        Pose(ani, animName);
    }

    protected override void Step()
    {
        if (IsRunnerWithin(distance)) ani?.Play(animName);
        Open(IsRunnerOutOfReach);
    }
}
