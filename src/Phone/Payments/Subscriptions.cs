namespace Scamper.Phone;

/// <summary>The carriers' monthly packs and the iOS subscription. Each runs for thirty days and is not renewed.</summary>
[Serves(JavaNames.Operations)]
public sealed class Subscriptions : PhoneService
{
    const int IosCharge = 100, Days = 30, Running = 1, Ended = 2;
    const string MonthlyKey = "monthlyPackEnd", IosKey = "iosSubscriptionEnd";

    static readonly int[] MonthlyCharges = [99, 101, 102, 103];

    internal static bool IsIosSubscribed => Today < Memory.GetInt(IosKey);

    static int Today => DateOnly.FromDateTime(Clock.Now).DayNumber;

    /// <summary>A pack that the phone has not sold, as one of an older version, runs from the day on which it is first asked about.</summary>
    public void getMonthpaycodeT(string reply) => AskServer(reply, () =>
    {
        if (Memory.GetInt(MonthlyKey) == 0) Memory.SetInt(MonthlyKey, Today + Days);
        return $$"""{"status":{{(Today < Memory.GetInt(MonthlyKey) ? Running : Ended)}}}""";
    });

    internal static void NoteDelivered(int chargeId)
    {
        if (chargeId == IosCharge) Memory.SetInt(IosKey, Today + Days);
        else if (MonthlyCharges.Contains(chargeId)) Memory.SetInt(MonthlyKey, Today + Days);
    }
}
