using Scamper.Game.Activities;
using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Progression;
using Scamper.Game.Runner;
using Scamper.Studio.Playing;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

/// <summary>Bonuses, skills and power-ups, as they act in a run.</summary>
public sealed class BonusTests : ProgressionGame
{
    static AdditionManager Bonuses => AdditionManager.instance!;
    static PropManager Props => PropManager.instance!;

    [Fact]
    public void TheTotalsAddLevelRolePetShoesAndVipAndSurviveAMissingRule()
    {
        BootToHub();
        ChangeTable<AdditionAttr>("AdditionConfig", rules =>
        {
            rules[Roles.Find(100)!.additionId] = new() { type = 2, additionValue = 0.2f };
            rules[Pets.Find(31)!.additionId] = new() { type = 3, isAddByLevel = 1, additionStart = 0.05f, additionAddByLevel = 0.01f };
            rules[ShoesManager.instance!.Find(1500)!.additionId] = new() { type = 2, additionValue = 0.1f };
        });
        Round.Start();
        Own(100, 4);
        Own((int)ItemID.VIP);
        Own(1501);
        PlayerControl.self!.AddCoin(200 - PlayerControl.self.PlayCoin);
        Assert.Equal((330, 130), (Bonuses.CoinTotalCalculation(), Bonuses.CoinAddCalculation()));

        Own(1500);
        Own(31, 5);
        Pets.cur_PetId = 31;
        Game.Run(1);
        var (coins, score) = (PlayerControl.self.PlayCoin, (int)PlayerControl.self.Score);
        Assert.Equal((coins * 184 / 100, score * 124 / 100), (Bonuses.CoinTotalCalculation(), Bonuses.ScoreTotalCalculation()));

        Roles.Find(100)!.additionId = 999;
        Assert.Equal(coins * 164 / 100, Bonuses.CoinTotalCalculation());
        Assert.Contains("AdditionConfig", Assert.Single(Game.Errors));
    }

    [Fact]
    public void EachTimeBonusOfAPairAddsTheSecondsThatItsTextNames()
    {
        Boot();
        foreach (var pair in ShoesManager.instance!.Rows.Where(pair => pair.m_AdditionAttr!.type is 4 or 6))
        {
            var type = pair.m_AdditionAttr!.type == 4 ? PropType.Magnet : PropType.StartFlyer;
            Roles.cur_RoleId = pair.roleId;
            var without = Props.GetPropTime(type);
            Assert.Equal(pair.unlockAttributeDesc, pair.BonusText);
            Own(pair.itemId, 4);
            Assert.EndsWith($"+{Props.GetPropTime(type) - without:0.##}秒", pair.BonusText);
        }
        Assert.Equal(53, new AdditionAttr { additionValue = 0.53f }.Percent(1));
    }

    [Fact]
    public void TheStartFlightGrowsWithLevelAndVip()
    {
        Boot();
        Assert.Equal((5, 10, 30), (Props.GetPropTime(PropType.StartFlyer), Props.GetPropTime(PropType.Magnet), Props.GetPropTime(PropType.Shield)));
        Own(100, 5);
        Own((int)ItemID.VIP);
        Assert.Equal(11.5f, Props.GetPropTime(PropType.StartFlyer), 3);
        Assert.Equal(21.5f, Props.GetPropTime(PropType.DoubleCoin), 3);
    }

    [Fact]
    public void APowerUpTakesAnItemAndItsTimeStandsStillInAPause()
    {
        Boot();
        Props.InitData();
        Master.gameState = GameState.Running;
        Assert.False(Props.UseMagnet(false, false));
        SetCount(ItemID.Magnet, 1);
        Assert.True(Props.UseMagnet(false, false));
        Game.Run(4);
        Master.gameState = GameState.Pause;
        Game.Run(10);
        Assert.Equal(0.6f, Props.Remaining(PropType.Magnet), 2);
        Master.gameState = GameState.Running;
        Game.Run(6.1f);
        Assert.Equal((false, 0, 1), (Props.m_PropUseState.isMagent, CountOf(ItemID.Magnet), Achievements.m_AchievementData.curUseItemCount));
    }

