using Scamper.Game.Platform;

namespace Scamper.Game.Store;

/// <summary>Delivers paid orders that the SDK reports after a restart, when no purchase waits for them any more.</summary>
public sealed class MissionOrderLogic : Component
{
    /// <summary>No real order has a larger count.</summary>
    const int LargestCount = 1000;

    /// <summary>A message of the SDK: a JSON object from charge ids to counts. An entry that cannot be delivered does not hold up the others.</summary>
    public void MissionOrders(string data)
    {
        foreach (var (key, value) in JsonExtension.ParseObject(data) ?? [])
        {
            if (!int.TryParse(key, out var chargeId) || value.AsInt() is not { } count) continue;
            if (count is < 0 or > LargestCount) EngineLog.Warning($"MissionOrders: the order {chargeId} is skipped, since its count is {count}");
            else Deliver(chargeId, count);
        }
    }

    protected override void OnCreated() => PaymentManager.DeliverGoods = ChargeGoods.Deliver;

    /// <summary>An order with promised goods brings those, and any other its charge's own.</summary>
    static void Deliver(int chargeId, int count)
    {
        var left = count;
        for (; left > 0 && PromisedGoods.Take(chargeId) is { } promised; left--) PromisedGoods.Grant(promised);
        if (left > 0 || count == 0) ChargeGoods.Deliver(chargeId, left);
    }
}
