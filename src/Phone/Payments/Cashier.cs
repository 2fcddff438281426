using System.Xml.Linq;

namespace Scamper.Phone;

/// <summary>Takes charges, one by one and in order. A paid order stays noted until its "1" has been delivered.</summary>
[Serves(JavaNames.Payments)]
public sealed class Cashier : PhoneService
{
    const string Paid = "1", Failed = "2", Cancelled = "4", NoResult = "-1", PaidOrdersKey = "paidOrders";

    static readonly Address Result = new("JavaInterface", "handleResult");

    /// <summary>The charges that wait for the player's decision; the first one is on the screen.</summary>
    readonly Queue<int> undecided = new();

    int withheld;

    /// <summary>The charge ids of the orders that were paid and not reported, oldest first. A damaged entry is skipped.</summary>
    public static List<int> PaidOrders
    {
        get => [.. Memory.GetText(PaidOrdersKey).Split(',').Select(entry => int.TryParse(entry, out var id) ? id : (int?)null).OfType<int>()];
        private set => Memory.SetText(PaidOrdersKey, string.Join(',', value));
    }

    /// <summary>Whether a charge still lacks its answer.</summary>
    bool IsChargeWaiting => undecided.Count > 0 || withheld > 0 || Outbox.HasMessageFor(Result);

    public void doCharge(int chargeId)
    {
        undecided.Enqueue(chargeId);
        if (undecided.Count == 1) Ask(chargeId);
    }

    public void doCharge(int chargeId, string channel) => doCharge(chargeId);

    /// <summary>Strikes off the newest noted order of a charge.</summary>
    internal static void StrikeOff(int chargeId)
    {
        var orders = PaidOrders;
        if (orders.LastIndexOf(chargeId) is >= 0 and var place) orders.RemoveAt(place);
        PaidOrders = orders;
    }

    /// <summary>Strikes off an order whose goods the game gets in this frame.</summary>
    internal static void Settle(int chargeId)
    {
        StrikeOff(chargeId);
        Subscriptions.NoteDelivered(chargeId);
    }

    void Ask(int chargeId)
    {
        if (Profile.Answers.ResultCode is { } code) Decide(code);
        else if (ChargePoint(chargeId) is not { } charge) Decide(Failed);
        else Screen.Show("payment", pays => Decide(pays ? Paid : Cancelled), ("desc", Field(charge, "desc")), ("price", Field(charge, "money")));
    }

    void Decide(string code)
    {
        var chargeId = undecided.Dequeue();
        if (code == Paid) PaidOrders = [.. PaidOrders, chargeId];
        if (Profile.Answers.Never) withheld++;
        else
        {
            // The game pairs answers with its orders by their sequence, so those that got none are closed first.
            for (; withheld > 0; withheld--) Answer(() => NoResult);
            Answer(() =>
            {
                if (code == Paid) Settle(chargeId);
                return code;
            });
        }
        if (undecided.TryPeek(out var next)) Ask(next);
    }

    /// <summary>A repeated answer would be taken for that of the next charge.</summary>
    void Answer(Func<string> code) => Outbox.Reply(Result, code, () => !IsChargeWaiting);

    /// <summary>The SDK has the charge points too; here it reads the game's table.</summary>
    static XElement? ChargePoint(int chargeId) =>
        Content.Load<DataFile>("data/chargeItems") is { } table
            ? XElement.Parse(table.Text).Elements().FirstOrDefault(row => Field(row, "chargeId") == $"{chargeId}")
            : null;

    static string? Field(XElement row, string name) => row.Attribute(name)?.Value ?? row.Element(name)?.Value;
}
