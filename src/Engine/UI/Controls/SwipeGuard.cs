namespace Scamper.Engine;

/// <summary>Keeps swipes from tapping the buttons below it in the tree.</summary>
public sealed class SwipeGuard : Touchable
{
    /// <summary>How far a finger moves before it is a swipe, in canvas units.</summary>
    public float Distance = 20;

    internal override bool TakesDrag(Vector2 way) => way.Length() >= Distance;
}
