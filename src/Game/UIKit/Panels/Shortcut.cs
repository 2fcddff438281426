namespace Scamper.Game.UIKit;

/// <summary>Lets a key press the button on this object, while a tap would reach it and no text field takes the key.
/// Enter is left alone in the TV edition, where it is the confirm key.</summary>
[Order(FrameOrder.Shortcuts)]
public sealed class Shortcut : Component
{
    static int pressedInFrame;

    public Key Key;

    protected override void OnUpdate()
    {
        // The press may open a panel whose button answers to the same key.
        if (!Keys.Down(Key) || pressedInFrame == Clock.Frame || Key == Key.Enter && GameHelper.IsIptv || InputField.Takes(Key)) return;
        if (Owner.Get<Button>() is not { IsReachable: true } button) return;
        pressedInFrame = Clock.Frame;
        // Enter presses one main button after another.
        if (Key == Key.Enter && ViewChange.Swallows()) return;
        button.Press();
    }

    [GameStart]
    internal static void Reset() => pressedInFrame = -1;
}
