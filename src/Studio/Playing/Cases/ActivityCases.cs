using Scamper.Game.Activities;
using Scamper.Game.App;
using Scamper.Game.Progression;
using Scamper.Game.Store;
using Scamper.Game.UIKit;
using static Scamper.Game.Core.ItemManager;

namespace Scamper.Studio.Playing;

/// <summary>Every prize is rigged to be melons, so that the melons owned must follow exactly from what has been paid.</summary>
public static class ActivityCases
{
    const ItemID Prize = ItemID.Melon;
    const float LongestBusy = 40;
    const int Stock = 9, Coins = 20_000, Tokens = 400, SpinPrice = 2000, PerPacket = 2, PerVisit = 5, PerHarvest = 14, Shoes = 1501;

    /// <summary>What a tree has thrown after no watering, one, two and three.</summary>
    static readonly int[] TreeDrops = [0, 3, 8, 8 + PerHarvest];

    static readonly (ItemID Item, int Count)[] Pockets =
    [
        (ItemID.Water, Stock), (ItemID.Fertilize, Stock), (ItemID.Hammer, Stock), (ItemID.whiteCard, Stock), (ItemID.RedCard, Stock),
        (ItemID.LotteryTicket, Stock), (ItemID.Coin, Coins), (ItemID.Diamond, 100), (ItemID.SnowMan, Tokens),
    ];

    public static IEnumerable<MonkeyCase> Toys =>
    [
        Toy("the tree and its visits", "default", ShowTree, TreeYield),
        Toy("the tree and its visits", "tv", ShowTree, TreeYield),
        Toy("the tree and its visits", "adverts", ShowTree, TreeYield),
        Toy("the eggs", "adverts", ShowEggs, paid => paid[ItemID.Hammer]),
        Toy("the red packets", "default", ShowPackets, _ => PerPacket * (20 - RedPacketUI.instance!.levels.OpeningsLeft)),
        Toy("the wheel", "default", ShowWheel, paid => paid[ItemID.Coin] / SpinPrice),
        Toy("the wheel", "ios", ShowWheel, paid => paid[ItemID.LotteryTicket]),
        Toy("the exchange", "winter", ShowExchange, paid => paid[ItemID.SnowMan]),
    ];

    public static IEnumerable<KillCase> Kills =>
    [
        Killed("the tree, which goes on growing", "default", round =>
        {
            ShowTree();
            round.ToTree().Water().Water().Water().ShakeBare().CloseAllAbove(UIPanelNames.PLANTINGTREEPANEL).Press(nameof(PlantingTreePanel.OnClose));
        }, TreeSurvives),
        Killed("a visit", "default", round =>
        {
            ShowTree();
            round.ToTree().Visit();
        }, _ => CountOf(Prize) == PerVisit * CommonDefine.VisitFriendTime),
        Killed("an egg", "default", round => Open(ShowEggs, round).Smash(isLeft: true),
            _ => CountOf(ItemID.Hammer) + EggDay.Smashed == Stock + (EggDay.HasGift ? 0 : 2) && CountOf(Prize) == EggDay.Smashed),
        Killed("a red packet with shoes", "default", round =>
        {
            Settings.SetInt("Is_Red_Packet_Guided_", 1);
            Open(ShowPackets, round).Press(nameof(RedPacketUI.OnButtonRight)).Press(nameof(RedPacketUI.OnOpen));
        }, _ => (Stock - CountOf(ItemID.RedCard), CountOf(Prize), CountOf(Shoes)) is (0, 0, 0) or (1, PerPacket, 1)),
        Killed("a spin for coins", "default", Spin, _ => Coins - CountOf(ItemID.Coin) == SpinPrice * CountOf(Prize)),
        Killed("a spin for a ticket", "ios", Spin,
            _ => (Stock - CountOf(ItemID.LotteryTicket), LoginManager.instance!.m_TodayLottertTimes, CountOf(Prize)) is (0, 0, 0) or (1, 1, 1)),
        Killed("an exchange", "winter", round => Open(ShowExchange, round).Press(nameof(WinterPartyExchangeItem.OnClickExchangeBtn)).Host.Run(2),
            _ => Tokens - CountOf(ItemID.SnowMan) == CountOf(Prize) && new ExchangeOffers()[0]!.id == 7 == (CountOf(Prize) == 0)),
    ];

    /// <summary>What the player has spent since the way in, and how often a neighbour has been greeted.</summary>
    sealed class Ledger
    {
        readonly Dictionary<ItemID, int> spent = [];
        bool couldGreet;

        public Ledger() => GameEventDispatcher.addListener(ItemCountChangeEvent.ITEM_COUNT_CHAGE_EVENT_TAG, (_, evt) =>
        {
            // The currency bar leads the monkey into the shop, where he spends on other things.
            if (evt is ItemCountChangeEvent { nums: < 0 } change && !ShopUI.isActivie) spent[change.itemId] = this[change.itemId] - change.nums;
        });

        public int Greetings { get; private set; }

        public int this[ItemID item] => spent.GetValueOrDefault(item);

        public void WatchNeighbour()
        {
            var canGreet = VisitOtherPlayerHomePanel.instance?.visitButton.Enabled != false;
            if (couldGreet && !canGreet) Greetings++;
            couldGreet = canGreet;
        }
    }

