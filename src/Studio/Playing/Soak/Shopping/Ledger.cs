namespace Scamper.Studio.Playing;

/// <summary>Notes what is taken from the inventory and added to it.</summary>
sealed class Ledger : IDisposable
{
    readonly List<(string Name, int Level)> levels = Levels;
    readonly List<Amount> taken = [], added = [];

    public Ledger() => GameEventDispatcher.addListener(ItemCountChangeEvent.ITEM_COUNT_CHAGE_EVENT_TAG, Note);

    public List<Amount> Taken => [.. taken];

    /// <summary>An item that has risen to a higher level stands here with 0.</summary>
    public List<Amount> Gained => [.. added, .. Levels.Except(levels).Select(raised => new Amount(raised.Name, 0))];

    static List<(string Name, int Level)> Levels => [.. Amount.Goods.Select(item => (item.name, item.Level))];

    /// <summary>Whether a good has not come. One that a player can have only once may have been his before.</summary>
    public bool Lacks(Amount good) => good.IsUnique
        ? good.Item!.Count == 0
        : added.Where(item => item.What == good.What).Sum(item => item.Count) < good.Count;

    public void Dispose() => GameEventDispatcher.removeListener(ItemCountChangeEvent.ITEM_COUNT_CHAGE_EVENT_TAG, Note);

    void Note(object? sender, GameEvent news)
    {
        var change = (ItemCountChangeEvent)news;
        if (change.nums == 0 || Amount.Goods.FirstOrDefault(item => item.itemId == (int)change.itemId) is not { } item) return;
        (change.nums < 0 ? taken : added).Add(new(item.name, Math.Abs(change.nums)));
    }
}
