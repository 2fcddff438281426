using Scamper.Game.Platform;

namespace Scamper.Game.UIKit;

/// <summary>The services that the UI framework asks of the meta-game above it.</summary>
public interface GameHelperInterface
{
    /// <summary>Whether the build is in a store's review period, in which purchases are confirmed once more.</summary>
    bool IsExaminationDate();

    /// <summary>A payment has failed: the lucky wheel may be offered.</summary>
    void ShowLotteryUI();

    /// <summary>The prompt of the coming top-up is to name this item.</summary>
    void SetShowSpecialUserBuyItem(int _itemId, DealReason _reson);

    /// <summary>Whether buttons that cost something say "购买" rather than "领取".</summary>
    bool UseValidateUI();

    bool IsCanPlayVideo(int _pos);

    bool isAdsOpen(int pos);

    /// <summary>Plays a rewarded video; the callback gets true when it was watched.</summary>
    void AndroidPlayVideo(int _pos, CallBack_Void_B? _callBack);

    void AndroidPlayVideo(int _pos, int ietmid, int itemcount, CallBack_Void_B? _callBack);

    void ShowShopUI();

    /// <summary>Notes which upgrade the coming payment is for.</summary>
    void SaveUpgradeItemId(DealReason _reason, int _itemId, int _toLevel);

    void IsShowIOSPaymentLoading(bool _isShow);
}
