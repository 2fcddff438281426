namespace Scamper.Game.Platform;

/// <summary>The facade of the overseas SDK layer. In this edition its adverts, remote parameters and log records work; its payments and
/// user services are placeholders on a device.</summary>
public static partial class KRVSDK
{
    const string FirstDayKey = "first_open_day_";

    static MissedOrders krvOrders = new(), iosOrders = new();
    static RemoteParameters parameters = new();
    static User user = new();
    static Action? onRefused;
    static bool isAlreadyRefuseStoragePermission;

    /// <summary>Raised with the text of each package-list message.</summary>
    public static event Action<string>? OnGotPackageListDataEvent;

    public static event Action<string> OnKRVMissOrderEvent { add => krvOrders.Add(value); remove => krvOrders.Remove(value); }
    public static event Action<string> OnIOSMissOrderEvent { add => iosOrders.Add(value); remove => iosOrders.Remove(value); }

    /// <summary>The same as <see cref="OnIOSMissOrderEvent"/>, but makes sure that the receiver exists.</summary>
    public static event Action<string> OnFullPlatsMissOrderEvent
    {
        add
        {
            SDKLinkUI.CheckEnv();
            iosOrders.Add(value);
        }
        remove => iosOrders.Remove(value);
    }

    /// <summary>A refusal that came before any handler raises it again for every new one.</summary>
    public static event Action OnRefuseStoragePermissionEvent
    {
        add
        {
            onRefused += value;
            if (isAlreadyRefuseStoragePermission) onRefused();
        }
        remove => onRefused -= value;
    }

    /// <summary>The game's callback object; null before <see cref="Init"/>.</summary>
    public static SDKCallback? mInf { get; private set; }

    /// <summary>The latest package-list message.</summary>
    public static string serverControlData { get; private set; } = "";

    public static UPlatType SDKPlat => KRVControl.mPlat;

    static string Today => $"{Clock.Now.Year}_{Clock.Now.Month}_{Clock.Now.Day}";

    /// <summary>Only the first call starts the layer.</summary>
    public static void Init(SDKCallback? callback)
    {
        EngineLog.Info("Init KRVSDK");
        if (mInf is not null) return;
        mInf = callback ?? new DefaultSDKCallback();
        if (Settings.GetText(FirstDayKey).Length == 0) Settings.SetText(FirstDayKey, Today);
        try
        {
            KRVControl.getPayImpl().doInit();
            user.Init();
            KRVControl.getAnalyImpl().Init();
            KRVControl.getLogImpl().Init();
            InitAdverts();
        }
        catch (Exception failure)
        {
            EngineLog.Error("Init KRVSDK Fail:" + failure.Message);
        }
    }

    public static bool isFirstOpenDay() => Settings.GetText(FirstDayKey) == Today;

    /// <summary>True for an integer above 0.</summary>
    public static bool GetServerParamB(string key, bool defaultVal) =>
        hasRemoteConfig(key) ? getRemoteBooleanParam(key, defaultVal) : NumberText.ToInt(parameters[key], defaultVal ? 1 : 0) > 0;

    public static int GetServerParamI(string key, int defaultVal) =>
        hasRemoteConfig(key) ? (int)getRemoteLongParam(key, defaultVal) : NumberText.ToInt(parameters[key], defaultVal);

    public static float GetServerParamF(string key, float defaultVal) =>
        hasRemoteConfig(key) ? (float)getRemoteDoubleParam(key, defaultVal) : float.TryParse(parameters[key], out var number) ? number : defaultVal;

    public static string GetServerParamS(string key, string defaultVal) => getRemoteStringParam(key, parameters[key] ?? defaultVal);

    /// <summary>Whether the platform itself has a value, which then goes before that of the package list.</summary>
    public static bool hasRemoteConfig(string key) => user.hasRemoteParam(key);

    public static string getRemoteStringParam(string key, string defaultVal) =>
        hasRemoteConfig(key) ? Account.getRemoteStringParam(key, defaultVal) : defaultVal;

    public static bool getRemoteBooleanParam(string key, bool defaultVal) => hasRemoteConfig(key) ? Account.getRemoteBooleanParam(key, defaultVal) : defaultVal;

    public static long getRemoteLongParam(string key, long defaultVal) => hasRemoteConfig(key) ? Account.getRemoteLongParam(key, defaultVal) : defaultVal;

    public static double getRemoteDoubleParam(string key, double defaultVal) =>
        !Device.IsEditor && hasRemoteConfig(key) ? Account.getRemoteDoubleParam(key, defaultVal) : defaultVal;

    /// <summary>Shows a tip if a packaged template can't be loaded after the storage permission was refused.</summary>
    public static void checkObbStoragePermission(string testRes, string tips)
    {
        if (Device.IsEditor && Content.Find<Template>(testRes) is null) EngineLog.Error($"资源加载失败， 请确认checkObbStoragePermission接口传的testRes资源存在[{testRes}]");
        OnRefuseStoragePermissionEvent += () =>
        {
            EngineLog.Info("OnRefuseStoragePermissionEvent...");
            if (Content.Find<Template>(testRes) is null) Account.showTipsDialog(tips);
        };
    }

    internal static void TakePackageList(string text)
    {
        if (text.Length > 0) parameters.Merge(serverControlData = text);
        if (OnGotPackageListDataEvent is null) return;
        EngineLog.Info("call event");
        OnGotPackageListDataEvent(text);
    }

    internal static void TakeMissedOrder(string text, bool fromIos) => (fromIos ? iosOrders : krvOrders).Raise(text);

    internal static void TakeStorageRefusal()
    {
        if (onRefused is null) isAlreadyRefuseStoragePermission = true;
        else onRefused();
    }

    [GameStart]
    internal static void Reset()
    {
        krvOrders = new();
        iosOrders = new();
        parameters = new();
        user = new();
        onRefused = null;
        isAlreadyRefuseStoragePermission = false;
        OnGotPackageListDataEvent = null;
        mInf = null;
        serverControlData = "";
        checkChargeCountryBySDK = false;
    }
}

public static class KRVSDK_Version
{
    public const int version = 89, revision = 2;
    public const string channel = "CN", desc = "所有平台广告入口， GP的所有功能集合";
}
