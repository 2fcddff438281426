namespace Scamper.Game.Platform;

/// <summary>The text that tells what an order brings. The SDK keeps it with the order, and gives it back if it reports the order after a restart.
/// It is a list, joined by ",": a bare number stands for what the charge of that id sells, "type_id_num" is a reward entry.</summary>
static class OrderGoods
{
    /// <summary>Where older versions stored the goods of discounts and monthly packs, by charge and oldest first.</summary>
    const string OldKey = "promised_goods_";
    const char OldSeparator = '|';

    public static bool Brings(string goods, int chargeId) => goods.Split(',').Any(part => NumberText.Read(part) == chargeId);

    public static void Grant(string goods)
    {
        List<string> rewards = [];
        foreach (var part in goods.Split(','))
            if (NumberText.Read(part) is { } chargeId) PaymentManager.DeliverGoods?.Invoke(chargeId, 1);
            else rewards.Add(part);
        if (rewards.Count > 0) Rewards.GrantText(string.Join(',', rewards));
    }

    /// <summary>Takes out the goods of an order that an older version has begun; null where it stored none.</summary>
    public static string? TakeOld(int chargeId)
    {
        var stored = PlayerUtils.GetString(OldKey + chargeId, "").Split(OldSeparator, StringSplitOptions.RemoveEmptyEntries);
        if (stored is not [var oldest, .. var rest]) return null;
        PlayerUtils.Save(OldKey + chargeId, string.Join(OldSeparator, rest));
        return oldest;
    }
}
