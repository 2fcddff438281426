using Scamper.Game.App;
using Scamper.Game.Platform;

namespace Scamper.Game.UIKit;

/// <summary>The settings: music, help, service, and the legal pages of the phone.</summary>
public sealed class SettingUI : IptvPanel
{
    public static SettingUI? instance;

    public Label RecordNumber = null!, MusicBtnText = null!;

    public static void Show()
    {
        if (Panels.Open<SettingUI>(UIPanelNames.SETTINGUI) is not { } panel) return;
        panel.SetRecordNumber();
        panel.LabelMusic();
    }

    public void SetRecordNumber() => RecordNumber.Text = LCommonAPI.GetGameLicense();

    public void Music()
    {
        if (MainUI.instance is { } menu) menu.OnClickMusicBtn();
        else MusicManager.self?.Toogle();
        LabelMusic();
    }

    public void OnClickHelpBtn() => Panels.ClickAnd(HelpUI.Show);

    public void OnClickAboutBtn() => Panels.ClickAnd(AboutUI.Show);

    public void OnClickServiceBtn() => Panels.ClickAnd(ServiceUI.Show);

    public void Privacy() => UserJumpAPI.jumpUserprivacyPage();

    public void UserAgreement() => UserJumpAPI.jumpUserServerPage();

    public void PersonalInfo() => LCommonAPI.ShowPersionInfo("");

    public void SDKList() => LCommonAPI.ShowSDKInfo();

    public void OnClickLogOut() => LCommonAPI.AccountCancellation(static accepted => EngineLog.Info(accepted ? "注销申请成功, 退出游戏" : "取消注销"));

    public void Onclose() => Panels.Hide(UIPanelNames.SETTINGUI);

    public void OnClose() => Onclose();

    protected override void OnCreated() => instance = this;

    /// <summary>The label names what the button will do.</summary>
    void LabelMusic() => MusicBtnText.Text = MusicManager.self?.isMusic == true ? "音乐：关" : "音乐：开";
}
