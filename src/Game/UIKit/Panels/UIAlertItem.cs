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

    /// <summary>The space between the plates of two tips, and the height below which no risen plate may reach.</summary>
    public float gap, lowest;

    /// <summary>A taller plate is scaled down to this height.</summary>
    public float tallest = float.MaxValue;

    float Height => Math.Min(plate!.Size.Y, tallest);

    public void showTip(string tips, float delayTime, float time, Vector3 fromPos, Vector3 toPos, Vector3 endPos, OnAlertTipFinish evt)
    {
        if (tipLabel is not null)
        {
            tipLabel.Text = tips;
            plate?.Size = tipLabel.TextSize + margin;
            plate?.Owner.LocalScale = new(Height / plate.Size.Y);
        }
        Owner.Active = true;
        Owner.MoveTo(toPos, time / 2, fromPos).Delay(delayTime).InRealTime().Then(() => Leave(endPos, evt));
    }

    /// <summary>Hangs the plate below that of an earlier tip, so that both can be read. A column that is full begins again at its top.</summary>
    public void HangBelow(UIAlertItem earlier, float topHeight)
    {
        if (plate is null || earlier.plate is not { } above) return;
        var drop = above.Owner.LocalPosition.Y - (earlier.Height + Height) / 2 - gap;
        if (topHeight + drop - Height / 2 >= lowest) plate.Owner.LocalPosition = new(0, drop, 0);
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
