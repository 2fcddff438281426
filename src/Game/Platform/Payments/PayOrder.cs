namespace Scamper.Game.Platform;

/// <summary>One request for a payment. It keeps all that its result needs, since another request may start before that result comes.</summary>
sealed class PayOrder(chargeConfig charge, ChargeItem? entry, ChargeItemContent row, int requestCode, CallBack_Void_BII? callback)
{
    public chargeConfig Charge => charge;

    /// <summary>Null for a charge that is paid directly, whose caller delivers the goods.</summary>
    public ChargeItem? Entry => entry;

    public ChargeItemContent Row => row;
    public int RequestCode => requestCode;
    public CallBack_Void_BII? Callback => callback;

    /// <summary>The frame in which the order went to the SDK, or null before that.</summary>
    public int? SentInFrame { get; set; }

    public bool Closed { get; set; }

    /// <summary>What the order brings if that is not what its charge sells, as <see cref="PromisedGoods"/> lists it.</summary>
    public string? Promised { get; set; }

    public string Goods => Promised ?? $"{charge.chargeId}";

    /// <summary>Adds the items of an item charge or a bundle to the inventory. False for any other order.</summary>
    public bool Deliver()
    {
        if (entry?.type == ChargeType.ITEM) Inventory.Items.AddItem(entry.itemId, row.nums);
        else if (entry?.type == ChargeType.MULTIPLE) entry.content.ForEach(part => Inventory.Items.AddItem(part.itemId, part.nums));
        else return false;
        return true;
    }
}
