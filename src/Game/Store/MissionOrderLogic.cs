using System.Text.Json.Nodes;
using Scamper.Game.Platform;

namespace Scamper.Game.Store;

/// <summary>Delivers paid orders that the SDK reports after a restart, when no purchase waits for them any more.</summary>
public sealed class MissionOrderLogic : Component
{
    /// <summary>No real order has a larger count.</summary>
    const int LargestCount = 1000;

    /// <summary>A message of the SDK: a JSON object from charge ids to counts. The report of a single order also has its "goods", which then count.
    /// An entry that cannot be delivered does not hold up the others.</summary>
    public void MissionOrders(string data)
    {
        var report = JsonExtension.ParseObject(data);
        if (report.optString("goods") is { Length: > 0 } goods) OrderGoods.Grant(goods);
        else DeliverAll(report ?? []);
    }

    protected override void OnCreated() => PaymentManager.DeliverGoods = ChargeGoods.Deliver;

    static void DeliverAll(JsonObject orders)
    {
        foreach (var (key, value) in orders)
        {
            if (!int.TryParse(key, out var chargeId) || value.AsInt() is not { } count) continue;
            if (count is < 0 or > LargestCount) EngineLog.Warning($"MissionOrders: the order {chargeId} is skipped, since its count is {count}");
            else Deliver(chargeId, count);
        }
    }

    /// <summary>An order of an older version may have stored its goods. Any other brings what its charge sells.</summary>
    static void Deliver(int chargeId, int count)
    {
        var left = count;
        for (; left > 0 && OrderGoods.TakeOld(chargeId) is { } goods; left--) OrderGoods.Grant(goods);
        if (left > 0 || count == 0) ChargeGoods.Deliver(chargeId, left);
    }
}
