namespace Scamper.Game.Platform;

public enum USDKType { 安卓, 国内IOS, 海外IOS }

/// <summary>Sends form requests to the API servers while the game runs in the editor. On a device it does nothing.</summary>
public sealed class UServerTest : Component
{
    static UServerTest? _instance;

    public USDKType mSDKType;
    public string version = "1";

    /// <summary>The base addresses of the domestic API server and of the overseas account server.</summary>
    public string apiServer = "", overseasServer = "";

    public static UServerTest? Instance
    {
        get
        {
            if (_instance is null && Device.IsEditor) EngineLog.Info("你可以在场景中挂载UServerTest脚本，用来在PC上测试服务器的一些访问请求,手机无效");
            return _instance;
        }
    }

    public void getFromServer_(string url, Dictionary<string, string> datas, Action<string>? callback)
    {
        if (!Device.IsEditor || callback is null) return;
        var sdk = VantoroManager.instance.vantoroSDK;
        KeyValuePair<string, string>[] form =
        [
            new("channel_id", sdk.getChannelID()), new("app_id", $"{sdk.appId}"), new("guid", sdk.getUid()), new("uid", sdk.getUid()),
            new("version", version), new("unlock", "1"), .. datas,
        ];
        this.StartRoutine(PCHelper.Post((mSDKType == USDKType.海外IOS ? overseasServer : apiServer) + url, form, callback));
    }

    protected override void OnCreated()
    {
        if (Device.IsEditor)
        {
            Owner.Survives = true;
            _instance = this;
        }
    }
}
