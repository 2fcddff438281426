using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>One offer on the stall of the exchange.</summary>
public sealed class WinterPartyExchangeItem : Component
{
    public Image imgReward = null!, imgToken = null!;
    public Label textName = null!, textNote = null!, textRewardNum = null!, textNeedCollectionNum = null!;
    public Button btnExchange = null!;

    /// <summary>The card of an offer that can be taken only once, in front of the ordinary one.</summary>
    public SceneObject rareCard = null!;

    /// <summary>Grows the row. It plays backwards when the row leaves.</summary>
    public TweenComponent rowTween = null!;

    int m_pos;

    public FragmentExchangeData m_ExchangeData { get; private set; } = null!;

    public void InitItem(int exchangeID, int pos)
    {
        var offer = FragmentExchangeManager.instance!.GetFragmenrExchangeData(exchangeID)!;
        (m_ExchangeData, m_pos) = (offer, pos);
        ImageUtil.SetSprite(imgReward, offer.rewardIcon);
        ImageUtil.SetSprite(imgToken, offer.fragmentID == (int)ItemID.SnowMan ? PartyToken.Latest.Sprite : offer.fragmentIcon);
        textName.Text = offer.Iitem.name;
        textNote.Text = NoteOn(offer.itemID);
        textRewardNum.Text = "x" + offer.rewardCount;
        textNeedCollectionNum.Text = "x" + offer.exchangePrice;
        rareCard.Active = offer.isOnce == 1;
        btnExchange.Enabled = !ExchangeOffers.IsSpent(offer);
    }

    /// <summary>What the name alone doesn't tell: whom shoes fit, and that a pet has yet to hatch.</summary>
    static string NoteOn(int item) =>
        ShoesManager.instance!.Find(item)?.RoleText ?? (PetManager.instance!.Find(item) is null ? "" : "宠物蛋");

    public void OnClickExchangeBtn() => Owner.GetAbove<WinterPartyUI>()!.Exchange(m_pos);
}
