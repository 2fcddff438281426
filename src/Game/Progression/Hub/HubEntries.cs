using Scamper.Game.Activities;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>The buttons along the sides of the hub.</summary>
public sealed class HubEntries : Component
{
    /// <summary>The entry of the lucky wheel, which only iOS has here.</summary>
    public SceneObject objLotteryBtn = null!;

    protected override void OnEnabled() => objLotteryBtn.Active = SDKManager.IsIos;

    public void OnClickAwardBtn()
    {
        Panels.Click(RoleUI.Page, "奖品按钮");
        PuzzleUI.Show();
    }

    public void OnClickRedPacketBtn()
    {
        Panels.Click(RoleUI.Page, "红包按钮");
        RedPacketUI.Show();
    }

    public void OnClickPlantingTreeBtn()
    {
        Panels.Record(RoleUI.Page, "植树节活动按钮");
        PlantingTreePanel.Show();
    }

    public void OnClickLotteryBtn() => Panels.ClickAnd(LotteryUI.Show);

    public void OnClickPetBtn()
    {
        Panels.Click(RoleUI.Page, "宠物按钮");
        PetUI.Show(0);
    }

    public void OnClickShoesBtn()
    {
        Panels.Click(RoleUI.Page, "跑鞋按钮");
        if (RoleManager.instance!.Current is { } role) ShoesUI.Show(role.shoesID - ShoesManager.FirstPair);
    }
}
