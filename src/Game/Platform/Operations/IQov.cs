/*
 * Declares what the game can ask of the operations SDK, so that the facade works the same with
 * each implementation. Abstract members have to be supplied; the virtual ones default to doing
 * nothing or to returning false or null, so an implementation overrides just what it supports.
 * Results that take time don't come back as return values.
 */
namespace Scamper.Game.Platform;

/// <summary>The seam between <see cref="VantoroSDK"/> and the operations SDK. Only the editor implementation calls the callbacks;
/// a device answers with messages to the facade.</summary>
public abstract class IQov
{
    public abstract void doInitQov(int appId);

    public virtual JavaClass? GetSDKJavaClass() => null;

    public virtual void ValidateVIPStatus() { }

    public virtual void initLogFlag(Action<string> callback) { }

    public virtual void getPackageListData() { }

    public virtual void openKefu() { }

    public abstract string getUid();

    /// <summary>
    /// The default never calls callBack, so a caller must not block further play on an answer.
    /// </summary>
    public virtual void getGameRank(Action<string> callBack) { }

    public virtual void addRankData(string data) { }

    public virtual void getBeatRat(int score, Action<string> callBack) { }

    public abstract string getChannelID();

    public abstract string? getNickName();

    /// <summary>True if the request was sent.</summary>
    public abstract bool UpdateNickName(string nickName, string phoneNum, Action<string> callback);

    public abstract void getCDKeyData(string cdKey, Action<string> callback);

    public virtual void shareWeiXin(int score, Action<string> callback) { }

    public virtual bool IsCanShareWX() => false;

    /// <summary>
    /// Returns nothing, because the verdict goes back to the SDK and not to the caller.
    /// </summary>
    public virtual void IsCanDoCharge(string data) { }

    public virtual void showInitAd() { }

    public virtual void SetParamJson(int score, int todayPay, int totlaPay, int maxLv, string items) { }

    public virtual void openOldRank(string data, string linkType, string paramJson) { }

    public abstract int getUnReadMailNum();

    public abstract void showMailDialogT();

    public virtual bool showActivityPage() => false;

    public virtual void ShowLotteryPage() { }

    /// <summary>
    /// The default calls neither successBack nor failBack.
    /// </summary>
    public virtual void ShareToWechat(
        bool isShareFriend, string title, string desc, string iconUrl, string shareUrl, CallBack_Void? successBack, CallBack_Void? failBack) { }

    public virtual void jumpUserServerPage() { }

    public virtual void jumpUserprivacyPage() { }
}
