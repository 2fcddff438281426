namespace Scamper.Game.Platform;

/// <summary>The operations SDK in the editor: constants, and requests to the test servers that the facade names.</summary>
public sealed class Qov_Editor : IQov
{
    static VantoroSDK Facade => VantoroManager.instance.vantoroSDK;

    public override void doInitQov(int appId) => Log.d("运维初始化");

    public override void getPackageListData() => Post("/bigmobble/getPacksList/", text => Facade.Owner.Send("onGotPackageListData", text));

    public override string getUid() => $"{Facade.appId}";

    public override void getGameRank(Action<string> callBack) => Post("/bigmobble/getAddRank/?app_id=221", callBack);

    public override void getBeatRat(int score, Action<string> callBack) => callBack("43%_124123");

    public override string getChannelID() => Facade.chanelId;

    public override string? getNickName() => "nickname-pc";

    public override bool UpdateNickName(string nickName, string phoneNum, Action<string> callback)
    {
        var server = UServerTest.Instance;
        if (server is null) callback("""{"status":1}""");
        else server.getFromServer_("user/updateUser", new() { ["nickname"] = nickName, ["phone"] = phoneNum }, callback);
        return server is not null;
    }

    public override void getCDKeyData(string cdKey, Action<string> callback) => Post("/bigmobble/getCDKey", callback, [new("cdKey", cdKey)]);

    public override int getUnReadMailNum() => 1;

    public override void showMailDialogT() => Log.d("显示邮箱");

    /// <summary>A routine that fetches the activity logo from the resource server and reports where it was stored.</summary>
    public IEnumerator<Wait> TestActivityIconPath(Action<string> callback)
    {
        var download = Download.Get(Facade.testResourceServer + "/225/img_activity.png");
        yield return Wait.Until(() => download.Done);
        var path = PathConfig.getFilePath(ConfigType.IMAGE, "img_activity", true);
        SafeFile.Write(path, download.Bytes);
        callback(path);
    }

    void Post(string path, Action<string> callback, params KeyValuePair<string, string>[] fields)
    {
        KeyValuePair<string, string>[] form = [new("app_id", $"{Facade.appId}"), new("channel_id", getChannelID()), new("uid", getUid()), .. fields];
        VantoroManager.instance.StartRoutine(PCHelper.Post(Facade.testUsersServer + path, form, callback));
    }
}
