using Scamper.Game.Ads;
using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.Online;

/// <summary>The entry panel of the challenges: two arenas and two single PKs.</summary>
public sealed class ChallengeUI : IptvPanel
{
    public static ChallengeUI? instance;

    public Label textName = null!;
    public Image imgIcon = null!;

    static ChallengeManager Challenge => ChallengeManager.instance!;

    public static void Show()
    {
        BannerUIShow.instance.ShowForMenus();
        Panels.Open<ChallengeUI>(UIPanelNames.CHALLENGEUI)?.Refresh();
    }

    public static void Hide()
    {
        Panels.Hide(UIPanelNames.CHALLENGEUI);
        BannerUIShow.instance.HideBanner();
    }

    protected override void OnCreated() => instance = this;

    public void Refresh()
    {
        textName.Text = Challenge.m_PlayerNickName;
        ImageUtil.SetSprite(imgIcon, Challenge.m_PlayerIcon);
        foreach (var entry in Owner.GetAllBelow<ChallengeUIItem>()) entry.Refresh();
    }

    public void OnClickChallengeItem(int type)
    {
        Panels.Click("挑战界面", "挑战入口按钮", $"{type}");
        var wanted = (ChallengeType)type;
        if (!ChallengeManager.Sdk.IsHaveInternet) Panels.TipOffline();
        else if (wanted == ChallengeType.黄金VIP场 && !VipManager.instance.IsVip())
        {
            Panels.Tip("请您获得特权！");
            VipPurchaseUI.Show("翻牌界面", null);
        }
        else if (Challenge.arenas.Find(wanted) is { } arena) Challenge.arenas.Enter(arena);
        else if (Challenge.duels.Find(wanted) is { } entry && entry.Pay())
        {
            Challenge.m_ChallengeType = wanted;
            Hide();
            MainUI.LeaveForHub();
        }
    }

    public void OnClickRankBtn() => Panels.ClickAnd(ChallengeManager.Sdk.OpenScoreRank);

    public void OnClose() => Panels.ClickAnd(Hide);
}
