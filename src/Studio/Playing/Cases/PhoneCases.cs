using Scamper.Game.Ads;
using Scamper.Game.Platform;
using Scamper.Phone;

namespace Scamper.Studio.Playing;

public static class PhoneCases
{
    const int Charge = 17, Diamonds = 70;
    const string Code = "TOBBIN";

    static VantoroSDK Sdk => VantoroManager.instance.vantoroSDK;

    public static IEnumerable<KillCase> Kills =>
    [
        new("A purchase leaves the goods, the paid order or nothing")
        {
            Setup = folder => Booted(folder, delay: 0.2f),
            WayIn = host => NoteStock(host, ItemID.Diamond),
            Scene = host =>
            {
                PaymentManager.instance.StartBuyItem(-1, ItemID.Diamond, Diamonds);
                ConfirmPage(host);
            },
            MustHold = _ => (Wallet.Gained(ItemID.Diamond), Cashier.PaidOrders, PaymentManager.instance.GetPaySuccessTimes(Charge)) switch
            {
                (Diamonds, [], 1) or (0, [Charge], 0) or (0, [], 0) => null,
                var (diamonds, noted, payments) => $"{diamonds} diamonds, {noted.Count} noted orders and {payments} booked payments",
            },
        },
        new("A video is paid and counted against the day's cap, or neither")
        {
            Setup = folder => Setups.Booted(folder, PhoneFiles.Packaged.Load("overseas")),
            WayIn = host =>
            {
                NoteStock(host, ItemID.Diamond);
                host.Run(2, Clock.LongestFrame);
                AdGate.Video(VideoPos.HubDiamonds, ItemID.Diamond, Diamonds);
                host.Run(4.7f, Clock.LongestFrame);
            },
            Scene = host => host.Run(1, Clock.LongestFrame),
            MustHold = _ => (Wallet.Gained(ItemID.Diamond), AdHelper.Instance.GetAdPlayedTimesToDayAtPosition(VideoPos.HubDiamonds)) switch
            {
                (Diamonds, 1) or (0, 0) => null,
                var (diamonds, plays) => $"{diamonds} diamonds for {plays} counted videos",
            },
        },
        PaysOnce("A redeem code pays once across a kill", ItemID.Melon, 10, host =>
        {
            Sdk.getCDKeyData(Code);
            host.Run(0.5f);
        }),
        PaysOnce("A mail pays once across a kill", ItemID.Coin, 500, host =>
        {
            Sdk.showMailDialogT("normal");
            ConfirmPage(host);
        }),
    ];

    /// <summary>The reward is asked for again after the kill, and must then be there exactly once.</summary>
    static KillCase PaysOnce(string name, ItemID item, int amount, Action<HeadlessHost> collect) => new(name)
    {
        Setup = folder => Booted(folder, delay: 0.1f),
        WayIn = host => NoteStock(host, item),
        Scene = collect,
        MustHold = host =>
        {
            collect(host);
            return Wallet.Gained(item) == amount ? null : $"{Wallet.Gained(item)} of item {item} instead of {amount}";
        },
    };

    static GameSetup Booted(string folder, float delay) => Setups.Booted(folder, PhoneProfile.Default with { Answers = new() { Delay = delay } });

    static void NoteStock(HeadlessHost host, ItemID item)
    {
        host.Step(2);
        Wallet.Note(item);
        host.Step();
    }

    static void ConfirmPage(HeadlessHost host)
    {
        host.Run(0.6f);
        host.Key(Key.Enter);
        host.Run(0.5f);
    }
}
