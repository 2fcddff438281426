using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Asks whether to buy a role that the player wants to run with.</summary>
public sealed class NeedBuyTipUI : IptvPanel, IQuestion
{
    public static NeedBuyTipUI? instance;

    public Label textTip = null!;
    public PayPriceHelper m_PayPrice = null!;
    public Image imgRole = null!, imgCloseBtn = null!;

    CallBack_Void_B? m_CallBack;

    public static void Show(int itemId, int payId, CallBack_Void_B? callBack, bool isShowSecondPrice)
    {
        var price = PriceTexts.GetAnnotateText(PayConfigManager.getPayConfig(payId), true);
        var item = ItemManager.instance!.GetItem(itemId);
        Open(item, $"尚未购买{item.name},是否花费{price}立即购买？", callBack).m_PayPrice.SetPrice(payId, isShowSecondPrice);
    }

    /// <summary>Asks in the caller's words about the current role. A price row of 0 or less shows no price.</summary>
    public static void ShowSpecial(string text, int payId, CallBack_Void_B? callBack, bool isShowSecondPrice)
    {
        var price = Open(ItemManager.instance!.GetItem(RoleManager.instance!.cur_RoleId), text, callBack).m_PayPrice;
        if (payId > 0) price.SetPrice(payId, isShowSecondPrice);
        else price.HideAll();
    }

    static NeedBuyTipUI Open(Item role, string text, CallBack_Void_B? callBack)
    {
        Panels.Show(UIPanelNames.NEEDBUYTIPUI);
        instance!.textTip.Text = text;
        instance.m_CallBack = callBack;
        ImageUtil.SetSprite(instance.imgRole, role.spriteName);
        return instance;
    }

    protected override void OnCreated() => instance = this;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        GameHelper.SetCloseSprite(imgCloseBtn);
    }

    public void OnClickConfirmBtn()
    {
        Panels.Record("购买角色提示框界面", "购买按钮");
        Answer(true);
    }

    public void OnClose() => Answer(false);

    void Answer(bool Is_Buy)
    {
        Panels.Close(UIPanelNames.NEEDBUYTIPUI);
        m_CallBack?.Invoke(Is_Buy);
    }
}
