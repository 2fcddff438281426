using Scamper.Game.Activities;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;
using Scamper.Studio.Playing;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

public sealed class BoxTests : ProgressionGame
{
    static readonly Dictionary<AnimType, ItemID> Goods = new()
    {
        [AnimType.qian] = ItemID.Coin, [AnimType.xi_gua] = ItemID.Melon, [AnimType.tao_zi] = ItemID.Peach, [AnimType.xi_tie_shi] = ItemID.Magnet,
        [AnimType.an_quan_mao] = ItemID.Shield, [AnimType.food_apple] = ItemID.Apple, [AnimType.food_honey] = ItemID.Honey,
    };

    public BoxTests() => Boot();

    [Theory]
    [InlineData(0, 50, 99)]
    [InlineData(8, 100, 299)]
    [InlineData(15, 100, 499)]
    [InlineData(30, 1000, 1999)]
    public void TheTilesShowExactlyWhatTheInventoryGainedAndTheCardsCanBeCompleted(int boxes, int leastCoins, int mostCoins)
    {
        var kinds = new HashSet<AnimType>();
        for (var run = 0; run < (boxes == 30 ? 400 : 60); run++)
        {
            var (before, cards) = (Goods.ToDictionary(good => good.Key, good => CountOf(good.Value)), ItemDropMgr.GetCardCount());
            var tiles = Open(boxes);
            Assert.InRange(tiles[0].Count, leastCoins, mostCoins);
            foreach (var (kind, item) in Goods) Assert.Equal(CountOf(item) - before[kind], tiles.Where(tile => tile.Kind == kind).Sum(tile => tile.Count));
            Assert.Equal(ItemDropMgr.GetCardCount() - cards, tiles.Count(tile => tile.Kind <= AnimType.qorv));
            Assert.InRange(tiles.Count, cards == 0 ? 2 : 1, 3);
            kinds.UnionWith(tiles.Select(tile => tile.Kind));
        }
        Assert.Equal(boxes > 4, kinds.Contains(AnimType.xi_gua));
        if (boxes == 30) Assert.Equal(16, ItemDropMgr.GetCardCount());
        Assert.Empty(Game.Errors);
    }

    [Theory]
    [InlineData(6, 6)]
    [InlineData(7, 8)]
    public void TheVipShareIsRoundedDown(int boxes, int withShare)
    {
        for (var box = 0; box < boxes; box++) ItemDropMgr.AddBox();
        ItemDropMgr.SetVipOwnBox(0.15f);
        Assert.Equal(withShare, ItemDropMgr.GetBoxCount());
    }

    [Fact]
    public void AnEggFromTheRunIsAnnouncedAndLeadsToThePets()
    {
        ResultRewards.is_ShowRunGetPetEgg = true;
        Content.Load<Template>("UI/Parts/ResultRewards")!.Copy().Get<ResultRewards>()!.ShowAnim([], []);
        Round.Press(nameof(GetPetEggShowUI.OnClickCheckPet));
        Assert.Equal((true, false), (Panels.IsTop(UIPanelNames.PETUI), ResultRewards.is_ShowRunGetPetEgg));
    }

    [Fact]
    public void ThePrizeBoardShowsAHundredRowsAndSurvivesABrokenReply()
    {
        var entries = string.Join(',', Enumerable.Range(1, 150).Select(rank => $$"""{"uid":1,"nickname":"n{{rank}}","score":"9","rank":"{{rank}}"}"""));
        ToyRewardUI.ShowIT();
        var board = ToyRewardUI.instance!;
        board.RefreshInfo($$$"""{"status":1,"data":{"time":"90061","myrank":{"nickname":"me","score":"0","rank":7},"rank":[{{{entries}}}]}}""");
        Assert.Equal((100, 10000), (board.transItemFather.Children.Count, board.content.Size.Y));
        Assert.Equal(("大奖倒计时:1天01时01分", "999999+"), (board.textTimeCount.Text, board.textMyRank.Text));
        Assert.Contains("100000+", board.textCurPlayer.Text);
        board.RefreshInfo("""{"status":1,"data":[""");
        Assert.Empty(board.transItemFather.Children);
    }

    static List<(AnimType Kind, int Count)> Open(int boxes)
    {
        var screen = Content.Load<Template>("UI/Parts/ResultRewards")!.Copy().Get<ResultRewards>()!;
        ItemDropMgr.LevelInit();
        for (var box = 0; box < boxes; box++) ItemDropMgr.AddBox();
        ItemDropMgr.OpenBox(screen);
        var tiles = screen.transItemBottomFather.GetAllBelow<ResultUIItem>().ConvertAll(tile => (tile.m_Type, int.Parse(tile.textNum.Text)));
        screen.Owner.DestroyNow();
        return tiles;
    }
}
