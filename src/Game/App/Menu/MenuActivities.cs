using Scamper.Game.Activities;
using Scamper.Game.UIKit;

namespace Scamper.Game.App;

/// <summary>The main menu's ways into the activities.</summary>
public sealed class MenuActivities : Component
{
    /// <summary>The menu keeps these three hidden: the hub leads to the tree and the packets, and an edition shows an entry of its own for the party.</summary>
    public SceneObject objPlantingTreeBtn = null!, objRedPackageBtn = null!, objWinterPartyBtn = null!;

    protected override void OnEnabled() => objPlantingTreeBtn.Active = objRedPackageBtn.Active = objWinterPartyBtn.Active = false;

    public void OnClickWinterPartyBtn()
    {
        if (!MainUI.instance!.CheckAgreement()) return;
        Panels.Click(MainUI.Page, "冬季派对按钮");
        Log.d("onclick show winterPanel ");
        WinterPartyUI.Show();
        Log.d("show winterPanel ");
    }

    public void OnClickRedPacketBtn()
    {
        Panels.Click(MainUI.Page, "红包按钮");
        RedPacketUI.Show();
    }

    public void OnClickPlantingTreeBtn()
    {
        Panels.Record("选人界面", "植树节活动按钮");
        PlantingTreePanel.Show();
    }

    public void OnClickEggBtn() => Panels.ClickAnd(PoundEggUI.Show);

    public void OnClickLotteryBtn() => Panels.ClickAnd(LotteryUI.Show);
}
