namespace Scamper.Game.UIKit;

/// <param name="isHalf">True when the tip has reached its top, false when it has left.</param>
public delegate void OnAlertTipFinish(UIAlertItem item, bool isHalf);

/// <summary>One floating tip: it waits, rises and flies away. It runs in real time, so that it also leaves while the game is frozen.</summary>
public sealed class UIAlertItem : Component
{
    const float LeavingTime = 0.3f;

    public Label? tipLabel;

    /// <summary>Takes the size of the text plus <see cref="margin"/>.</summary>
    public Widget? plate;

    public Vector2 margin;

    public void showTip(string tips, float delayTime, float time, Vector3 fromPos, Vector3 toPos, Vector3 endPos, OnAlertTipFinish evt)
    {
        if (tipLabel is not null)
        {
            tipLabel.Text = tips;
            plate?.Size = tipLabel.TextSize + margin;
        }
        Owner.Active = true;
        Owner.MoveTo(toPos, time / 2, fromPos).Delay(delayTime).InRealTime().Then(() => Leave(endPos, evt));
    }

    protected override void OnCreated()
    {
        tipLabel ??= Owner.Get<Label>();
        Owner.SiblingIndex = int.MaxValue;
    }

    void Leave(Vector3 endPos, OnAlertTipFinish evt)
    {
        evt(this, true);
        plate?.FadeTo(0, LeavingTime).InRealTime();
        Owner.MoveTo(endPos, LeavingTime).InRealTime().Then(() =>
        {
            Owner.Active = false;
            evt(this, false);
        });
    }
}
