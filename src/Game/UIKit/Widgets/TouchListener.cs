namespace Scamper.Game.UIKit;

/// <summary>Reports sideways swipes anywhere on the screen, and the keys A and D, while its owner is the top panel.</summary>
public sealed class TouchListener : Component
{
    /// <summary>A swipe whose direction has this much of the vertical in it is not sideways.</summary>
    public float angleValue = 0.6f;

    public float length = 20;

    SceneObject? container;
    Vector2? start;

    /// <summary>True for a swipe to the left and for D, false for a swipe to the right and for A. One touch fires once.</summary>
    public event Action<bool>? mOnSliderListener;

    public void RegisterOwnerContainer(SceneObject owner) => container = owner;

    protected override void OnUpdate()
    {
        if (UIManager.instance?.GetTopPanel() != (container ?? Owner))
        {
            start = null;
            return;
        }
        if (Keys.Down(Key.A)) mOnSliderListener?.Invoke(false);
        else if (Keys.Down(Key.D)) mOnSliderListener?.Invoke(true);

        if (Pointer.Touches.Count == 0) start = null;
        else if (Pointer.Touches is [var touch]) Follow(touch);
    }

    void Follow(Touch touch)
    {
        if (touch.Phase == TouchPhase.Began) start = touch.Position;
        if (touch.Position - start is not { } way || MathF.Abs(way.X) < length || MathF.Abs(way.Y) >= angleValue * way.Length()) return;
        start = null;
        mOnSliderListener?.Invoke(way.X < 0);
    }
}
