using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Football;

/// <summary>The revive offer as a question with its price.</summary>
public sealed class BuyWorldCupTicketUI : IptvPanel
{
    public static BuyWorldCupTicketUI? instance;

    public Label textDescribe = null!;
    public int m_PayConfigID = KickOff.RevivePrice;

    public static void Show() => Panels.OpenAbove<BuyWorldCupTicketUI>(UIPanelNames.BUYWORLDCUPTICKETUI, 1000)?.Refresh();

    protected override void OnCreated() => instance = this;

    public void Refresh()
    {
        textDescribe.Text = "是否花费";
        if (PayConfigManager.getPayConfig(m_PayConfigID) is not { } price) Log.d("找不到计费点");
        else if (price.CurrencyPrice is var (currency, amount)) textDescribe.Text += $"{amount}{(currency == ItemID.Coin ? "金币" : "钻石")}购买1复活赛门票";
        else Log.d("wrong");
    }

    public void OnClickBuyBtn() => KickOff.AcceptOffer(m_PayConfigID);

    public void OnClose()
    {
        Panels.Close(UIPanelNames.BUYWORLDCUPTICKETUI);
        MainUI.Show(true);
        if (Tournament.Stage >= Tournament.Stages) Panels.Close(UIPanelNames.WORLDCUPUI);
        else WorldCupUI.Show();
    }
}
