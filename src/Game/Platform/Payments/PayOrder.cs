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

    /// <summary>What the order brings, as <see cref="OrderGoods"/> lists it: at first what its charge sells.</summary>
    public string Goods { get => field ?? $"{charge.chargeId}"; set; }

    /// <summary>Whether the order brings what a charge sells. One charge serves the upgrades of many items, so there the item counts too.</summary>
    public bool Brings(int chargeId, int itemId) =>
        OrderGoods.Brings(Goods, chargeId) && (entry?.type is not (ChargeType.UPGRADE or ChargeType.ONEKEY_UPGRADE) || row.itemId == itemId);

    /// <summary>Adds the items of an item charge or a bundle to the inventory. False for any other order.</summary>
    public bool Deliver()
    {
        if (entry?.type == ChargeType.ITEM) Inventory.Items.AddItem(entry.itemId, row.nums);
        else if (entry?.type == ChargeType.MULTIPLE) entry.content.ForEach(part => Inventory.Items.AddItem(part.itemId, part.nums));
        else return false;
        return true;
    }
}
