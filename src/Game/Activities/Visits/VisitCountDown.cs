using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>The count-down to the next visit on the tree's panel, and the offer to skip it.</summary>
public sealed class VisitCountDown : Component
{
    public VisitCoolDown coolDown = null!;

    /// <summary>The text stands on the button, which shows only during the wait.</summary>
    public SceneObject objVisitNow = null!;
    public Label countDownText = null!;

    /// <summary>The red dot that shows while a visit is free.</summary>
    public SceneObject dot = null!;

    /// <summary>The seconds until the next visit, as they are shown; -1 before the first showing.</summary>
    int countDownNum = -1;

    /// <summary>When the wait ends, by the calendar: the machine can sleep in front of this panel.</summary>
    DateTime end;

    public bool canVisit => countDownNum == 0;

    public void Refresh()
    {
        end = Clock.Now.AddSeconds(coolDown.SecondsLeft());
        ShowTime();
    }

    /// <summary>The price follows the time as it is shown, which has no hours.</summary>
    public void OfferSkip()
    {
        if (canVisit) return;
        var price = coolDown.PriceOf(TimeManager.ConvertToSceond(countDownText.Text));
        var isAffordable = ItemManager.CountOf(ItemID.Diamond) >= price;
        DialogUI.ShowDialog($"立即拜访将要花费{price}钻石", isConfirmed =>
        {
            if (isConfirmed && isAffordable) Skip();
            else if (isConfirmed) TopUp.Start(ItemID.Diamond, price, Skip);
        }, false, DialogUI.OwnText, "确定", true);

        void Skip()
        {
            coolDown.Skip(price);
            if (Running) Refresh();
        }
    }

    protected override void OnUpdate()
    {
        if (!canVisit) ShowTime();
    }

    void ShowTime()
    {
        var left = Math.Max(0, (int)Math.Ceiling((end - Clock.Now).TotalSeconds));
        if (left == countDownNum) return;
        countDownNum = left;
        objVisitNow.Active = !canVisit;
        dot.Active = canVisit;
        countDownText.Text = TimeManager.ConvertToString(countDownNum, TimeManager.MinutesSeconds);
    }
}
