namespace Scamper.Game.Obstacles;

/// <summary>A bulldozer that drives along the road, or one that stays where it is and works.</summary>
public sealed class TuitujiControl : ModelBorrower
{
    const int Drives = 1;

    public string animName = "Idle";

    /// <summary>1 drives; any other stays.</summary>
    public int type = Drives;

    public override (float Distance, float Speed) Drive => type == Drives ? base.Drive : default;

    public override void RecycleChild()
    {
        Pose(ani, animName);
        base.RecycleChild();
    }

    public override void Reset()
    {
        Pose(ani, animName);
        base.Reset();
    }

    /// <summary>For the build group, after a revive.</summary>
    public void ResetStart() => Reset();

    protected override void Step()
    {
        if (Borrow()) Pose(ani, animName);
        if (type == Drives)
        {
            UpdateItem();
            PlayWhileRunning(ani, animName);
        }
        else if (IsRunnerNear) ani?.Play(animName);
    }
}
