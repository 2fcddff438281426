using Scamper.Game.Ads;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>Sells one ticket for the iOS wheel, or gives one for a video. It stays open after a purchase.</summary>
public sealed class IosBuyLotteryTicketUI : IptvPanel
{
    const string Page = "购买抽奖劵提示框界面";

    public int m_PayConfigID = 102;
    public Label textDescribe = null!;

    public static void Show() => Panels.OpenAbove<IosBuyLotteryTicketUI>(UIPanelNames.IOSBUYLOTTERYTICKETUI, 1000)?.Refresh();

    public void OnClickBuyBtn()
    {
        Panels.Record(Page, "购买按钮");
        GameHelper.dealPay(m_PayConfigID, 1, -1, -1, PayReason.Buy, PayPosCustom.购买抽奖劵提示框界面, () =>
        {
            Panels.Tip("恭喜获得：抽奖劵x1");
            ItemManager.instance!.AddItem(ItemID.LotteryTicket, 1);
        });
    }

    public void OnClickIosVideoBtn()
    {
        Panels.Record(Page, "视频按钮");
        IosFreeVideoManager.PlayVideo(VideoPos.Shortage, (int)ItemID.LotteryTicket, 1, isWatched =>
        {
            if (isWatched && Running) OnClose();
        });
    }

    public void OnClose() => Panels.Close(UIPanelNames.IOSBUYLOTTERYTICKETUI);

    void Refresh()
    {
        if (PayConfigManager.getPayConfig(m_PayConfigID) is not { } row)
        {
            EngineLog.Error("找不到计费点");
            return;
        }
        if (row.CurrencyPrice is null) EngineLog.Error("wrong");
        textDescribe.Text = "是否花费" + row.CurrencyPrice switch
        {
            (ItemID.Coin, var coins) => coins + "金币购买1抽奖劵",
            (_, var diamonds) => diamonds + "钻石购买1抽奖券",
            null => "",
        };
    }
}
