using Scamper.Game.Activities;
using Scamper.Game.Ads;
using Scamper.Game.Bridge;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>Covers the start of the app: loads the game scene, shows how far its assets are, and hands over to the main menu.</summary>
public sealed class LoadingUI : Component
{
    public static LoadingUI? instance;

    public Slider m_Slider = null!;
    public Image imgBG = null!;

    /// <summary>The backdrops of the three editions, of two of them on a tablet, and of a wide screen. Where one is missing the template's stays.</summary>
    public Picture? m_LoadingBgBiaozhun, m_LoadingBg2018, m_LoadingBgJisu, m_LoadingBgBZPad, m_LoadingBgJisuPad, m_IosLoading, m_IosLoadingSpring;

    /// <summary>The badges of the three editions.</summary>
    public SceneObject VersionCode = null!, VersionCode2018 = null!, VersionCodejisu = null!;

    /// <summary>The load of the game scene.</summary>
    public SceneLoad? async { get; private set; }

    static GameType Edition => DataController.instance?.getCurType() ?? GameType.标准版;

    protected override void OnCreated()
    {
        Log.d("LoadingUI");
        instance = this;
        this.CallLater(nameof(SetVersionCode), 0.1f);
    }

    protected override void OnEnabled() => imgBG.Picture = BackgroundFor(Canvas.ScreenSize) ?? imgBG.Picture;

    protected override void OnDisabled() => Application.IsLoading = false;

    protected override void OnStarted()
    {
        SetProgressValue(0.01f);
        if (DataController.instance is not { showsLoadingScreen: true }) return;
        async = Scenes.LoadBeside("Game");
        Application.IsLoading = true;
    }

    public void SetVersionCode()
    {
        VersionCode.Active = Edition == GameType.标准版;
        VersionCode2018.Active = Edition == GameType._2018;
        VersionCodejisu.Active = Edition == GameType.极速版;
    }

    public Picture? BackgroundFor(Vector2 screen)
    {
        var isIos = SDKManager.IsIos;
        if (ScreenShape.IsTablet(isIos ? screen.Y / screen.X : screen.X / screen.Y))
        {
            if (!isIos) return DataController.instance!.isOpenNewYearParty ? m_IosLoadingSpring : m_IosLoading;
            Log.d("Pad Loading");
            return Edition switch { GameType.标准版 => m_LoadingBgBZPad, GameType.极速版 => m_LoadingBgJisuPad, _ => null };
        }
        if (isIos) Log.d("  9：16 Loading");
        return Edition switch { GameType.标准版 => m_LoadingBgBiaozhun, GameType._2018 => m_LoadingBg2018, _ => m_LoadingBgJisu };
    }

    /// <summary>From 0 to 1.</summary>
    public void SetProgressValue(float value) => m_Slider.Value = value;

    /// <summary>Calls back when the sprite cache is full.</summary>
    public void StartLoadImages(CallBack_Void? callBack) => this.StartRoutine(LoadImages(callBack));

    IEnumerator<Wait> LoadImages(CallBack_Void? callBack)
    {
        yield return Wait.For(this.StartRoutine(ImageUtil.LoadAllAync()));
        callBack?.Invoke();
    }

    public void OnLoadComplete()
    {
        Log.d("进入LoadingComPlete！");
        Panels.Close(UIPanelNames.LOADINGUI);
        DataController.instance!.m_MainCamera = Camera.Main;
        DataController.instance.ShowMainCamera(false);
        RunState.Leave();
        MainUI.Show(true);
        if (PlayerUtils.GetInt(UserPrivacyUI.AgreedKey, 0) == 1) CUUserPanel.ShowToCustomers();
        else PlayerUtils.Save(UserPrivacyUI.AgreedKey, 1);
        DemoSceneManager.Instance.CameraMoveFar();
        if (SDKManager.IsIos) PanelBannerPush.ShowDue(PoundEggUI.Show);
    }
}
