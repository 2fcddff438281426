using Scamper.Game.Activities;
using Scamper.Game.App;
using Scamper.Game.Platform;

namespace Scamper.Game.UIKit;

/// <summary>Asks the player to agree to the privacy terms. It can be left only by agreeing or by ending the game.</summary>
public sealed class UserPrivacyUI : IptvPanel
{
    /// <summary>The stored flag that says that the player has agreed.</summary>
    public const string AgreedKey = "isAgreePrivacy";

    const int Priority = 1000;

    public static UserPrivacyUI? instance;

    public static void Show() => UIManager.instance?.ShowPanel(UIPanelNames.UserPrivacyPanel, Priority);

    public void OnclickAgreement()
    {
        PlayerUtils.Save(AgreedKey, 1);
        UIManager.instance?.HidePanel(UIPanelNames.UserPrivacyPanel, false);
        if (LoginManager.instance is { Is_ShowPoundEggUI: true }) PoundEggUI.Show();
        CUUserPanel.ShowToCustomers();
    }

    public void OnclickExit()
    {
        if (Device.Platform == DevicePlatform.IPhone) GameHelper.BridgeIOSSDK_ExitApp?.Invoke();
        else SDKManager.Instance.sdkInstance.ExitGame();
    }

    public void OnlickUserPrivacy() => UserJumpAPI.jumpUserprivacyPage();

    public void OnclickUserServer() => UserJumpAPI.jumpUserServerPage();

    protected override void OnCreated() => instance = this;
}
