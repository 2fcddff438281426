namespace Scamper.Game.UIKit;

/// <summary>A card flip: a turn that reports its half-way point, where the card is edge-on and can change its face.</summary>
public sealed class CardAnima : ZVRotateAnima
{
    OnHalfEvent? mHalfEvent;
    bool pastHalf;

    /// <param name="stage">1 at half the turn, 2 at its end.</param>
    public delegate void OnHalfEvent(int stage);

    public void SetHalfEvent(OnHalfEvent? evt) => mHalfEvent = evt;

    protected override void onAnimaStart()
    {
        base.onAnimaStart();
        pastHalf = false;
    }

    protected override float Limit(float reached)
    {
        if (MathF.Abs(reached) > rotateAngle)
        {
            reached = rotateAngle;
            mHalfEvent?.Invoke(2);
        }
        if (pastHalf || MathF.Abs(reached) < rotateAngle / 2) return reached;
        mHalfEvent?.Invoke(1);
        pastHalf = true;
        return rotateAngle / 2;
    }
}
