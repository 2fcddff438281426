namespace Scamper.Game.Platform;

/// <summary>The goods of orders that bring more than their charge's own: a discount, or a monthly pack with a role for free. They are stored
/// before the payment starts, and taken out by whoever learns that it was paid: the order itself, or the report at a later start of an order that
/// was cut off. A list of goods is joined by ",". A bare number stands for what the charge of that id brings, "type_id_num" is a reward entry.</summary>
static class PromisedGoods
{
    const string Key = "promised_goods_";
    const char Separator = '|';

    public static void Add(int chargeId, string goods) => Save(chargeId, [.. Stored(chargeId), goods]);

    public static void Remove(int chargeId, string goods)
    {
        var promises = Stored(chargeId);
        if (promises.Remove(goods)) Save(chargeId, promises);
    }

    /// <summary>Takes out the oldest promise of a charge; null where none is stored.</summary>
    public static string? Take(int chargeId)
    {
        if (Stored(chargeId) is not [var oldest, ..]) return null;
        Remove(chargeId, oldest);
        return oldest;
    }

    public static void Grant(string goods)
    {
        List<string> rewards = [];
        foreach (var part in goods.Split(','))
            if (NumberText.Read(part) is { } chargeId) PaymentManager.DeliverGoods?.Invoke(chargeId, 1);
            else rewards.Add(part);
        if (rewards.Count > 0) Rewards.GrantText(string.Join(',', rewards));
    }

    static List<string> Stored(int chargeId) =>
        [.. PlayerUtils.GetString(Key + chargeId, "").Split(Separator, StringSplitOptions.RemoveEmptyEntries)];

    static void Save(int chargeId, List<string> promises) => PlayerUtils.Save(Key + chargeId, string.Join(Separator, promises));
}
