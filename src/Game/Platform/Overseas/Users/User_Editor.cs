/*
 * Answers the getters with constants and runs the simple callbacks before the method returns, so a
 * caller must have its state ready first. Profile and mail calls go through Request to TestHelper
 * under the current platform's name.
 */
namespace Scamper.Game.Platform;

/// <summary>The user services in the editor: constants, and requests to the developer module.</summary>
public sealed class User_Editor : IUser
{
    public override void doInit(SDKCallbackInf inf) { }

    public override string getCountry() => "CN";
    public override string getLanguage() => "ZH";
    public override string getNickName() => "pc";
    public override string getChannelId() => Constants.TestChannel;
    public override string getUid() => "123456789";
    public override string getHelp() => "help_pc";
    public override string getAbout() => "about_pc";
    public override int getNeverReadMailNum() => 1;
    public override bool isInstallFB() => true;

    public override void getCDKey(string cdkey, Action<string?, List<GRewardItem>?>? callback) => callback?.Invoke("", null);
    public override void sendGameRequest(string message, Action<int>? callbacks) => callbacks?.Invoke(1);
    public override void shareFackbook(Action<bool>? result, string imagePath) => result?.Invoke(true);
    public override void uploadRankScore(int score, Action<string>? callback) => callback?.Invoke("");
    public override void getRankData(Action<string>? callback) => callback?.Invoke("");

    public override void updateUserInfo(string nickname, string phone)
    {
        Dictionary<string, string> fields = new() { ["nickname"] = nickname };
        // The field is left out for an empty phone, so the request then holds the nickname alone.
        if (phone.Length > 0) fields["phone"] = phone;
        Request("updateUser", fields, updateUserInfoResultCallback);
    }

    public override void getMailList(Action<string> callback) => Request("getMailList", null, callback);

    public override bool delMail(string mailIds, string objectName, string methodName)
    {
        // The reply travels by object and method name, which is how the receiver made in
        // User.delMails is reached.
        Request("delMails", new() { ["mailIds"] = mailIds }, reply => PCHelper.call(objectName, methodName, reply));
        // True says only that the request was handed over. On false User.delMails would send an
        // empty result of its own, besides the reply.
        return true;
    }

    static void Request(string name, Dictionary<string, string>? fields, Action<string> callback) =>
        TestHelper.invoke(name, $"{KRVControl.mPlat}", fields, callback);
}
