using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Tests;

/// <summary>Stands in for the meta-game, and notes what the framework asks of it.</summary>
sealed class FakeMetaGame : GameHelperInterface
{
    public FakeMetaGame() => GameHelperManager.instance!.SetUIInterface(this);

    public List<string> Calls { get; } = [];
    public bool IsLoading { get; private set; }
    public bool HasAdverts { get; init; }
    public bool IsReview { get; set; }
    public CallBack_Void_B? VideoEnded { get; private set; }

    public bool IsExaminationDate() => IsReview;

    public void ShowLotteryUI() => Calls.Add("lottery");

    public void SetShowSpecialUserBuyItem(int _itemId, DealReason _reson) => Calls.Add($"top-up for {_itemId}");

    public bool UseValidateUI() => true;

    public bool IsCanPlayVideo(int _pos) => HasAdverts;

    public bool isAdsOpen(int pos) => HasAdverts;

    public void AndroidPlayVideo(int _pos, CallBack_Void_B? _callBack) => VideoEnded = _callBack;

    public void AndroidPlayVideo(int _pos, int ietmid, int itemcount, CallBack_Void_B? _callBack) => VideoEnded = _callBack;

    public void ShowShopUI() => Calls.Add("shop");

    public void SaveUpgradeItemId(DealReason _reason, int _itemId, int _toLevel) => Calls.Add($"{_reason} {_itemId} {_toLevel}");

    public void IsShowIOSPaymentLoading(bool _isShow) => IsLoading = _isShow;
}
