namespace Scamper.Game.Platform;

/// <summary>The hooks that a store's own SDK can override. In this build only the rank panel, the score upload and the exit do something.</summary>
public class SDKInstance
{
    public virtual void pay(int cash, int number, string props, int source) { }

    public virtual void buy(string name, int number, string coinType, int coin) { }

    public virtual void Login() { }

    public virtual void SwitchAccount() { }

    /// <summary>Returns whether the store's SDK shows a rank page of its own.</summary>
    public virtual bool ShowRank(string defaultPanelName)
    {
        VantoroManager.UI?.ShowPanel(defaultPanelName, 0);
        return false;
    }

    public virtual void SubmitScore(int score) => VantoroManager.instance.vantoroSDK.addRankData(score);

    public virtual void ExitGame() => PaymentManager.instance.paymentSdk.exitGame();

    public virtual bool ShowInitBanner(bool show) => false;

    public virtual bool ShowAD() => false;

    public virtual void OnGamePause() { }

    public virtual bool ShowBannerAd(bool isShow) => false;

    public virtual bool ShowInterstitialAd(bool isShow) => false;

    public virtual void ShowVideo(Action<bool> callback) { }
}
