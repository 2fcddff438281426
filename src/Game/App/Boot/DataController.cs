using Scamper.Game.Ads;
using Scamper.Game.Bridge;
using Scamper.Game.Football;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>The app controller: starts the managers of the meta-game in their order, and leads a run back to the menus.</summary>
public sealed partial class DataController : Component
{
    public static DataController? instance;

    /// <summary>The result of the last login to the channel.</summary>
    public static bool s_Is_LoginSuccess;

    /// <summary>The next result screen asks for a rating.</summary>
    public static bool Is_ShowCommentView;

    /// <summary>Off, the managers start but neither the loading screen nor the game scene follows. Views of single panels need no more.</summary>
    public bool showsLoadingScreen = true;

    public SceneObject? objIOSPaymentLoading;

    /// <summary>The camera of the game scene. It is on only during a run.</summary>
    public Camera? m_MainCamera;

    public bool isOpenWinterParty, isOpenNewYearParty, isSubscribeIosBaoyue;

    protected override void OnCreated()
    {
        instance = this;
        JudgeIsOpenPartyTypeByDate();
    }

    protected override void OnStarted()
    {
        Pointer.SeveralFingers = false;
        // The catalogues come before the login bookkeeping and the bridge, which read them, and the loading screen comes after all managers.
        Action[] steps =
        [
            ConnectPlatform,
            () => AdditionManager.instance!.Initailize(),
            () => SkillManager.instance!.Initialize(),
            () => VipManager.instance.Initialize(),
            () => FragmentExchangeManager.instance!.LoadConfig(),
            () => RoleManager.instance!.Initialize(),
            () => PetManager.instance!.Initialize(),
            () => ShoesManager.instance!.Initialize(),
            () => OnTrialManager.instance!.Initialize(),
            () => LoginManager.instance!.Initialize(),
            () => FightValueManger.instance!.LoadConfig(),
            () => MobbleGameManager.getInstance().initialize(new MobbleGameInfimpl()),
            () => GiftPushManager.instance!.Initialize(),
            () => GiftManager.instance!.Initialize(),
            () => AchievementManager.instance!.Initialize(),
            () => DataConvert.instance!.DoConvertData(),
            () => WorldCupManager.instance!.Initialize(),
            CatchUpOnServerData,
            ShowLoadingUI,
            FirstStartGame,
            CheckPlayTimes,
            judgeSubscribe,
        ];
        foreach (var step in steps) RunBootStep(step);
    }

    /// <summary>A step that fails is logged, and the others still run.</summary>
    void RunBootStep(Action step)
    {
        try
        {
            step();
        }
        catch (Exception failure)
        {
            EngineLog.Failure(this, failure);
        }
    }

    void ConnectPlatform()
    {
        PaymentManager.instance.RegisterCostCurrencyCallback(new CostCurrencyListener());
        PaymentManager.instance.SetPaymentListener(new OnStartPayListenerImp());
        PayConfigManager.Initialize();
        VantoroManager.instance.RegisterUIInf(new SdkScreens());
        VantoroSDK.OnChannelLoginListener += OnLogin;
        VantoroSDK.OnGotPackageListData += OnGetServerData;
        GameHelperManager.instance!.SetUIInterface(new GameHelpImp());
        IosHostLink.Install();
    }

    /// <summary>The server's list can come between the creation of the boot scene and its start.</summary>
    void CatchUpOnServerData()
    {
        if (VantoroManager.instance.vantoroSDK.isSDKInitialized) OnGetServerData();
    }

    public void ShowLoadingUI()
    {
        if (showsLoadingScreen) Panels.Show(UIPanelNames.LOADINGUI);
    }

    public void FirstStartGame() => Owner.Get<FirstStartGifts>()!.Grant();

    /// <summary>Counts the starts on iOS; the third one checks the notifications and asks for a rating.</summary>
    public void CheckPlayTimes()
    {
        if (!SDKManager.IsIos) return;
        var earlier = PlayerUtils.GetInt("PLAY_GAMES", 0);
        if (earlier == 2)
        {
            GameHelper.BridgeIOSSDK_CheckNotificationStatus?.Invoke();
            Is_ShowCommentView = true;
        }
        PlayerUtils.Save("PLAY_GAMES", earlier + 1);
    }

    public void judgeSubscribe()
    {
        if (!SDKManager.IsIos) return;
        IosSubscription.ForgetEarlierPurchase();
        GameHelper.BridgeIOSSDK_CheckSubscriptionsValidate?.Invoke("com.vntr.brannocdashHD.goods7", isValid =>
        {
            Log.d("isSubscribeIosBaoyue=" + isValid);
            isSubscribeIosBaoyue = isValid;
        });
    }

    public void JudgeIsOpenPartyTypeByDate() => (isOpenWinterParty, isOpenNewYearParty) = Owner.Get<PartyWindows>()!.Open(Clock.Now);

    void OnLogin(bool isSuccess)
    {
        s_Is_LoginSuccess = isSuccess;
        if (isSuccess) MainUI.instance?.CheckLoginBtn();
    }

    void OnGetServerData()
    {
        StoreServerSwitches();
        AndroidFreeVideoManager.Initialize();
        MonthGiftMgr.instance!.Initialize();
        PromotionManager.instance?.Initialize();
    }

    /// <summary>A message of the SDK layer: "1" while an interstitial plays its own sound.</summary>
    public void setOnSoundInterstitialC(string str)
    {
        Log.d("插屏静音=" + str);
        if (str == "1") MusicManager.self!.PauseBackMusic();
        else MusicManager.self!.ContinueBackMusic();
    }

    public void IsShowIOSPaymentLoading(bool isShow) => objIOSPaymentLoading?.Active = isShow;

    public void ShowMainCamera(bool isShow) => m_MainCamera?.Owner.Active = isShow;

    /// <summary>Takes the run down. The caller opens the next screen.</summary>
    public void BackTOUI()
    {
        Death.Forget();
        var run = MobbleUIManager.Run;
        run.OnMenu();
        PropManager.instance!.StopAll();
        run.EndBoss();
        MusicManager.self!.PlayHouseMusic();
        RunState.Leave();
        OnTrialManager.instance!.OnTrialEnd(OnTrialType.人物);
        GuideUI.instance?.HidePage();
        Panels.Close(UIPanelNames.GAMEUI);
    }

    /// <summary>Takes the run down and opens the main menu.</summary>
    public void LeaveRunForMenu()
    {
        BackTOUI();
        ShowMainCamera(false);
        MobbleGameManager.getInstance().mInf!.ShowMainUI();
    }

    /// <summary>Takes the run down and opens the hub on a role, or on the current one.</summary>
    public void LeaveRunForHub(int roleId = -1)
    {
        BackTOUI();
        ShowMainCamera(false);
        RoleUI.Show(roleId);
    }

    [GameStart]
    internal static void Reset() => s_Is_LoginSuccess = Is_ShowCommentView = false;
}
