namespace Scamper.Game.Platform;

/// <summary>Boots the SDK layer once the payment data has loaded, and holds the interfaces through which it reaches the game.</summary>
public sealed class VantoroManager : Component
{
    public static VantoroManager instance = null!;
    public static SDKEvents? mEvents;
    public static LanguageInf mLanguageInf = new();

    static int _dialogCount;

    public VantoroSDK vantoroSDK = null!;
    public LogSender logSender = null!;

    /// <summary>Raised when a dialog of an SDK opens (true) or closes.</summary>
    public static event Action<bool>? OnSDKDialogShowEvent;

    /// <summary>The same, with the number of dialogs that are open afterwards.</summary>
    public static event Action<bool, int>? OnSDKDialogShowEvent2;

    public static VantoroManager Instance => instance ??= Scenes.FindComponent<VantoroManager>()!;

    public UIInf? mUIInf { get; private set; }

    public bool isLandscape => Canvas.ScreenSize.X > Canvas.ScreenSize.Y;

    internal static UIInf? UI => instance?.mUIInf;

    public static void RegisterLanguageInf(LanguageInf inf)
    {
        EngineLog.Info("RegisterLanguageInf:" + inf.GetHashCode());
        mLanguageInf = inf;
    }

    public static void RegisterSDKEvents(SDKEvents? evt) => mEvents = evt;

    public void RegisterUIInf(UIInf inf) => mUIInf = inf;

    public void InitVantoroManager(UIInf inf)
    {
        mUIInf ??= inf;
        logSender = Owner.Get<LogSender>()!;
        vantoroSDK = Owner.Get<VantoroSDK>()!;
        vantoroSDK.initSDK();
        logSender.Initialize();
    }

    /// <summary>The SDKs' message for each dialog that opens ("1") or closes.</summary>
    public void SDKDialogShow(string s)
    {
        Log.d("SDKDialogShow >> " + s);
        var shown = s == "1";
        _dialogCount += shown ? 1 : -1;
        OnSDKDialogShowEvent2?.Invoke(shown, _dialogCount);
        OnSDKDialogShowEvent?.Invoke(shown);
    }

    protected override void OnCreated()
    {
        Log.d($"PaymentManager.isInited: {PaymentManager.isInited}");
        instance = this;
        Owner.Survives = true;
        if (PaymentManager.isInited) loadPayLoadResult();
        else PaymentManager.onResult = loadPayLoadResult;
    }

    void loadPayLoadResult() => InitVantoroManager(new EmptyGameDataInf());

    [GameStart]
    internal static void Reset()
    {
        mEvents = null;
        mLanguageInf = new();
        _dialogCount = 0;
        OnSDKDialogShowEvent = null;
        OnSDKDialogShowEvent2 = null;
    }
}
