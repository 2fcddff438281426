using System.Xml.Linq;

namespace Scamper.Phone;

/// <summary>Takes charges, one by one and in order. A paid order stays noted until its "1" has been delivered. It is on the disk before, so that a
/// power cut takes back no payment that the player has seen confirmed.</summary>
[Serves(JavaNames.Payments)]
public sealed class Cashier : PhoneService
{
    const string Paid = "1", Failed = "2", Cancelled = "4", NoResult = "-1", PaidOrdersKey = "paidOrders";

    static readonly Address Result = new("JavaInterface", "handleResult");

    /// <summary>The charges that wait for the player's decision; the first one is on the screen.</summary>
    readonly Queue<Order> undecided = new();

    /// <summary>Done when the last paid order is on the disk. All answers wait for it, since none may overtake another.</summary>
    Task noting = Task.CompletedTask;

    string? goods;
    int withheld;

    /// <summary>The charge ids of the <see cref="Noted"/> orders.</summary>
    public static List<int> PaidOrders => Noted.ConvertAll(order => order.Charge);

    /// <summary>The orders that were paid and not reported, oldest first. A damaged entry is skipped.</summary>
    internal static List<Order> Noted
    {
        get => [.. Memory.GetText(PaidOrdersKey).Split(',').Select(Order.Read).OfType<Order>()];
        private set => Memory.SetText(PaidOrdersKey, string.Join(',', value));
    }

    /// <summary>Whether a charge still lacks its answer.</summary>
    bool IsChargeWaiting => undecided.Count > 0 || withheld > 0 || Outbox.HasMessageFor(Result);

    /// <summary>Names what the coming charges bring. The text is noted with each order, and given back if that is reported late.</summary>
    public void setOrderGoods(string text) => goods = text;

    public void doCharge(int chargeId)
    {
        undecided.Enqueue(new(chargeId, goods));
        if (undecided.Count == 1) Ask(chargeId);
    }

    public void doCharge(int chargeId, string channel) => doCharge(chargeId);

    /// <summary>Strikes off an order whose goods the game gets in this frame.</summary>
    internal static void Settle(Order order)
    {
        var orders = Noted;
        orders.Remove(order);
        Noted = orders;
        Subscriptions.NoteDelivered(order.Charge);
    }

    void Ask(int chargeId)
    {
        if (Profile.Answers.ResultCode is { } code) Decide(code);
        else if (ChargePoint(chargeId) is not { } charge) Decide(Failed);
        else Screen.Show("payment", pays => Decide(pays ? Paid : Cancelled), ("desc", Field(charge, "desc")), ("price", Field(charge, "money")));
    }

    void Decide(string code)
    {
        var order = undecided.Dequeue();
        if (code == Paid)
        {
            Noted = [.. Noted, order];
            noting = Settings.FlushAsync();
        }
        if (Profile.Answers.Never) withheld++;
        else
        {
            // The game pairs answers with its orders by their sequence, so those that got none are closed first.
            for (; withheld > 0; withheld--) Answer(() => NoResult);
            Answer(() =>
            {
                if (code == Paid) Settle(order);
                return code;
            });
        }
        if (undecided.TryPeek(out var next)) Ask(next.Charge);
    }

    /// <summary>A repeated answer would be taken for that of the next charge.</summary>
    void Answer(Func<string> code) => Outbox.Reply(Result, code, () => !IsChargeWaiting, after: noting);

    /// <summary>The SDK has the charge points too; here it reads the game's table.</summary>
    static XElement? ChargePoint(int chargeId) =>
        Content.Load<DataFile>("data/chargeItems") is { } table
            ? XElement.Parse(table.Text).Elements().FirstOrDefault(row => Field(row, "chargeId") == $"{chargeId}")
            : null;

    static string? Field(XElement row, string name) => row.Attribute(name)?.Value ?? row.Element(name)?.Value;
}
