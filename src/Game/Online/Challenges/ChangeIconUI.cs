using Scamper.Game.UIKit;

namespace Scamper.Game.Online;

/// <summary>Lets the player choose his portrait.</summary>
public sealed class ChangeIconUI : IptvPanel
{
    public static ChangeIconUI? instance;

    /// <summary>The tiles, in the order of the portraits.</summary>
    public List<SceneObject> m_IconItems = [];

    public SceneObject transSelectMark = null!;

    int cur_SelectIndex;

    public static void Show() => Panels.Open<ChangeIconUI>(UIPanelNames.CHANGEICONUI)?.Select(Portraits.NumberOf(ChallengeManager.instance!.m_PlayerIcon) - 1);

    protected override void OnCreated() => instance = this;

    public void OnClickIconItem(int index)
    {
        GameHelper.PlayClick();
        Select(index);
    }

    void Select(int index)
    {
        cur_SelectIndex = index;
        transSelectMark.SetParent(m_IconItems[index], keepWorldPose: false);
    }

    public void OnClickConfirmBtn()
    {
        ChallengeManager.instance!.m_PlayerIcon = Portraits.Of(cur_SelectIndex + 1);
        JoinChallengeUI.instance?.RefreshIcon();
        OnClose();
    }

    public void OnClose() => Panels.ClickAndClose(UIPanelNames.CHANGEICONUI);
}
