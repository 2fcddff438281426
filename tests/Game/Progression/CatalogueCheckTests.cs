using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.Store;
using Scamper.Game.UIKit;
using Scamper.Studio;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>Broken tables: the content check names them, and the game's screens can still be left.</summary>
public sealed class CatalogueCheckTests : ProgressionGame
{
    static readonly Dictionary<string, Action> Breaks = new()
    {
        ["RoleAttrConfig: row 104: the ids"] = () => ChangeTable<RoleAttr>("RoleAttrConfig", rows => rows.RemoveAt(3)),
        ["RoleAttrConfig: row 101: the price row 201 must be in either"] = () => Price(201, row => row.priceInDiamond = 5),
        ["RoleAttrConfig: row 100: the price row 225 must be in diamonds"] = () => Price(225, row => row.priceInDiamond = 0),
        ["ShoesConfig: row 1500: the price row 400 must not cost money"] = () => Price(400, row => row.priceInMoney = 2),
        ["ShoesConfig: row 1502: its bonus rule"] = () => ChangeTable<ShoesAttr>("ShoesConfig", rows => rows[2].additionId = 99),
        ["PetAttrConfig: row 31: hatchTime"] = () => ChangeTable<PetAttr>("PetAttrConfig", rows => rows[0].hatchTime = 90),
        ["PetAttrConfig: row 37: its goal"] = () => ChangeTable<PetAttr>("PetAttrConfig", rows => rows[6].achievementType = 0),
        ["AchievementConfig: row 0: its type needs isTotal"] = () => ChangeTable<AchievementAttr>("AchievementConfig", rows => rows[0].isTotal = 0),
        ["cardCfg: the rates"] = () => ChangeTable<CardItem>("cardCfg", rows => rows[0].rate++),
        ["cardCfg: 8 cards"] = () => ChangeTable<CardItem>("cardCfg", rows => (rows[0].itemId, rows[0].count) = (1, 50)),
        ["FragmentExchangeConfig: row 2: the price row"] = () => ChangeTable<FragmentExchangeData>("FragmentExchangeConfig", rows => rows[2].exchangePrice++),
    };

    [Fact]
    public void TheCheckNamesTheTableAndTheRow()
    {
        Boot();
        new CatalogueCheck().CheckTables();
        Assert.Empty(Game.Errors);
        foreach (var (complaint, breakRule) in Breaks)
        {
            breakRule();
            new CatalogueCheck().CheckTables();
            Assert.Contains(Game.Errors, error => error.StartsWith("data/" + complaint));
        }
    }

    [Fact]
    public void WithEmptyTablesEveryScreenOpensAndCloses()
    {
        Boot();
        Empty<RoleAttr>("RoleAttrConfig");
        Empty<PetAttr>("PetAttrConfig");
        Empty<ShoesAttr>("ShoesConfig");
        Empty<AchievementAttr>("AchievementConfig");
        Empty<GiftAttr>("GiftConfig");
        Restart(loadsGame: true);
        Assert.Contains(Game.Errors, error => error.Contains("PetAttrConfig"));
        Round.ToMenu().ToHub().Press(nameof(RoleCarousel.OnClickNextRole)).Press(nameof(RoleUI.OnClickStartEndlessGame));
        foreach (var show in (Action[])[() => PetUI.Show(0), () => ShoesUI.Show(0), PetFoodShopUI.Show, AchievementUI.Show, AchievementRewardUI.Show])
        {
            show();
            Round.CloseAllAbove(UIPanelNames.ROLEUI);
        }
        Round.CloseAllAbove(UIPanelNames.MAINUI);
        Assert.DoesNotContain(Game.Errors, error => error.Contains("Exception"));

        static void Empty<TRow>(string table) => ChangeTable<TRow>(table, rows => rows.Clear());
    }

    static void Price(int id, Action<PayConfigItem> change) => ChangeTable<PayConfigItem>("pay_config", rows => change(rows.Find(row => row.id == id)!));
}
