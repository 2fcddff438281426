using System.Text.RegularExpressions;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Sells one of the two special roles.</summary>
public sealed class GiftSpecialRoleUI() : GiftPackUI(UIPanelNames.GIFTSPECIALROLEUI, PayPosCustom.角色礼包推送界面, isKept: true)
{
    public static GiftSpecialRoleUI? instance;

    public UIModelHelper preview = null!;
    public UINodeHelper stars = null!;
    public Label textName = null!, textRole = null!;

    /// <summary>The colour of the bonus in the role's description, whose own colour is meant for the hub's dark plate.</summary>
    public string bonusColour = "";

    /// <summary>The buy button was pressed in this showing: the monthly offer that the panel showed needs no second question.</summary>
    public bool Is_BuySpecialRoleWithGift { get; set; }

    public static void Show(int giftId, CallBack_Void_B? callBack)
    {
        if (Panels.OpenAbove<GiftSpecialRoleUI>(UIPanelNames.GIFTSPECIALROLEUI, 1000) is not { } panel) return;
        var role = (SpecialRoleID)giftId is SpecialRoleID.SRK or SpecialRoleID.DynamicMobbleGift ? RoleManager.instance!.Find(giftId) : null;
        panel.preview.Owner.Active = role is not null;
        if (role is null) EngineLog.Error("wrong " + giftId);
        else panel.ShowRole(role);
        panel.Refresh(role, callBack);
    }

    public override void OnClickBuyBtn()
    {
        Is_BuySpecialRoleWithGift = true;
        base.OnClickBuyBtn();
    }

    protected override void OnCreated() => instance = this;

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Is_BuySpecialRoleWithGift = false;
    }

    void ShowRole(RoleAttr role)
    {
        present = role.name;
        textName.Text = role.name;
        textRole.Text = Regex.Replace(role.describe, "<color=[^>]*>", $"\n<color=#{bonusColour}>");
        preview.init(role.itemId);
        stars.RefreshNode(role.starNum);
    }
}
