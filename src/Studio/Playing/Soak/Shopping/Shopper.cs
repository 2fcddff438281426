using Scamper.Game;
using Scamper.Game.Tools;

namespace Scamper.Studio.Playing;

/// <summary>All views on one phone, for the <see cref="Shopper"/>.</summary>
public sealed record ShoppingCase(string Phone) : Case($"Every button of every panel on {Phone}");

/// <summary>Reads what each button of a view costs and brings, owns exactly that, and presses. What was named must be taken and given.</summary>
public sealed class Shopper
{
    /// <summary>So many rounds with consecutive seeds visit all views on a phone. The monkey's rounds take as long.</summary>
    const int RoundsForAll = 5;

    readonly PanelView view;
    readonly string phone;
    readonly int seed;
    readonly List<string> complaints = [];

    Shopper(PanelView view, string phone, int seed)
    {
        this.view = view;
        this.phone = phone;
        this.seed = seed;
    }

    public static IEnumerable<ShoppingCase> Cases => Launch.Phones.Select(phone => new ShoppingCase(phone));

    /// <summary>Without the samples of widgets, a question for whose answer nobody waits, and a view that needs coins of its own.</summary>
    static IEnumerable<PanelView> Views => PanelView.All
        .Where(view => !view.Name.EndsWith("Sample", StringComparison.Ordinal) && view.Name is not ("ExaminationUI" or "GiftSpecialRoleUI-coins"));

    /// <summary>Visits a share of the views.</summary>
    /// <returns>The complaints, or null.</returns>
    public static string? Run(ShoppingCase row, int seed)
    {
        List<string> complaints = [.. Views.Where((_, index) => (index + seed) % RoundsForAll == 0).SelectMany(view => Visit(view, row.Phone, seed))];
        return complaints.Count == 0 ? null : $"{row.Name}, seed {seed}: {string.Join("\n  ", complaints)}";
    }

    public static List<string> Visit(PanelView view, string phone, int seed = 1)
    {
        var shopper = new Shopper(view, phone, seed);
        foreach (var (button, offer) in shopper.PressWhatNamesNoPrice())
            foreach (var purse in PursesFor(offer)) shopper.Buy(button, purse);
        return shopper.complaints;
    }

    /// <summary>Nothing, and of each price in turn exactly as much as it asks, and one less.</summary>
    static IEnumerable<List<Amount>> PursesFor(Offer offer) =>
        [[], .. offer.Prices.Where(price => !price.IsMoney).SelectMany(price => (List<Amount>[])[[price], [price with { Count = price.Count - 1 }]])];

    /// <summary>Presses these buttons without money and with plenty, in one game for all, and returns the others with their offers.</summary>
    List<(string Button, Offer Offer)> PressWhatNamesNoPrice()
    {
        using var trip = new ShoppingTrip(view, phone, seed);
        if (!trip.CanBegin()) return [];
        var offers = ShoppingTrip.Buttons.Select(button => (Name: button.Key, Offer: Offer.On(button.Value))).ToList();
        List<Amount> plenty = [new(Amount.NameOf(ItemID.Coin), 1_000_000), new(Amount.NameOf(ItemID.Diamond), 100_000)];
        foreach (var (name, offer) in offers)
        {
            if (offer is not null) continue;
            trip.Open([]);
            Press(trip, name, []);
            trip.Open(plenty);
            Press(trip, name, plenty);
        }
        AddErrors(trip);
        return [.. offers.Where(each => each.Offer is not null).Select(each => (each.Name, each.Offer!))];
    }

    /// <summary>Presses a button in a fresh game. Where it still stands afterwards, it must not sell again what the player has now.</summary>
    void Buy(string name, List<Amount> purse)
    {
        using var trip = new ShoppingTrip(view, phone, seed);
        trip.Open(purse);
        if (Press(trip, name, purse))
        {
            trip.Refill(purse);
            Press(trip, name, purse, isAgain: true);
        }
        AddErrors(trip);
    }

    /// <returns>Whether something was paid.</returns>
    bool Press(ShoppingTrip trip, string name, List<Amount> purse, bool isAgain = false)
    {
        if (!ShoppingTrip.Buttons.TryGetValue(name, out var button)) return false;
        var receipt = trip.Press(button);
        var hasPaid = receipt.Taken.Count + receipt.Payments.Count > 0;
        // The second press may find a closed deal.
        if (hasPaid || !isAgain) complaints.AddRange(receipt.Complaints(purse).Select(complaint => $"{Place}, {name} with {Receipt.Join(purse)} {complaint}: {receipt}"));
        return hasPaid;
    }

    void AddErrors(ShoppingTrip trip) => complaints.AddRange(trip.Errors.Select(error => $"{Place}: the log says: {error}"));

    string Place => $"{view.Name} on {phone}";
}
