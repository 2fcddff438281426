using System.Globalization;
using Scamper.Game.App;
using Scamper.Game.Platform;

namespace Scamper.Game.Store;

/// <summary>What is stored about the iOS subscription. Its days are the server's.</summary>
static class IosSubscription
{
    /// <summary>The pack as which it is sold.</summary>
    public const int Pack = 327;

    const int Role = 105;
    const string CollectedKey = "isLingquToday", JustBoughtKey = "FirstSubscribe", EverBoughtKey = "iosbaoyueisbuy", DayKey = "IOSMonthBaoyueDay";

    /// <summary>Whether today's reward has been collected.</summary>
    public static bool isLingqu
    {
        get => PlayerUtils.GetInt(CollectedKey, 0) == 1;
        set => PlayerUtils.Save(CollectedKey, value ? 1 : 0);
    }

    public static bool IsActive => Device.IsEditor
        ? PlayerUtils.GetInt(EverBoughtKey, 0) != 0
        : PlayerUtils.GetInt(JustBoughtKey, 0) != 0 || DataController.instance!.isSubscribeIosBaoyue;

    /// <summary>Whether today's reward can be collected.</summary>
    public static bool CanCollect => IsActive && (!isLingqu || IsNewDay);

    static bool IsNewDay => DayOfYear is { } day && day != PlayerUtils.GetInt(DayKey, 0);

    /// <summary>None while the server has sent no readable date.</summary>
    static int? DayOfYear => Device.IsEditor ? Clock.Now.DayOfYear
        : DateTime.TryParse(ServerData.GetStringParam("datetime", ""), CultureInfo.InvariantCulture, out var date) ? date.DayOfYear : null;

    /// <summary>A purchase of an earlier game counts only where the store has validated it at this start.</summary>
    public static void ForgetEarlierPurchase()
    {
        if (PlayerUtils.GetInt(JustBoughtKey, 0) == 1) PlayerUtils.Save(JustBoughtKey, 0);
    }

    public static void BeginDay()
    {
        if (!IsNewDay) return;
        isLingqu = false;
        PlayerUtils.Save(DayKey, DayOfYear!.Value);
    }

    /// <summary>Grants what comes with a purchase on top of the pack's contents.</summary>
    public static void Subscribe()
    {
        PlayerUtils.Save(JustBoughtKey, 1);
        PlayerUtils.Save(EverBoughtKey, 1);
        if (DayOfYear is { } day) PlayerUtils.Save("ServerDateofDay", day);
        ItemManager.instance!.Own(Role);
    }

    public static void Collect((int Id, int Count)[] dailyReward)
    {
        isLingqu = true;
        Goods.Grant(dailyReward);
    }
}
