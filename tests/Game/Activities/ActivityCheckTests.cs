using Scamper.Game.Activities;
using Scamper.Game.Platform;
using Scamper.Game.Store;
using Scamper.Studio;

namespace Scamper.Tests;

public sealed class ActivityCheckTests : ProgressionGame
{
    static readonly Dictionary<string, Action> Breaks = new()
    {
        ["row 1: RateInLevel"] = () => ChangeTable<PlantingTreeRewardItem>("PlantingTreeConfig", rows => rows[1].RateInLevel = "10_1,20"),
        ["a tree can pay back"] = () => ChangeTable<PlantingTreeRewardItem>("PlantingTreeConfig", rows => rows[1].RateInLevel = "9_2,9_2,9_2"),
        ["a harvest must"] = () => ChangeTable<PlantingTreeRewardItem>("PlantingTreeConfig", rows => rows[0].RateInLevel = "0_0,0_0,90_14"),
        ["row 3: its reward is no item"] = () => ChangeTable<PlantingTreeRewardItem>("PlantingTreeConfig", rows => rows[3].itemID = 999),
        ["row 326: the pack must"] = () => ChangeTable<GiftAttr>("GiftConfig", rows => rows.Find(row => row.itemID == 326)!.unlockPayID = 115),
        ["price row 111 must be in diamonds"] = () => ChangeTable<PayConfigItem>("pay_config", rows => rows.Find(row => row.id == 111)!.priceInLess = 0),
        ["a pool needs"] = () => ChangeTable<RedPacketItem>("RedPacketConfig", rows => rows[6].randomLeft = "1_5,2_5"),
        ["an unknown reward"] = () => ChangeTable<RedPacketItem>("RedPacketConfig", rows => rows[2].randomRight += ",99_5"),
        ["row 2: the levels must rise"] = () => ChangeTable<RedPacketItem>("RedPacketConfig", rows => rows.RemoveAt(3)),
        ["row 1: its id occurs twice, or"] = () => ChangeTable<RedPacketRewardItem>("RedPacketRewardConfig", rows => rows[0].reward = "999_1"),
        ["a clip for each stage"] = () => Change("PlantingTreePanel", "PlantingTreePanel.treeAnimationNames", "Plant Sprout"),
        ["no clip \"Wilt\""] = () => Change("VisitOtherPlayerHomePanel", "VisitOtherPlayerHomePanel.treeAnimName", "Sprout Wilt LevelTwo Ripe"),
        ["shorter than an hour"] = () => Change("PlantingTreePanel", "VisitCoolDown.coolDownTime", "300 3600"),
    };

    [Fact]
    public void TheCheckNamesWhatWouldFailSilently()
    {
        Boot();
        new ActivityCheck().Run();
        Assert.Empty(Game.Errors);
        foreach (var (complaint, breakRule) in Breaks)
        {
            Assert.DoesNotContain(Game.Errors, error => error.Contains(complaint));
            breakRule();
            new ActivityCheck().Run();
            Assert.Contains(Game.Errors, error => error.Contains(complaint));
        }
    }

    static void Change(string panel, string field, string value) => TemplateOverrides.Set("UI/currentUI/" + panel, field, value);
}
