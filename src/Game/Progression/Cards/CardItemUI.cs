using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>One flip card.</summary>
public sealed class CardItemUI : Component
{
    const int HalfWay = 1;

    public CardAnima flip = null!;
    public SceneObject objBack = null!, objReward = null!, objEffect = null!;
    public Image imgLogo = null!, imgBG = null!;
    public Label textNum = null!;
    public bool isVipItem;

    /// <summary>Whether the card has started to turn.</summary>
    public bool IsTurned { get; private set; }

    public bool Is_ShowContent => objReward.Active;

    public void OnClickCard()
    {
        if (IsTurned) return;
        if (isVipItem && !CardDeal.Is_HasVip) VipPurchaseUI.Show("翻牌界面", null);
        else Owner.GetAbove<CardUI>()!.OnClickItem(this);
    }

    /// <param name="atHalf">Runs when the card is seen edge-on.</param>
    public void Turn(Action atHalf, Action atEnd)
    {
        IsTurned = true;
        flip.SetHalfEvent(step => (step == HalfWay ? atHalf : atEnd)());
        flip.startIntro(true);
    }

    /// <summary>Shows the prize face; a card without a prize is blank.</summary>
    public void ShowContent(CardItem? prize)
    {
        objBack.Active = false;
        objReward.Active = true;
        imgLogo.Owner.Active = prize is not null;
        textNum.Text = prize is null ? "" : "x" + prize.count;
        if (prize is not null) ImageUtil.SetIcon(imgLogo, prize.itemId);
    }

    public void ShowWon()
    {
        ImageUtil.SetSprite(imgBG, "UI_fpgn_6");
        objEffect.Active = true;
    }
}
