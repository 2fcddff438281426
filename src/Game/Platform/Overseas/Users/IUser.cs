/*
 * Defines the user, mail, social and remote-setting operations behind KRVSDK's static methods. An
 * implementation must supply doInit, getCountry and getLanguage; the rest have a body here, which
 * in the optional group at the end is silent. Two finished methods turn raw reply text into
 * callbacks: updateUserInfoResultCallback uses the stored nickname callback, and callCDKeyCallback
 * uses the one passed to it.
 */
using static Scamper.Game.Platform.KRVControl;

namespace Scamper.Game.Platform;

/// <summary>The platform's user services. An operation that an implementation does not override logs that it is missing and never calls back.</summary>
public abstract class IUser
{
    /// <summary>
    /// Nothing in this class clears it after a reply, so it is called again for each later one
    /// until it is replaced.
    /// </summary>
    public Action<bool, string>? mUpdateNicknameCallback;

    /// <summary>
    /// The component is the one whose methods take the account SDK's messages.
    /// </summary>
    public abstract void doInit(SDKCallbackInf inf);

    public abstract string getCountry();

    public abstract string getLanguage();

    public virtual string getNickName() => printNotImpl(result: "");
    public virtual string getChannelId() => printNotImpl(result: "");
    public virtual void updateUserInfo(string nickname, string phone) => printNotImpl();
    public virtual string getUid() => printNotImpl(result: "");
    public virtual void getCDKey(string cdkey) => printNotImpl();
    /// <summary>
    /// callCDKeyCallback can answer this callback from the raw reply, in the form it expects.
    /// </summary>
    public virtual void getCDKey(string cdkey, Action<string?, List<GRewardItem>?>? callback) => printNotImpl();
    public virtual void getAdPage() => printNotImpl();
    public virtual string getHelp() => printNotImpl(result: "");
    public virtual string getAbout() => printNotImpl(result: "");
    public virtual void exitGame() => printNotImpl();

    public virtual void showMailDialog() => printNotImpl();
    public virtual int getNeverReadMailNum() => printNotImpl(0);
    /// <summary>
    /// Unlike the other callback operations here, this one does answer, and before it returns, so a
    /// mail screen isn't left waiting.
    /// </summary>
    public virtual void getMailList(Action<string> callback) => callback(printNotImpl(result: ""));

    /// <summary>True if a reply will come to that object and method.</summary>
    public virtual bool delMail(string mailIds, string objectName, string methodName) => false;

    public virtual void jumpToFBPage(string url) => printNotImpl();
    public virtual void sendGameRequest(string message, Action<int>? callbacks) => printNotImpl();
    public virtual void shareFackbook(Action<bool>? result, string imagePath) => printNotImpl();
    public virtual void showActivityDialog() => printNotImpl();
    public virtual void jumpToGP() => printNotImpl();
    public virtual void showGoogleReviewPage() => printNotImpl();
    public virtual void sendJoinGroupPageShow() => printNotImpl();
    /// <summary>
    /// Reports false, so callers see Facebook as not installed unless an implementation says
    /// otherwise.
    /// </summary>
    public virtual bool isInstallFB() => printNotImpl(false);
    public virtual void uploadRankScore(int score, Action<string>? callback) => printNotImpl();
    public virtual void getRankData(Action<string>? callback) => printNotImpl();

    /// <summary>
    /// The four remote getters give back the caller's own default, so the value passed in must be
    /// one that the game can run on.
    /// </summary>
    public virtual string getRemoteStringParam(string key, string defaultVal) => printNotImpl(result: defaultVal);
    public virtual bool getRemoteBooleanParam(string key, bool defaultVal) => printNotImpl(defaultVal);
    public virtual long getRemoteLongParam(string key, long defaultVal) => printNotImpl(defaultVal);
    public virtual double getRemoteDoubleParam(string key, double defaultVal) => printNotImpl(defaultVal);

    public virtual void sendFBEvent(string eventName) => printNotImpl();
    public virtual void sendFBEvent(string eventName, Dictionary<string, string> datas) => printNotImpl();
    public virtual void sendFBEvent(string eventName, double value) => printNotImpl();

    // These are optional on every platform.
    public virtual void showToast(string message) { }
    public virtual void showTestToast(string message) { }
    public virtual void showTipsDialog(string message) { }
    public virtual void requestPermission(string name) { }
    public virtual void SetParamJson(int score, int chargeToday, int chargeTotal, int levelMax, string itemStr) { }
    /// <summary>
    /// False comes without a log line, unlike the getters above.
    /// </summary>
    public virtual bool getActivityPage() => false;

    /// <summary>Answers a nickname change: true only for a reply with status 1.</summary>
    public void updateUserInfoResultCallback(string data) => mUpdateNicknameCallback?.Invoke(JsonExtension.ParseObject(data).IsSuccess(), data);

    /// <summary>Answers a redeem code with the reply and its rewards, or with two nulls.</summary>
    public void callCDKeyCallback(string data, Action<string?, List<GRewardItem>?>? callback)
    {
        // Without a callback the reply isn't even parsed, so nothing is logged for it.
        if (callback is null) return;
        // Only logs. Whether the code was refused is decided by ParseList below, which also
        // rejects a reply without a status or a list.
        if (JsonExtension.ParseObject(data).optString("status") == "0") EngineLog.Info("getCDKeyWithCallback>>> status==0 " + callback);
        var rewards = GRewardItem.ParseList(data);
        // Both arguments are null or neither is. Status "0" gives two nulls, while status "1" with
        // an empty data array gives the text and an empty list, so test for null and not for a
        // count of zero.
        callback(rewards is null ? null : data, rewards);
    }
}
