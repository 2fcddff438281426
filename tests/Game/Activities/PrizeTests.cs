using Scamper.Game.Activities;
using Scamper.Game.App;
using Scamper.Game.Store;
using Scamper.Game.UIKit;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

public sealed class PrizeTests : ProgressionGame
{
    const int Coins = 2000, Prize = 777;

    [Theory]
    [InlineData("default", nameof(PoundEggUI.OnClickEggLeft))]
    [InlineData("default", nameof(LotteryUI.OnClickStartBtn))]
    [InlineData("ios", nameof(LotteryUI.OnClickStartBtn))]
    [InlineData("default", nameof(RedPacketUI.OnButtonLeft))]
    public void APrizeIsThePlayersAtOnceAndIsAnnouncedOnceWhenItIsSeenOrItsPanelGoes(string phone, string purchase)
    {
        Boot(phone);
        foreach (var closesEarly in (bool[])[false, true])
        {
            SetCount(ItemID.LotteryTicket, 1);
            SetCount(ItemID.Coin, Coins);
            Open(purchase);
            var balance = Scenes.FindComponent<PlayerAssetUI>()!.textCoin;
            Round.Press(purchase);
            var left = phone == "default" && purchase == nameof(LotteryUI.OnClickStartBtn) ? 0 : Coins;
            Assert.Equal((left + Prize, $"{left}", 0), (CountOf(ItemID.Coin), balance.Text, Announcements()));

            if (closesEarly) Panels.HideAll();
            else Round.WaitFor("the prize", () =>
            {
                RedPacketUI.instance?.OnOpen();
                return balance.Text == $"{left + Prize}";
            });
            Game.Run(0.3f);
            Assert.Equal(1, Announcements());
            Game.Run(10);
            Panels.HideAll();
            Assert.Equal((left + Prize, left + Prize), (CountOf(ItemID.Coin), ItemManager.ShownCountOf(ItemID.Coin)));
        }
    }

    /// <summary>Opens the panel of a purchase, all of whose prizes are the same.</summary>
    static void Open(string purchase)
    {
        var prize = $"{(int)ItemID.Coin}_{Prize}";
        if (purchase == nameof(RedPacketUI.OnButtonLeft))
        {
            ChangeTable<RedPacketRewardItem>(RedPacketLevels.RewardTable, rows => rows.ForEach(row => row.reward = prize));
            // The first packet of the guided levels is free and holds one reward.
            Settings.SetInt("Is_Red_Packet_Guided_", 0);
            RedPacketUI.Show();
        }
        else if (purchase == nameof(PoundEggUI.OnClickEggLeft))
        {
            LoginManager.instance!.m_EggRewardItemList.Clear();
            LoginManager.instance.m_EggRewardItemList.Add(new((int)ItemID.Coin, Prize, 100));
            PoundEggUI.Show();
        }
        else
        {
            LotteryUI.Show();
            foreach (var slot in Scenes.FindComponent<PrizeWheel>()!.prizes) slot.entry = prize;
        }
    }

    static int Announcements() => Scenes.FindAll<Label>().Count(label => label.Text.EndsWith($"x{Prize}", StringComparison.Ordinal));
}
