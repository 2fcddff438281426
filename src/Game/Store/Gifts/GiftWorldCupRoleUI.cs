using Scamper.Game.Football;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Sells an entry ticket for the football tournament, and the pack of the football roles.</summary>
public sealed class GiftWorldCupRoleUI : IptvPanel
{
    /// <summary>The ticket's price row, and the pack's item.</summary>
    public int m_PayConfigID_Ticket = 103, m_PayConfigID_Role = 324;

    public PayPriceHelper ticketPrice = null!, packPrice = null!;

    /// <summary>The ticket's row, and the one that takes its place for a player who owns a football role and needs none.</summary>
    public SceneObject ticketOffer = null!, freeEntry = null!;

    GiftAttr? Pack => GiftManager.PackOf(m_PayConfigID_Role);

    public static void Show() => Panels.Open<GiftWorldCupRoleUI>(UIPanelNames.GIFTWORLDCUPROLEUI)?.Refresh();

    public void Refresh()
    {
        freeEntry.Active = Tournament.OwnedFootballRoles > 0;
        ticketOffer.Active = !freeEntry.Active;
        ticketPrice.SetPrice(m_PayConfigID_Ticket, false);
        if (Pack is { } pack) packPrice.SetPrice(pack.unlockPayID, false);
    }

    public void OnClickBuyTicketBtn()
    {
        GameHelper.PlayClick();
        GameHelper.dealPay(m_PayConfigID_Ticket, 1, -1, -1, PayReason.Buy, PayPosCustom.购买入场券劵提示框界面,
            static () => Goods.Grant([((int)ItemID.WorldCupTicket, 1)]));
    }

    public void OnClickBuyRoleGiftBtn()
    {
        GameHelper.PlayClick();
        if (Pack is { } pack) GameHelper.dealPay(pack, DealReason.Unlock, PayPosCustom.足球大礼包界面, OnPackBought);
    }

    public void OnClose() => Panels.ClickAndClose(UIPanelNames.GIFTWORLDCUPROLEUI);

    static void OnPackBought()
    {
        Panels.Close(UIPanelNames.GIFTWORLDCUPROLEUI);
        if (WorldCupUI.instance is { Running: true } bracket) bracket.Refresh();
    }
}
