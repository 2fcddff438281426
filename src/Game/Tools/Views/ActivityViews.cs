using Scamper.Game.Activities;
using Scamper.Game.App;
using Scamper.Game.UIKit;

namespace Scamper.Game.Tools;

sealed class ActivityViews : IPanelViews
{
    public IEnumerable<PanelView> Views =>
    [
        new("PlantingTreePanel", () => ShowTree(0, TreeStage.Planting)) { Rest = 2 },
        new("PlantingTreePanel-watering", () => ShowTree(1, TreeStage.LevelOne).OnClickWatering()) { Rest = 0.7f },
        new("PlantingTreePanel-waiting", () =>
        {
            ShowTree(2, TreeStage.LevelTwo).visits.coolDown.CountVisit();
            PlantingTreePanel.instance!.InitCanVisit();
        }),
        new("PlantingTreePanel-ripe", () => ShowTree(3, TreeStage.Ripe)),
        new("PlantingTreePanel-harvest", ShowFullestHarvest) { Rest = 2.6f, Stage = ViewStage.Menu, IsInAction = true },
        new("PlantingLoadingPanel", () => PlantingLoadingPanel.Show(false)) { Rest = 1.2f },
        new("PlantingLoadingPanel-home", () => PlantingLoadingPanel.Show(true)) { Rest = 1.2f },
        new("VisitOtherPlayerHomePanel", VisitOtherPlayerHomePanel.Show),
        new("WateringShopUI", WateringShopUI.Show),
        new("WateringShopUI-videos", WateringShopUI.Show) { Phone = "adverts" },
        new("PlantingBuyUI", () =>
        {
            ShowTree(1, TreeStage.LevelOne);
            PlantingBuyUI.Show((int)ItemID.Water);
        }),

        new("WinterPartyUI", WinterPartyUI.Show) { Phone = "winter" },
        new("WinterPartyUI-off-season", WinterPartyUI.Show),

        new("RedPacketUI", RedPacketUI.Show) { Rest = 2.4f },
        new("RedPacketUI-paid", () => PayForPacket(0)),
        new("RedPacketUI-result", () => PayForPacket(0).OnOpen()) { Rest = 1.2f },
        new("RedPacketUI-role", () => PayForPacket(2).OnOpen()) { Rest = 1.2f },
        new("RedPacketUI-shoes", () => PayForPacket(4).OnOpen()) { Rest = 1.2f },

        new("PoundEggUI", PoundEggUI.Show) { Phone = "adverts" },
        new("PoundEggUI-burst", () => Open<PoundEggUI>(PoundEggUI.Show).OnClickEggRight()),
        new("PoundEggUI-odds", () => Open<PoundEggUI>(PoundEggUI.Show).OnClickProbabilityDescriptionButton()),

        new("LotteryUI", LotteryUI.Show),
        new("LotteryUI-stopped", () => Open<LotteryUI>(LotteryUI.Show).SpinTo(6)) { Rest = 8 },
        new("LotteryUI-odds", () => Open<LotteryUI>(LotteryUI.Show).OnClickShowProbabilityPanel()),
        new("LotteryUI_IOS", LotteryUI.Show) { Phone = "ios" },
        new("LotteryUI_IOS-odds", () => Open<LotteryUI_IOS>(LotteryUI.Show).OnClickShowProbabilityPanel()) { Phone = "ios" },
        new("IosBuyLotteryTicketUI", IosBuyLotteryTicketUI.Show) { Phone = "ios" },
    ];

    static T Open<T>(Action show) where T : Component
    {
        show();
        return UIManager.instance!.GetTopPanel()!.Get<T>()!;
    }

    static PlantingTreePanel ShowTree(int level, TreeStage stage)
    {
        CommonDefine.PlantingTreeLevel = level;
        CommonDefine.PlantingTreeEnergyPot = 100 * level;
        CommonDefine.TreeAnimationStage = (int)stage;
        PlantingTreePanel.Show();
        WateringShopUI.instance!.OnClose();
        return PlantingTreePanel.instance!;
    }

    /// <summary>Every kind of reward is drawn, and they fall as fast as taps can make them.</summary>
    static void ShowFullestHarvest()
    {
        foreach (var row in PlantingTreeRewardItemManager.instance!.GetPlantingTreeRewardItemList())
            row.RateInLevel = $"0_0,0_0,100_{PlantingTreeRewardItemManager.GetCountByLevel(row, 2)}";
        var panel = ShowTree(3, TreeStage.Ripe);
        panel.harvest.swingDelayTime = panel.harvest.clickDelay;
        panel.SwingTreeAnimation();
    }

    /// <summary>Pays for the right packet of a normal level, without waiting for the throw.</summary>
    static RedPacketUI PayForPacket(int level)
    {
        ItemManager.instance!.AddItem(ItemID.RedCard, 3);
        var panel = Open<RedPacketUI>(RedPacketUI.Show);
        while (panel.levels.myItem is { } shown && (shown.isGuide != 0 || shown.lv < level)) panel.levels.Advance();
        panel.thrower.StopAllRoutines();
        panel.OnButtonRight();
        return panel;
    }
}