    /// <summary>Whenever the monkey has left the panel, the ledger is held against the inventory and the panel is opened again.</summary>
    static MonkeyCase Toy(string what, string phone, Action show, Func<Ledger, int> drawn)
    {
        var (ledger, idleAt, fault) = ((Ledger?)null, 0.0, (string?)null);
        return new($"The activities: {what} on {phone}")
        {
            Setup = folder => Setups.Managers(folder, phone),
            WayIn = host =>
            {
                Fill(host);
                ledger = new();
                idleAt = Clock.Real;
                fault = null;
                show();
            },
            Steer = _ =>
            {
                ledger!.WatchNeighbour();
                if (!IsBusy()) idleAt = Clock.Real;
                if (UIManager.instance!.GetTopPanel() is not null) return;
                if (CountOf(Prize) != drawn(ledger)) fault = $"{drawn(ledger)} prizes were drawn, and {CountOf(Prize)} are owned";
                show();
            },
            MustHold = () => fault ?? Wallet.FindDebt()
                ?? (Clock.Real - idleAt > LongestBusy ? $"{UIManager.instance!.GetTopPanel()} stays busy"
                : MusicManager.self!.MoneyTreeAudioSource.IsPlaying && PlantingTreePanel.instance?.harvest.IsUnderWay != true ? "the tree goes on rustling"
                : null),
        };
    }

    static bool IsBusy() => PlantingTreePanel.instance is { Running: true, isOperating: true } || PlantingLoadingPanel.instance is { Running: true }
        || PoundEggUI.instance is { Running: true, Is_CanClick: false } || WinterPartyUI.instance is { Running: true, _isChangeItem: true }
        || RedPacketUI.instance is { Running: true, Current: RedPacketUI.Step.Throwing } || Scenes.FindComponent<WheelNeedle>() is { IsTurning: true };

    static KillCase Killed(string what, string phone, Action<Round> scene, Func<Round, bool> holds) =>
        new($"The activities give and take nothing twice: {what}")
        {
            Setup = folder => Setups.Managers(folder, phone),
            WayIn = Fill,
            Scene = host => scene(new(host)),
            MustHold = host =>
            {
                host.Step(3);
                return holds(new(host))
                    ? null
                    : "the player owns " + string.Join(", ", Pockets.Select(each => each.Item).Append(Prize).Select(item => $"{CountOf(item)} {item}"));
            },
        };

    static int TreeYield(Ledger paid)
    {
        var (poured, unshaken) = (paid[ItemID.Water] + paid[ItemID.Fertilize], PlantingTreePanel.instance!.tree.IsGrown ? PerHarvest : 0);
        return poured / 3 * TreeDrops[3] + TreeDrops[poured % 3] - unshaken + PerVisit * paid.Greetings;
    }

    /// <summary>The tree is as tall as it was watered, or shaken bare; it has given all its rewards, and can be brought to its next harvest.</summary>
    static bool TreeSurvives(Round round)
    {
        var poured = Stock - CountOf(ItemID.Water);
        var given = CountOf(Prize);
        Open(PlantingTreePanel.Show, round).ToTree();
        var tree = PlantingTreePanel.instance!.tree;
        if (tree.Level % 3 != poured % 3 || given != TreeDrops[poured] - (tree.IsGrown ? PerHarvest : 0)) return false;
        for (var level = tree.Level; level < 3; level++) round.Fertilise();
        round.ShakeBare();
        return tree.Level == 0;
    }

    static void Spin(Round round) => Open(ShowWheel, round).Press(nameof(LotteryUI.OnClickStartBtn)).WaitFor("the needle to stop", () => !IsBusy());

    static void ShowTree()
    {
        foreach (var row in PlantingTreeRewardItemManager.instance!.GetPlantingTreeRewardItemList())
        {
            row.itemID = (int)Prize;
            row.RateInLevel = row.ID == 0 ? $"100_3,100_5,100_{PerHarvest}" : "";
        }
        TemplateOverrides.Set("Activities/Tree/ThrownCoin", "ThrowItem.AddNums", "1");
        TemplateOverrides.Set("Activities/Tree/ThrownCan", "ThrowItem.ID", $"{(int)Prize}");
        TemplateOverrides.Set("UI/" + UIPanelNames.VISITOTHERPLAYERHOMEPANEL, "VisitOtherPlayerHomePanel.rewardItems",
            string.Join(' ', Enumerable.Repeat($"0_{PerVisit}_0_0", 4)));
        PlantingTreePanel.Show();
    }

    static void ShowEggs()
    {
        LoginManager.instance!.m_EggRewardItemList.Clear();
        LoginManager.instance.m_EggRewardItemList.Add(new((int)Prize, 1, 100));
        PoundEggUI.Show();
    }

    static void ShowPackets()
    {
        ChangeTable<RedPacketRewardItem>(RedPacketLevels.RewardTable, row => row.reward = $"{(int)Prize}_1");
        ChangeTable<RedPacketItem>(RedPacketLevels.LevelTable, row =>
        {
            row.getNumLeft = row.getNumRight = PerPacket;
            if (row is { isGuide: 0, lv: 0 }) row.pushId = Shoes;
        });
        RedPacketUI.Show();
    }

    static void ShowWheel()
    {
        LotteryUI.Show();
        foreach (var prize in Scenes.FindComponent<PrizeWheel>()!.prizes) prize.entry = $"{(int)Prize}_1";
    }

    static void ShowExchange()
    {
        foreach (var offer in FragmentExchangeManager.instance!.m_FragmentExchangeMap.Values)
        {
            offer.itemID = (int)Prize;
            offer.rewardCount = offer.exchangePrice;
        }
        WinterPartyUI.Show();
    }

    static void ChangeTable<TRow>(string name, Action<TRow> change)
    {
        var rows = new List<TRow>();
        FileUtil.loadConfig(name, ref rows);
        rows.ForEach(change);
        FileUtil.writeConfigToFile(name, rows, false);
    }

    static Round Open(Action show, Round round)
    {
        show();
        return round;
    }

    static void Fill(HeadlessHost host)
    {
        host.Step(3);
        foreach (var (item, count) in Pockets) Wallet.Set(item, count);
        Wallet.Set(Prize, 0);
        host.Step();
    }
}
