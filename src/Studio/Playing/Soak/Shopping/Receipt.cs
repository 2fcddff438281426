using Scamper.Game.Platform;

namespace Scamper.Studio.Playing;

/// <summary>What came of a press.</summary>
/// <param name="Offer">What the button had offered, or if it named no price, the first question.</param>
/// <param name="Questions">What was offered on the way, such as missing diamonds.</param>
/// <param name="Payments">The payments in money, as the phone's page named them.</param>
/// <param name="Taken">What was taken from the inventory.</param>
/// <param name="Gained">What was added to it. An item that has risen to a higher level stands here with 0.</param>
/// <param name="Missing">Goods that were offered and that the player does not have now.</param>
/// <param name="LedOn">Whether the press has led to another screen.</param>
sealed record Receipt(Offer? Offer, List<Offer> Questions, List<Offer> Payments, List<Amount> Taken, List<Amount> Gained, List<Amount> Missing, bool LedOn)
{
    /// <summary>What the press did other than was named.</summary>
    /// <param name="purse">What the player had before.</param>
    public IEnumerable<string> Complaints(List<Amount> purse)
    {
        if (Offer is null)
        {
            if (Taken.Exists(taken => taken.IsCurrency)) yield return "takes something without a price";
            yield break;
        }
        var canPay = Offer.Prices.Exists(price => purse.Exists(owned => owned.What == price.What && owned.Count >= price.Count));
        var topUps = Payments.Where(payment => payment.Goods.Exists(good => Offer.Prices.Exists(price => price.What == good.What))).ToList();
        var direct = Payments.Except(topUps).Select(payment => payment.Prices[0]).ToList();
        if (Taken.Count + direct.Count > 1) yield return "takes more than one price";
        if (Taken.Except(Offer.Prices).Any() || direct.Except(Offer.Prices).Except(Questions.SelectMany(asked => asked.Prices)).Any()) yield return "takes another price";
        if (canPay && Payments.Count > 0) yield return "asks for money from a player who has the price";
        if (canPay ? Taken.Count == 0 : Offer.Prices.Exists(price => price.IsMoney) && Payments.Count == 0) yield return "does not sell at its price";
        if (topUps.Count > MostTopUps(purse)) yield return "asks for more payments than the largest packs need";
        if (Taken.Count + direct.Count == 0) yield break;
        if (Missing.Count > 0) yield return $"does not bring {Join(Missing)}";
        else if (Gained.TrueForAll(gained => topUps.Count > 0 && gained.IsCurrency) && (Offer.Goods.Count > 0 || !LedOn)) yield return "brings nothing new";
    }

    public override string ToString() =>
        $"{Offer?.ToString() ?? "no offer"}: takes {Join(Taken)}, is paid {Join(Payments)}, brings {Join(Gained)}{(LedOn ? ", leads on" : "")}";

    /// <summary>As few as the largest pack allows, or two, since two small packs can cost less than a large one.</summary>
    int MostTopUps(List<Amount> purse)
    {
        if (Offer!.Prices.Find(price => !price.IsMoney) is not { Item: { } currency } price) return 0;
        var largest = PaymentManager.instance.getChargeItemInfo(currency.itemId, 0)?.content[^1].nums ?? int.MaxValue;
        var missing = price.Count - purse.Find(owned => owned.What == price.What).Count;
        return Math.Max(2, (int)Math.Ceiling((double)missing / largest));
    }

    public static string Join<T>(List<T> parts) => parts.Count == 0 ? "nothing" : string.Join(" and ", parts);
}
