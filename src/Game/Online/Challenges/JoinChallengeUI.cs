using Scamper.Game.UIKit;

namespace Scamper.Game.Online;

/// <summary>The sign-up: a nickname and a portrait. The server answers later, so the first press has the name checked and the second goes on.</summary>
public sealed class JoinChallengeUI : IptvPanel
{
    public const int LongestName = 10;

    public static JoinChallengeUI? instance;

    public InputField textNickName = null!;
    public Image imgIcon = null!;

    /// <summary>Shown once the name has been accepted, and until then.</summary>
    public SceneObject objAccepted = null!, objUnchecked = null!;

    static ChallengeManager Challenge => ChallengeManager.instance!;

    public static void Show() => Panels.Open<JoinChallengeUI>(UIPanelNames.JOINCHALLENGEUI)?.Refresh();

    protected override void OnCreated() => instance = this;

    protected override void OnUpdate()
    {
        objAccepted.Active = Challenge._isJoinChallenge;
        objUnchecked.Active = !Challenge._isJoinChallenge;
    }

    public void Refresh()
    {
        textNickName.Text = Challenge.m_PlayerNickName;
        RefreshIcon();
    }

    public void RefreshIcon() => ImageUtil.SetSprite(imgIcon, Challenge.m_PlayerIcon);

    public void OnClickConfirmBtn()
    {
        GameHelper.PlayClick();
        var name = textNickName.Text;
        if (string.IsNullOrWhiteSpace(name)) Panels.Tip("请输入用户名");
        else if (name.EnumerateRunes().Count() > LongestName) Panels.Tip("昵称不能超过十个字");
        else
        {
            Challenge.m_PlayerNickName = name;
            // Until the name is accepted it stays in the field, where the player can mend it.
            if (Challenge._isJoinChallenge) JoinIn();
        }
    }

    public void JoinIn()
    {
        // An answer that never comes must not leave the wait panel beneath all that follows.
        Panels.Hide(UIPanelNames.LOADWAITUI);
        Panels.Hide(UIPanelNames.JOINCHALLENGEUI);
        ChallengeUI.Show();
    }

    public void OnClickChangeIcon() => Panels.ClickAnd(ChangeIconUI.Show);

    public void OnClose() => Panels.ClickAndHide(UIPanelNames.JOINCHALLENGEUI);
}
