using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Asks whether to buy a role that the player wants to run with, and names the one price that is then taken.</summary>
public sealed class NeedBuyTipUI : IptvPanel, IQuestion
{
    public static NeedBuyTipUI? instance;

    public Label textTip = null!;
    public PayPriceHelper m_PayPrice = null!;
    public Image imgRole = null!, imgCloseBtn = null!;

    CallBack_Void_B? m_CallBack;

    public static void Show(int itemId, int payId, CallBack_Void_B? callBack)
    {
        if (PayConfigManager.getPayConfig(payId) is not { } price) return;
        Panels.Show(UIPanelNames.NEEDBUYTIPUI);
        instance!.Refresh(ItemManager.instance!.GetItem(itemId), price);
        instance.m_CallBack = callBack;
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

    void Refresh(Item role, PayConfigItem price)
    {
        textTip.Text = $"尚未购买{role.name}，\n是否花费{PriceTexts.GetDueText(price)}立即购买？";
        m_PayPrice.SetDuePrice(price);
        ImageUtil.SetSprite(imgRole, role.spriteName);
    }

    void Answer(bool Is_Buy)
    {
        Panels.Close(UIPanelNames.NEEDBUYTIPUI);
        m_CallBack?.Invoke(Is_Buy);
    }
}
