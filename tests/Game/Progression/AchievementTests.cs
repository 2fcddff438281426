using Scamper.Game.Bridge;
using Scamper.Game.Progression;
using Scamper.Studio.Playing;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

public sealed class AchievementTests : ProgressionGame
{
    [Fact]
    public void ARunIsCountedOnceHoweverManyRolesAreGainedInIt()
    {
        BootToHub();
        Round.Start();
        for (var animal = 0; animal < 4; animal++) MobbleGameManager.getInstance().mInf!.KickAnimal();
        Own(101);
        Own(102);
        Round.Die().GiveUp();
        Restart();
        var counters = Achievements.m_AchievementData;
        Assert.Equal((4, 1, 3), (counters.totalKickCount, counters.totalPlayGameCount, counters.totalOwnRoleCount));
        var done = Enumerable.Range(0, Achievements.AchievementCount).Select(Achievements.GetAchievementAttr).Where(row => row.isComplete).ToList();
        Assert.Equal([(4, 1), (5, 2)], done.Select(row => (row.type, row.requireCount)));
        Assert.Equal(done.Sum(row => row.achievementScore), counters.achievementScore);
    }

    [Fact]
    public void BannersComeOneAfterAnotherAndTakeNoPress()
    {
        Boot();
        ChangeTable<AchievementAttr>("AchievementConfig", rows =>
        {
            rows.Clear();
            rows.AddRange(((string[])["一", "二", "三"]).Select(text => new AchievementAttr { type = 5, requireCount = 2, isTotal = 1, describe = text }));
        });
        Own(101);
        var (banner, seen) = (AchievementTipsUI.instance!, "");
        for (Game.Run(1); banner.objContent.Active; Game.Run(2))
        {
            seen += banner.textTips.Text;
            Assert.False(Pointer.IsOverWidget(Canvas.ToPointer(banner.objContent.Position)));
        }
        Assert.Equal("一二三", seen);
    }

    [Fact]
    public void APackIsCollectedOnceAndOnlyWhenItIsReached()
    {
        Boot();
        Achievements.m_AchievementData.achievementScore = 200;
        AchievementUI.Show();
        Assert.Equal("2", AchievementUI.instance!.textNum.Text);
        Round.Press(nameof(AchievementUI.OnClickExchangeBtn));
        var packs = AchievementRewardUI.instance!.packs;
        Assert.Equal([1, 1, 0.5f, 0, 0, 0], packs.Select(pack => pack.objProgress.Fill));
        var coins = CountOf(ItemID.Coin);
        foreach (var pack in (int[])[0, 0, 2]) Round.Press(packs[pack].Owner.GetBelow<Button>()!);
        Game.Player.Key(Key.Escape);
        Assert.Equal((3000, "1"), (CountOf(ItemID.Coin) - coins, AchievementUI.instance.textNum.Text));

        Achievements.m_AchievementData.achievementScore = 1000;
        Own(107, 3);
        Achievements.GetReward(5);
        Assert.Equal((1, 3, true), (CountOf((ItemID)107), Items.GetItem(107).Level, Achievements.IsGotReward(5)));
    }

    [Fact]
    public void APetWhoseGoalIsMetIsThePlayersAtOnceAndIsAnnouncedOnce()
    {
        Boot();
        Achievements.m_AchievementData.totalPlayGameCount = Pets.Find(32)!.achievementValue;
        Achievements.CheckPetIsGet();
        Achievements.CheckPetIsGet();
        Assert.Equal([32], Pets.Rows.Where(pet => pet.isGet()).Select(pet => pet.itemId));
        Game.Run(1.2f);
        Assert.Single(Tips, tip => tip.StartsWith("成就达成"));
    }
}
