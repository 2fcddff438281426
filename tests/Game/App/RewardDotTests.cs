using Scamper.Game.Activities;
using Scamper.Game.App;
using Scamper.Game.Store;
using Scamper.Game.UIKit;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

/// <summary>A red dot leads to what can be taken, and goes when it is.</summary>
public sealed class RewardDotTests
{
    [Theory]
    [InlineData("default", true)]
    [InlineData("ios", true)]
    [InlineData("offline", false)]
    public void TheWayToAnUnreadMailIsMarkedWhereItCanBeRead(string phone, bool isMarked)
    {
        using var game = TestGame.On(phone);
        var round = game.StartRound().ToMenu().Agree();
        Assert.Equal(isMarked, IsMarked("Chest"));
        round.Press(nameof(MainUI.OnClickChestBtn));
        Assert.Equal((isMarked, false), (IsMarked("Mail"), IsMarked("Achievements")));
        round.Press(nameof(TreasureChestUI.OnClickEmail));
        game.ClosePage();
        game.Step();
        Assert.Equal(isMarked, IsMarked("Mail"));
        round.Press(nameof(TreasureChestUI.OnClickEmail));
        game.ConfirmPage();
        game.Step();
        Assert.False(IsMarked("Mail"));
        round.CloseAllAbove(UIPanelNames.MAINUI);
        Assert.False(IsMarked("Chest"));
    }

    [Theory]
    [InlineData("carrier", "UnicomMonthly", nameof(MonthlyPackUI.OnButtonReceive), nameof(MonthlyPackUI.OnButtonReceive))]
    [InlineData("mobile", "MobileMonthly", nameof(MonthlyPackUI.OnButtonReceive), nameof(MonthlyPackUI.OnButtonReceive))]
    [InlineData("ios", "Subscription", nameof(UIPackageIOSbaoyue.OnlickBuy), nameof(UIPackageIOSbaoyue.OnclickCollect))]
    public void APackIsMarkedOnEachDayThatItPays(string phone, string entry, string buy, string collect)
    {
        using var game = TestGame.On(phone);
        var round = game.StartRound().ToMenu().ToHub();
        Assert.False(IsMarked(entry));
        Open().Press(buy);
        game.ConfirmPage();
        round.CloseAllAbove(UIPanelNames.ROLEUI);
        Assert.False(IsMarked(entry));

        foreach (var (day, pays) in ((int, bool)[])[(1, true), (40, false)])
        {
            game.Step();
            game.Restart(game.Phone.Profile, day);
            round = game.StartRound().ToMenu().ToHub();
            Assert.Equal(pays, IsMarked(entry));
            if (!pays) continue;
            Open().Press(collect).CloseAllAbove(UIPanelNames.ROLEUI);
            Assert.False(IsMarked(entry));
        }

        Studio.Playing.Round Open() => round.Press(Entry(entry).Get<Button>()!);
    }

    [Fact]
    public void WhoBecomesAVipFindsTodaysRewardInTheMenu()
    {
        using var game = TestGame.On("default");
        var round = game.StartRound().ToMenu().Agree();
        GiftVipUI.Show(null);
        SetCount(ItemID.VIP, 1);
        round.CloseAllAbove(UIPanelNames.MAINUI);
        Assert.True(IsMarked("Vip"));
        round.Press(nameof(MainUI.OnClickVipBtn)).Press(nameof(VipUI.GetTodayVIPReward)).CloseAllAbove(UIPanelNames.MAINUI);
        Assert.False(IsMarked("Vip"));
    }

    static SceneObject Entry(string name) => UIManager.instance!.GetTopPanel()!.FindBelow(name)!;

    static bool IsMarked(string entry) => Entry(entry).FindBelow("RedDot")!.ActiveInTree;
}
