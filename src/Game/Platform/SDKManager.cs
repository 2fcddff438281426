namespace Scamper.Game.Platform;

public enum SDKType { None, Qihoo, Baidu, QQ, PPS, AnZhi, Momo, LeTV, Lenvov, MI }

/// <summary>Holds what tells this build from the others, and the generic SDK operations.</summary>
public sealed class SDKManager : Component
{
    static SDKManager? instance;

    public readonly SDKInstance sdkInstance = new();

    public SDKType type;

    /// <summary>The build's channel symbol, such as "android" or "ios". It chooses table variants.</summary>
    public string scriptDefineSymbol = "";

    public bool lowDevice;

    /// <summary>The address of the website-filing service.</summary>
    public string filingAddress = "";

    /// <summary>The manager of the boot scene, also before its own creation callback has run.</summary>
    public static SDKManager Instance
    {
        get
        {
            if (instance is null) Scenes.Find("SDKManager")?.Get<SDKManager>()?.BecomeInstance();
            return instance!;
        }
    }

    public static bool IsIos => IsPlatform("ios", DevicePlatform.IPhone);
    public static bool IsAndroid => IsPlatform("android", DevicePlatform.Android);

    public void Initialize()
    {
        Log.d("scriptDefineSymbol===" + scriptDefineSymbol);
        GameDataManager.setCurrentChannel(GameChannel.NORMAL);
    }

    /// <summary>Does nothing. Callers use it to make sure that the manager has published the build symbol.</summary>
    public void Empty() { }

    protected override void OnCreated()
    {
        Owner.Survives = true;
        BecomeInstance();
    }

    /// <summary>In the editor the build's symbol stands for the device.</summary>
    static bool IsPlatform(string symbol, DevicePlatform platform) => Device.IsEditor
        ? symbol.Equals(Instance.scriptDefineSymbol, StringComparison.OrdinalIgnoreCase)
        : Device.Platform == platform;

    void BecomeInstance()
    {
        instance = this;
        GameDataManager.Initialize();
        GameDataManager.setVal(G_DataType.Channel_ScriptDefineSymbol, scriptDefineSymbol);
    }
}
