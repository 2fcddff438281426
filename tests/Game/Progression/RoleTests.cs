/*
 * Checks roles together with what hangs on them: unlocking, levels, try-outs, experience, best
 * scores and the power rating. Each test starts from a booted game with empty pockets and works on
 * the managers directly, without a run. Restart starts the app again on the same stored data,
 * which shows what was saved and how damaged values are read back.
 */
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

public sealed class RoleTests : ProgressionGame
{
    public RoleTests() => Boot();

    [Fact]
    public void AnUnlockOwnsAndSelectsTheRoleAndNeverLowersHisLevel()
    {
        Own(103, 4);
        // With a count of 3 beforehand, the 1 that is asserted shows that an unlock sets the count
        // instead of adding to it.
        SetCount((ItemID)103, 3);
        Roles.Find(103)!.dealSuccess(DealReason.Unlock, 1);
        Assert.Equal((1, 4, 103), (CountOf((ItemID)103), Items.GetItem(103).Level, Roles.cur_RoleId));
        Assert.Contains("恭喜您解锁 美默波王", Tips);
    }

    [Fact]
    public void LevelsCostTheirOwnPriceAndOnlyTheFirstRolesFirstIsFree()
    {
        var role = Roles.Find(100)!;
        // Entry 2 of the list is the price from level 2 to 3. One coin less lets the free first
        // level through and stops the second purchase, which takes nothing and opens the dialog.
        var third = PayConfigManager.getPayConfig(role.m_UpgradePayIdList[2])!.priceInCoin;
        SetCount(ItemID.Coin, third - 1);
        role.BuyLevel();
        role.BuyLevel();
        Assert.Equal((2, third - 1), (role.Level, CountOf(ItemID.Coin)));
        Assert.Equal("金币不足，是否打开商店购买金币？", DialogUI.instance!.DialogText.Text);

        SetCount(ItemID.Coin, third);
        role.BuyLevel();
        Assert.Equal((3, 0), (role.Level, CountOf(ItemID.Coin)));

        var all = PayConfigManager.getPayConfig(role.onekeyUpgradePayId)!.priceInDiamond;
        // Enough for two purchases: the second call finds the role at level 5 and must leave the
        // other half.
        SetCount(ItemID.Diamond, 2 * all);
        role.BuyAllLevels();
        role.BuyAllLevels();
        Assert.Equal((5, all), (role.Level, CountOf(ItemID.Diamond)));
    }

    [Theory]
    [InlineData(100, 101, 14, true)]
    [InlineData(107, 100, 14, true)]
    [InlineData(114, 101, 12, false)]
    public void TheFamilyDecidesTheFootballCast(int role, int teammate, int keeper, bool isLead)
    {
        Roles.cur_RoleId = role;
        Assert.Equal((teammate, keeper), (Roles.GetProfession(SPORT_PROFESSION.Audience), Roles.GetProfession(SPORT_PROFESSION.Goalkeeper)));
        // Role ids start at 100 but isMobble counts from 0, so role 107 is asked for as 7.
        Assert.Equal(isLead, Roles.isMobble(role - 100));
    }

    [Fact]
    public void TheRandomOfferIsARoleThatIsNotOwned()
    {
        // One role is left out, so the random pick has a single possible result.
        foreach (var role in Roles.Rows.Where(role => role.itemId != 109)) role.Own();
        Assert.Equal((109, false), (Roles.GetRandomUnLockRoleId(), Roles.IsAllRoleUnLock()));
        Own(109);
        Assert.Equal((-1, true), (Roles.GetRandomUnLockRoleId(), Roles.IsAllRoleUnLock()));
    }

    [Fact]
    public void ATryOutIsOfferedOnceADayAndAKillUndoesIt()
    {
        const OnTrialType role = OnTrialType.人物;
        Own(101);
        Roles.cur_RoleId = 101;
        Assert.False(OnTrialManager.instance!.CheckIsOnTrial(role, 112));
        OnTrialManager.instance.SetOnTrial(role, 105);
        OnTrialManager.instance.OnRunBegun();
        Assert.Equal(105, Roles.cur_RoleId);
        // During a try-out a new choice doesn't replace the tried role. After the restart it is
        // 101 again, the role chosen before.
        Roles.cur_RoleId = 103;
        Assert.Equal(105, Roles.cur_RoleId);
        Restart();
        Assert.Equal((101, false), (Roles.cur_RoleId, OnTrialManager.instance.CheckIsOnTrial(role, 105)));

        // Earlier versions stored the tried role as the current one.
        PlayerUtils.Save("CUR_ROLE_ID", 105);
        Restart();
        Assert.Equal(101, Roles.cur_RoleId);
        // The restart alone left 105 refused; resetting the trial time makes it available again.
        OnTrialManager.instance.InitTrialTime();
        Assert.True(OnTrialManager.instance.CheckIsOnTrial(role, 105));
    }