    [Fact]
    public void AFreeShieldThatRunsOutLeavesNoPowerUpOn()
    {
        Boot();
        Props.InitData();
        Master.gameState = GameState.Running;
        Props.UseShield(isFree: true, showBuy: false);
        var game = MobbleGameManager.getInstance().mInf!;
        Game.Run(Props.MaxHelmetTime - 1);
        Assert.NotEqual(0, game.GetPropTime(PropType.DoubleCoin));
        Game.Run(2);
        Assert.Equal(0, game.GetPropTime(PropType.DoubleCoin));
    }

    [Theory]
    [InlineData("default", 30)]
    [InlineData("tv", 40)]
    public void OnlyTheTvEditionHasNoLimitOfUses(string phone, int uses)
    {
        Boot(phone);
        Props.InitData();
        SetCount(ItemID.Shield, 40);
        Props.UseShield(true, false);
        Assert.Equal(uses, Enumerable.Range(0, 40).Count(_ => Props.UseShield(false, false)));
        Assert.Equal(40 - uses, CountOf(ItemID.Shield));
        Assert.Equal(uses == 30, Tips.Contains("此道具每局限制使用30次"));
    }

    [Theory]
    [InlineData(true, 20)]
    [InlineData(false, 10)]
    public void AVideoDoublesThePowerUpThatFollows(bool isWatched, float seconds)
    {
        Boot();
        Props.InitData();
        UIpropExtend.Show(Props.m_PropUseState, () => Props.UseMagnet(true, false), PropType.Magnet);
        Assert.Equal(GameState.Pause, Master.gameState);
        UIpropExtend.instance!.OnVideoResult(isWatched);
        Assert.Equal((GameState.Running, true, seconds), (Master.gameState, Props.m_PropUseState.isMagent, Props.m_PropUseState.m_MagnetTime));
    }

    [Theory]
    [InlineData(PetSkills.StartFlight)]
    [InlineData(PetSkills.Revive)]
    [InlineData(PetSkills.Shield)]
    [InlineData(PetSkills.BoxFinder)]
    public void ASummonedPetsSkillActsInTheRun(int skill)
    {
        BootToHub();
        var pet = Pets.Find(31)!;
        pet.skillId = $"{skill}_3";
        pet.Init();
        Own(31, 3);
        Pets.cur_PetId = 31;
        Round.Start();
        var runner = PlayerControl.self!;
        if (skill == PetSkills.StartFlight) Round.WaitFor("the flight", () => Master.gameMode == GameMode.Fly);
        else if (skill == PetSkills.Shield)
        {
            var screens = MobbleGameManager.getInstance().mInf!;
            Assert.True(screens.IsHelmet() && screens.IsFairyHelmet());
            screens.DestroyHelmet();
            Assert.False(screens.IsHelmet() || screens.IsFairyHelmet());
        }
        else if (skill == PetSkills.Revive)
        {
            runner.SetDead(DeadMode.Falloff);
            Round.WaitFor("the pet's revive", () => Master.gameState == GameState.Running);
            Assert.False(Round.IsDead);
        }
        else
        {
            runner.Enabled = false;
            Game.Run(81, Clock.LongestFrame);
            Assert.True(ItemDropMgr.GetBoxCount() > 0);
        }
    }

    [Fact]
    public void ThePreviewOfShoesComesAtTheFirstChanceAndOnceForARole()
    {
        BootToHub();
        Round.Start();
        var shoes = ShoesManager.instance!;
        shoes.shoesShowOnceDistance = 0;
        (shoes.isShoesNeedFirstShow, shoes.showOnceChance) = (true, 0);
        Assert.True(shoes.IsShoeCanShowOnce());
        Roles.cur_RoleId = 101;
        Assert.False(shoes.IsShoeCanShowOnce());
        shoes.showOnceChance = 100;
        Assert.True(shoes.IsShoeCanShowOnce());
        Assert.False(shoes.IsShoeCanShowOnce());
    }
}
