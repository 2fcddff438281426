using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>The game's side of the carriers' monthly packs: it names their charges, grants their goods, and asks the payment's questions.</summary>
public sealed class MonthGiftMgr : Component
{
    public static MonthGiftMgr? instance;

    /// <summary>China Mobile's packs and China Unicom's.</summary>
    public MonthGiftDescribe m_CMDesc = new(), m_CUDesc = new();

    public static int MonthGiftPriceUse => Carrier == MonthGiftTypeEnum.联通 && instance is not null
        ? Math.Min(MonthGiftManager.MonthGiftPriceUse, Math.Max(0, instance.m_CUDesc.m_ItemId.Length - 1))
        : 0;

    public MonthGiftDescribe cur_GiftDesc => DescribeOf(Carrier);

    /// <summary>None where the player's carrier has no monthly pack.</summary>
    public MonthlyTier? CurrentTier => cur_GiftDesc.Tier(MonthGiftPriceUse);

    internal static MonthGiftTypeEnum Carrier => SDKManager.IsAndroid ? MonthGiftManager.MonthGiftType : MonthGiftTypeEnum.无;

    static bool MayBeOffered => GameHelper.isCTChaneel && SDKManager.IsAndroid;

    /// <summary>Runs each time that the server's list arrives.</summary>
    public void Initialize()
    {
        var charges = ChargesOf(Carrier);
        if (charges.Contains(-1)) EngineLog.Error("wrong: a monthly pack has no charge");
        else MonthGiftManager.SetMonthGiftChargeId(Carrier, charges);
        if (!GameHelper.isCTChaneel) return;
        MonthGiftManager.Initialize(OnReward, OnOffer);
        MonthGiftManager.Register_CancelMontyCharge_ConfirmOriCharge_Callback(OnFallBack);
    }

    public bool IsNeedShowMonthGiftUI(int chargeId) =>
        MayBeOffered && PaymentManager.instance.getChargeItem(chargeId) is { } charge && PaymentManager.instance.IsNeedShowMonthGiftUI(charge.money);

    public bool IsShowMonthGiftBtn() => MayBeOffered && MonthGiftManager.GetHasMonthGift();

    public void OnClickInfoButton()
    {
        if (Carrier == MonthGiftTypeEnum.联通) GiftCUPayMonthlyInfoUI.Show();
        else if (Carrier == MonthGiftTypeEnum.移动) GiftCMPayMonthlyInfoUI.Show();
    }

    public void GetReward(MonthlyTier tier, bool isFirstBuy) => Goods.Grant(isFirstBuy ? tier.FirstGoods : tier.Pack.m_GiftContents);

    public bool IsPack(int item) => m_CUDesc.m_ItemId.Contains(item) || m_CMDesc.m_ItemId.Contains(item);

    /// <summary>Finishes, as a purchase, the order of a pack that was paid in an earlier game. A pack that is running stays as it is.</summary>
    public void DeliverLate(int pack)
    {
        var carrier = m_CUDesc.m_ItemId.Contains(pack) ? MonthGiftTypeEnum.联通 : MonthGiftTypeEnum.移动;
        var index = Array.IndexOf(DescribeOf(carrier).m_ItemId, pack);
        if (DescribeOf(carrier).Tier(index) is { } tier && MonthGiftManager.FinishLateOrder(carrier, index)) GetReward(tier, true);
    }

    protected override void OnCreated() => instance = this;

    MonthGiftDescribe DescribeOf(MonthGiftTypeEnum carrier) => carrier switch
    {
        MonthGiftTypeEnum.联通 => m_CUDesc,
        MonthGiftTypeEnum.移动 => m_CMDesc,
        _ => new(),
    };

    /// <summary>The charge of each tier; -1 for one that has none.</summary>
    List<int> ChargesOf(MonthGiftTypeEnum carrier) =>
        [.. DescribeOf(carrier).m_ItemId.Select(item => PaymentManager.instance.getChargeConfig(ChargeType.ITEM, item, 1)?.chargeId ?? -1)];

    void OnReward(bool result, bool isBuy)
    {
        if (!result)
        {
            if (isBuy) Panels.Tip("礼包获取失败！");
        }
        else if (CurrentTier is { } tier) GetReward(tier, isBuy);
        else EngineLog.Error("wrong !!! The player's carrier has no monthly pack to grant");
    }

    void OnOffer(MonthGiftCallbackParam offer)
    {
        if (offer.reqCode == PayCodes.PAY_SHOP) offer.OnPlayerCallback(false);
        else if (CurrentTier is not { } tier) offer.doNotShowMonthUICallback();
        // These panels have shown the offer themselves.
        else if (TakeSpecialRoleFlag(offer.chargeId) == true || offer.isGiftCharge) offer.OnPlayerCallback(true);
        else
        {
            DataController.instance!.IsShowIOSPaymentLoading(false);
            DialogUI_MonthGift.Show("订购" + tier.Name, tier.OfferWith(Goods.NamedIn(offer.title)) + "，点击确认立即购买", offer.OnPlayerCallback);
        }
    }

    void OnFallBack(MonthGiftCallOriChargeParam question)
    {
        var charge = question.oriCInfo;
        // The failure may be reported after the player has left for a run.
        var mayAsk = UnaskedPanels.MayOpen;
        if (question.reqCode == PayCodes.PAY_SHOP || TakeSpecialRoleFlag(charge.chargeId) is not null || CurrentTier is not { } tier || !mayAsk)
        {
            question.OnPlayerCallback(mayAsk);
            return;
        }
        DataController.instance!.IsShowIOSPaymentLoading(false);
        var goods = Goods.NamedIn(charge.desc);
        DialogUI.ShowDialog($"购买{tier.Name}失败，\n是否花费{charge.money}元购买{goods}，\n获得更好的游戏体验？", question.OnPlayerCallback.Invoke, _showShop: true);
    }

    /// <summary>Reads and clears the special-role panel's flag; none for another charge, or while there is no such panel.</summary>
    static bool? TakeSpecialRoleFlag(int chargeId)
    {
        if ((ChargeIDCustom)chargeId is not (ChargeIDCustom.解锁萨瑞克 or ChargeIDCustom.解锁动感布兰) || GiftSpecialRoleUI.instance is not { } panel) return null;
        var wasSet = panel.Is_BuySpecialRoleWithGift;
        panel.Is_BuySpecialRoleWithGift = false;
        return wasSet;
    }
}