    [Fact]
    public void StoredNonsenseLeavesAPlayableRole()
    {
        // Owning five coins makes the coin's id an owned item, so a check for ownership alone
        // would accept it as a role or pet.
        SetCount(ItemID.Coin, 5);
        foreach (var key in (string[])["CUR_ROLE_ID", "ROLEID_BACKUP", "CUR_PET_ID"]) PlayerUtils.Save(key, (int)ItemID.Coin);
        PlayerUtils.Save("itemLevel100", "nonsense");
        PlayerUtils.Save("roleLevel0", 900);
        Restart();
        // Role and level fall back to 100 and 1, the pet to -1 for none, and the stored level 900
        // is cut to 69.
        Assert.Equal((100, 1, -1, 69), (Roles.cur_RoleId, Items.GetItem(100).Level, Pets.cur_PetId, ExpManager.instance!.curLevel));
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void ExperienceCarriesOverFromLevelToLevelAndBelongsToOneRole()
    {
        var exp = ExpManager.instance!;
        // Entry n is what level n needs: 100, 200, 300 and so on. From level 0, 350.7 pays 100 and
        // 200 and leaves 50 whole points of the 300 that level 2 needs.
        exp.expConfig = [.. Enumerable.Range(1, 70).Select(level => 100 * level)];
        exp.AddExp(350.7f);
        Assert.Equal((2, 50, 50f / 300), (exp.curLevel, exp.curExp, exp.GetCurLevelPercent(100)));
        Assert.Equal(0, exp.GetRoleExpLevel(101));
        exp.AddExp(1e9f);
        // The table has 70 entries, so level 69 is the last; it counts as full however much is
        // added.
        Assert.Equal((69, 1f), (exp.curLevel, exp.GetCurLevelPercent(100)));
    }

    [Fact]
    public void TheBestScoresSurviveARestart()
    {
        foreach (var score in (int[])[300, 900, 500, 700, 0]) LocalRankManager.instance!.AddRankData("100", "-1", score);
        // The rank keys count from 1, so this spoils the fifth entry, the score 0. It must not
        // harm the four above it.
        Settings.SetText("rank5", "non_sense");
        Restart();
        var ranks = LocalRankManager.instance!;
        ranks.AddRankData("101", "31", 500);
        Assert.Equal([900, 700, 500, 500, 300, 0], ranks.m_RankScore[..6]);
        // The new 500 goes behind the older equal score, in fourth place.
        Assert.StartsWith("101_31_500_", Settings.GetText("rank4"));
        Assert.Equal((true, false), (ranks.isHighScore(900), ranks.isHighScore(899)));
    }

    [Fact]
    public void ThePowerRatingAddsRoleAndPetAndAMissingRowCountsAsNothing()
    {
        ChangeTable<FightValueData>("FightValueConfig", rows => (rows[0].baseCombatValue, rows[0].addLevelValue) = (100, 10));
        Own(100, 3);
        Own(31, 2);
        Pets.cur_PetId = 31;
        var pet = FightValueManger.instance!.GetFightValueData(31)!;
        // Each level counts, the first too: role 100 at level 3 gives 100 + 3 * 10 = 130, and the
        // pet adds its base and twice its step.
        Assert.Equal(130 + pet.baseCombatValue + 2 * pet.addLevelValue, FightValueManger.instance.GetTotalFightValue());
        ChangeTable<FightValueData>("FightValueConfig", rows => rows.RemoveAll(row => row.itemid == 31));
        Restart();
        Assert.Equal(130, FightValueManger.instance.GetTotalFightValue());
        // The missing pet row is reported once, under the name of its table.
        Assert.Contains("FightValueConfig", Assert.Single(Game.Errors));
    }
}
