namespace Scamper.Game.LevelData;

interface ILendingPool
{
    string Name { get; }

    /// <summary>How many things the pool has made.</summary>
    int AllocatedCount { get; }

    void ReturnAll();

    void Clear();
}

/// <summary>An arena pool: it lends objects, grows when all are out, and takes them all back at once.</summary>
sealed class LendingPool<T> : ILendingPool
{
    readonly Func<T> make;
    readonly Action<T>? clean;
    readonly List<T> allocated = [];
    int allocatedIndex;

    public LendingPool(string name, int size, Func<T> make, Action<T>? clean = null)
    {
        Name = name;
        this.make = make;
        this.clean = clean;
        while (allocated.Count < size) allocated.Add(make());
    }

    public string Name { get; }

    public int AllocatedCount => allocated.Count;

    public T GetNew()
    {
        if (allocatedIndex == allocated.Count) allocated.Add(make());
        return allocated[allocatedIndex++];
    }

    public void ReturnAll()
    {
        if (clean is not null)
            for (var i = 0; i < allocatedIndex; i++) clean(allocated[i]);
        allocatedIndex = 0;
    }

    public void Clear()
    {
        allocated.Clear();
        allocatedIndex = 0;
    }
}
