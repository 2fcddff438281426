namespace Scamper.Phone;

/// <summary>Reports the orders that an earlier game paid for and never heard of.</summary>
[Serves(JavaNames.Operations)]
public sealed class LateOrders : PhoneService
{
    /// <summary>The revive and the iOS subscription: the game has no order code for them, so an order that was cut off is void.</summary>
    static readonly int[] WithoutCode = [20, Subscriptions.IosCharge];

    static readonly Address Delivery = new("SDKLinkUI", "MissionOrders");

    List<int> unreported = [];

    internal override void OnStarted() => unreported = Cashier.PaidOrders;

    /// <summary>Sends each order by itself, since several codes ignore the count. It is struck off in the frame, and so in the save, of its goods.</summary>
    internal void Report()
    {
        foreach (var chargeId in unreported)
            Outbox.Send(Delivery, () =>
            {
                if (WithoutCode.Contains(chargeId))
                {
                    Cashier.StrikeOff(chargeId);
                    return null;
                }
                Cashier.Settle(chargeId);
                return $$"""{"{{chargeId}}":"1"}""";
            });
        unreported = [];
    }
}
