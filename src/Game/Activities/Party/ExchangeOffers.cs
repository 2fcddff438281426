using Scamper.Game.Progression;

namespace Scamper.Game.Activities;

/// <summary>The three offers of the exchange, which are stored, and the pool from which one that is taken is replaced.</summary>
public sealed class ExchangeOffers
{
    const string m_SaveItemId = "WINTER_PARTY_DISPLAY_ITEM_INDEX";
    const int None = -1;

    /// <summary>The offers with which a party begins.</summary>
    public static readonly int[] initExchangeItemid = [7, 6, 3];

    readonly FragmentExchangeData?[] shown;
    readonly List<FragmentExchangeData> m_undisplayItemDataList;

    /// <summary>Reads the stored offers, and only then draws for the positions that have none, so that no offer stands twice.</summary>
    public ExchangeOffers()
    {
        m_undisplayItemDataList =
            [.. FragmentExchangeManager.instance!.m_FragmentExchangeMap.Values.Where(offer => !IsSpent(offer)).OrderBy(offer => offer.id)];
        shown = [.. Positions.Select(TakeStored)];
        foreach (var position in Positions)
            if (shown[position] is null) Draw(position);
    }

    public static IEnumerable<int> Positions => Enumerable.Range(0, initExchangeItemid.Length);

    /// <summary>Whether no position has a stored offer, as before the first start.</summary>
    public static bool AreUnset => Positions.All(position => StoredAt(position) == None);

    /// <summary>None where the pool had nothing left for a position.</summary>
    public FragmentExchangeData? this[int position] => shown[position];

    public static void Reset()
    {
        foreach (var position in Positions) Store(position, initExchangeItemid[position]);
    }

    /// <summary>Whether an offer could be taken once, and was.</summary>
    public static bool IsSpent(FragmentExchangeData offer) => offer.isOnce == 1 && FragmentExchangeManager.GetExchangeTimes(offer.id) > 0;

    /// <summary>Books the offer of a position as taken. Should the game end before <see cref="Replace"/>, the next opening draws for it.</summary>
    public void MarkTaken(int position)
    {
        if (shown[position] is { isOnce: 1 } offer && !IsSpent(offer)) FragmentExchangeManager.SaveExchangeTimes(offer.id);
        Store(position, None);
    }

    /// <summary>Draws another offer, unless the pool is empty. The old one returns to the pool only afterwards, so it cannot follow itself.</summary>
    public void Replace(int position)
    {
        var old = shown[position];
        if (Draw(position) && old is not null && !IsSpent(old)) m_undisplayItemDataList.Add(old);
    }

    FragmentExchangeData? TakeStored(int position) =>
        m_undisplayItemDataList.Find(offer => offer.id == StoredAt(position)) is { } stored && m_undisplayItemDataList.Remove(stored) ? stored : null;

    bool Draw(int position)
    {
        if (m_undisplayItemDataList.Count == 0) return false;
        var offer = shown[position] = Dice.Take(m_undisplayItemDataList);
        Store(position, offer.id);
        return true;
    }

    static int StoredAt(int position) => PlayerUtils.GetInt(m_SaveItemId + position, None);

    static void Store(int position, int id) => PlayerUtils.Save(m_SaveItemId + position, id);
}
