using Scamper.Game.Activities;
using Scamper.Game.Ads;
using Scamper.Game.Platform;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>Answers the UI facade for the meta-game.</summary>
public sealed class GameHelpImp : GameHelperInterface
{
    public bool IsExaminationDate() => false;

    public void SetShowSpecialUserBuyItem(int _itemId, DealReason _reson) => OnStartPayListenerImp.SetShowSpecialUserBuyItem(_itemId, _reson);

    public bool UseValidateUI() => DataController.instance!.UseValidateUI();

    public void SaveUpgradeItemId(DealReason _reason, int _itemId, int _toLevel) => UpgradeRecord.SaveUpgradeItemId(_reason, _itemId, _toLevel);

    public void IsShowIOSPaymentLoading(bool _isShow) => DataController.instance?.IsShowIOSPaymentLoading(_isShow);

    public void ShowShopUI() => ShopUI.Show(null, true);

    public void ShowLotteryUI()
    {
        if (!ShopUI.isActivie && !DataController.instance!.Is_NoCharge) LotteryUI.Offer();
    }

    public bool IsCanPlayVideo(int _pos) => AndroidFreeVideoManager.IsCanPlayVideo(_pos);

    public bool isAdsOpen(int pos) => KRVSDKAssist.isAdsOpen(pos);

    public void AndroidPlayVideo(int _pos, CallBack_Void_B? _callBack) => AndroidFreeVideoManager.PlayVideo(_pos, watched => _callBack?.Invoke(watched));

    /// <summary>The item is not passed on: the caller grants it.</summary>
    public void AndroidPlayVideo(int _pos, int ietmid, int itemcount, CallBack_Void_B? _callBack) => KRVSDKAssist.AndroidPlayVideo(_pos, 0, 0, _callBack);
}
