namespace Scamper.Game.UIKit;

public delegate void UISliderHandler(bool toRight);

/// <summary>Reports a sideways swipe that began on its widget, when the finger lets go.</summary>
public sealed class UISliderListener : Component
{
    const float Slack = 5;

    float pressedAt;

    public event UISliderHandler? OnSlideEvent;

    protected override void OnCreated()
    {
        var area = Owner.GetOrAdd<PressArea>();
        area.Pressed += position => pressedAt = position.X;
        area.Released += position =>
        {
            if (MathF.Abs(position.X - pressedAt) > Slack) OnSlideEvent?.Invoke(position.X > pressedAt);
        };
    }
}
