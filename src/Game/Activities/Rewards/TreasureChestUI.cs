using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Activities;

/// <summary>The reward hub behind the menu's chest: prize board, redeem codes, achievements, toy cards and mail.</summary>
public sealed class TreasureChestUI : IptvPanel
{
    public static TreasureChestUI? instance;

    public Label textPlayerNumber = null!;
    public SceneObject objRewardKey = null!, objRewardCenter = null!;

    static VantoroSDK Sdk => VantoroManager.instance.vantoroSDK;

    public static void Show() => Panels.Open<TreasureChestUI>(UIPanelNames.TREASURECHESTUI)?.CheckIosHandle();

    protected override void OnCreated()
    {
        instance = this;
        Sdk.GetNeverReadMailNum();
    }

    public void CheckIosHandle()
    {
        textPlayerNumber.Text = "玩家编号:" + Sdk.getUid();
        objRewardKey.Active = !DataController.IsIos || DataController.instance!.IsShowCodeBtn();
        objRewardCenter.Active = false;
    }

    public void OnClickToyReward() => Click(Sdk.IsHaveInternet ? ToyRewardUI.Show : () => Panels.Tip("请保持网络畅通！"));

    public void OnClickRewardKey() => Click(InputUI.Show);

    public void OnClickAchievement() => Click(AchievementUI.Show);

    public void OnClickRewardCenter() =>
        Click(PaymentManager.instance.paymentSdk.isHaveInternet ? () => Sdk.openOldRank("", "reward") : () => Panels.Tip("无网络连接！"));

    public void OnClickPuzzle() => Click(PuzzleUI.Show);

    public void OnClickEmail() => Click(() => Sdk.showMailDialogT("normal"));

    public void OnClose() => Click(() => Panels.Close(UIPanelNames.TREASURECHESTUI));

    static void Click(Action action)
    {
        GameHelper.PlayClick();
        action();
    }
}
