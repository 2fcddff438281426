using Scamper.Game.App;
using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>The lucky wheel of iOS. A spin costs a ticket.</summary>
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
        Refresh();
    }

    public void OnClickStartBtn()
    {
        if (Login.m_TodayLottertTimes >= dailyLimit) Panels.Tip("今日次数已经用完，请明天再来");
        else if (!needle.IsTurning) SpinForTicket();
    }

    public void OnClickBuyLotteryTicket() => IosBuyLotteryTicketUI.Show();

    protected override Action Grant(WheelPrize prize)
    {
        var (id, count) = prize.Goods;
        ItemManager.instance!.AddUnseen(id, count);
        return () =>
        {
            Panels.Tip($"恭喜获得:{ItemManager.instance.GetItem(id).name}x{count}");
            Refresh();
        };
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
        Refresh();
    }

    int IOSCalculateAward() =>
        CommonDefine.LotteryCount is > 0 and var count && count <= scriptedSlots.Length ? scriptedSlots[count - 1] : wheel.CalculateAward();

    void Refresh()
    {
        limitText.Text = DailyUse.Text(Login.m_TodayLottertTimes, dailyLimit);
        foreach (var button in iosButtons) button.Enabled = !needle.IsTurning;
    }
}
