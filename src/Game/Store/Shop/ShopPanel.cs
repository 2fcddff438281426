using Scamper.Game.Ads;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Base of the two shops, with a diamond tab and a prop tab, two video buttons, and the opener's callback.</summary>
public abstract class ShopPanel : IptvPanel
{
    public Label textTitle = null!, textSwitchBtn = null!;
    public SceneObject objDiamondContent = null!;
    public PropShop objPropContent = null!;

    /// <summary>What a video gives.</summary>
    public int m_GetCoin, m_GetDiamond;

    CallBack_Void? m_CallBack;

    public bool cur_IsShop { get; private set; } = true;

    protected abstract int VideoPosition { get; }

    public virtual void Refresh(bool isShowDiamondUI) => ShowTab(isShowDiamondUI);

    public virtual void OnClickDiamondBtn() => ShowTab(true);

    public void OnClickPropBtn() => ShowTab(false);

    public void OnClickSwitchBtn()
    {
        GameHelper.PlayClick();
        ShowTab(!cur_IsShop);
    }

    public void OnClickCoinVedio() => IosFreeVideoManager.PlayVideo(VideoPosition, (int)ItemID.Coin, m_GetCoin, null);

    public void OnClickDiamondVedio() => IosFreeVideoManager.PlayVideo(VideoPosition, (int)ItemID.Diamond, m_GetDiamond, null);

    public void OnClose()
    {
        GameHelper.PlayClick();
        var closed = m_CallBack;
        m_CallBack = null;
        Hide();
        closed?.Invoke();
    }

    protected abstract void Hide();

    /// <summary>A shop that is shown again while it is open keeps the callback that it has: a paused run waits for it.</summary>
    protected void Open(CallBack_Void? callBack, bool isShowDiamondUI)
    {
        // Taking it out first keeps a caller who opens the shop twice from being called twice.
        m_CallBack -= callBack;
        m_CallBack += callBack;
        Refresh(isShowDiamondUI);
    }

    void ShowTab(bool diamonds)
    {
        const string DiamondShop = "钻石商店", PropShop = "道具商店";
        cur_IsShop = diamonds;
        (textTitle.Text, textSwitchBtn.Text) = diamonds ? (DiamondShop, PropShop) : (PropShop, DiamondShop);
        objDiamondContent.Active = diamonds;
        objPropContent.Owner.Active = !diamonds;
        objPropContent.Refresh();
    }
}
