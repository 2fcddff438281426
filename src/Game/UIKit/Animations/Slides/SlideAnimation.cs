namespace Scamper.Game.UIKit;

/// <summary>Base of the animations that move an element along a straight line in its parent's space.</summary>
public abstract class SlideAnimation : ZVAnimation
{
    public Vector3 startPos, endPos;
    public float startSpeed, accelerate;

    private protected Leg Way { get; private set; }
    protected Vector3 Current { get; set; }

    public override AnimaType getAnimaType() => AnimaType.POSITION;

    private protected void StartOn(Leg way)
    {
        Way = way;
        target.LocalPosition = Current = way.Origin;
    }

    /// <summary>Moves on, and stops at the destination once that is reached.</summary>
    protected void Advance(Vector3 step)
    {
        Current += step;
        var arrived = Way.IsReachedBy(Current);
        target.LocalPosition = arrived ? Way.Destination : Current;
        if (arrived) stop();
    }
}
