namespace Scamper.Studio.Playing;

/// <summary>Something that the bot does in its days of play besides running. Every class derived from this one takes part by itself,
/// and coins that arrive while it acts count as its income. Each step may leave pop-ups open; they are closed with Escape.</summary>
public abstract class Habit
{
    /// <summary>The habit's name in the table of income.</summary>
    public abstract string Source { get; }

    /// <summary>Habits act in rising order. Those that collect come before those that spend, which have 10 and more.</summary>
    public virtual int Order => 0;

    public static List<Habit> All() =>
    [
        .. typeof(Habit).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Habit)) && !type.IsAbstract)
            .Select(type => (Habit)Activator.CreateInstance(type)!).OrderBy(habit => habit.Order).ThenBy(habit => habit.Source, StringComparer.Ordinal),
    ];

    /// <summary>Called in the menu after the day's start, and again after the day's last run.</summary>
    public virtual void InMenu(Round round) { }

    /// <summary>Called in the hub before each run, and after the day's last.</summary>
    public virtual void InHub(Round round) { }

    /// <summary>Called when a run has begun.</summary>
    public virtual void InRun(Round round) { }

    /// <summary>Called on the result screen of each run.</summary>
    public virtual void OnResult(Round round) { }

    protected static int Owned(ItemID item) => ItemManager.CountOf(item);
}
