using System.Text.Json.Nodes;

namespace Scamper.Phone;

/// <summary>Reports the orders that an earlier game paid for and never heard of.</summary>
[Serves(JavaNames.Operations)]
public sealed class LateOrders : PhoneService
{
    static readonly Address Delivery = new("SDKLinkUI", "MissionOrders");

    List<Order> unreported = [];

    internal override void OnStarted() => unreported = Cashier.Noted;

    /// <summary>Sends each order by itself, since several codes ignore the count. It is struck off in the frame, and so in the save, of its goods.</summary>
    internal void Report()
    {
        foreach (var order in unreported)
            Outbox.Send(Delivery, () =>
            {
                Cashier.Settle(order);
                var report = new JsonObject { [$"{order.Charge}"] = "1" };
                if (order.Goods is not null) report["goods"] = order.Goods;
                return report.ToJsonString();
            });
        unreported = [];
    }
}
