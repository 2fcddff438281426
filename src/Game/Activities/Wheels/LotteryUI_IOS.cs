using Scamper.Game.App;
using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>The lucky wheel of iOS. A spin costs a ticket, and its prize is granted when the needle stops.</summary>
public sealed class LotteryUI_IOS() : WheelPanel(UIPanelNames.LOTTERYUI_IOS)
{
    public int dailyLimit = 20;

    /// <summary>The slots that are given in place of a draw while the stored count of lotteries is 1, 2 and so on.</summary>
    public int[] scriptedSlots = [];

    public Label limitText = null!;

    /// <summary>The buttons that are grey during a spin.</summary>
    public List<Button> iosButtons = [];

    static LoginManager Login => LoginManager.instance!;

    public static void Show() => Panels.ShowAbove(UIPanelNames.LOTTERYUI_IOS, 1000);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Refresh(isRotating: false);
    }

    public void OnClickStartBtn()
    {
        if (Login.m_TodayLottertTimes >= dailyLimit) Panels.Tip("今日次数已经用完，请明天再来");
        else if (!needle.IsTurning) SpinForTicket();
    }

    public void OnClickBuyLotteryTicket() => IosBuyLotteryTicketUI.Show();

    /// <summary>Grants the prize of a slot when the needle has stopped there.</summary>
    public void SpinTo(int slot)
    {
        Refresh(isRotating: true);
        needle.Spin(slot, () => IOSGetAward(slot));
    }

    void SpinForTicket()
    {
        if (!ItemManager.instance!.UseItem(ItemID.LotteryTicket, 1))
        {
            IosBuyLotteryTicketUI.Show();
            return;
        }
        GameHelper.PlayClick();
        RecordStart();
        Login.m_TodayLottertTimes++;
        SpinTo(IOSCalculateAward());
    }

    int IOSCalculateAward() =>
        CommonDefine.LotteryCount is > 0 and var count && count <= scriptedSlots.Length ? scriptedSlots[count - 1] : wheel.CalculateAward();

    void IOSGetAward(int slot)
    {
        var (id, count) = wheel.prizes[slot].Goods;
        ItemManager.instance!.AddItem(id, count);
        Panels.Tip($"恭喜获得:{ItemManager.instance.GetItem(id).name}x{count}");
        Refresh(isRotating: false);
    }

    void Refresh(bool isRotating)
    {
        limitText.Text = DailyUse.Text(Login.m_TodayLottertTimes, dailyLimit);
        foreach (var button in iosButtons) button.Enabled = !isRotating;
    }
}
