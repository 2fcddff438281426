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
        // A remote can't type a code.
        objRewardKey.Active = !GameHelper.IsIptv && (!SDKManager.IsIos || DataController.instance!.IsShowCodeBtn());
        objRewardCenter.Active = false;
    }

    public void OnClickToyReward() => Panels.ClickAnd(Sdk.IsHaveInternet ? ToyRewardUI.Show : () => Panels.Tip("请保持网络畅通！"));

    public void OnClickRewardKey() => Panels.ClickAnd(InputUI.Show);

    public void OnClickAchievement() => Panels.ClickAnd(AchievementUI.Show);

    public void OnClickRewardCenter() =>
        Panels.ClickAnd(PaymentManager.instance.paymentSdk.isHaveInternet ? () => Sdk.openOldRank("", "reward") : Panels.TipOffline);

    public void OnClickPuzzle() => Panels.ClickAnd(PuzzleUI.Show);

    public void OnClickEmail() => Panels.ClickAnd(() => Sdk.showMailDialogT("normal"));

    public void OnClose() => Panels.ClickAndClose(UIPanelNames.TREASURECHESTUI);
}
