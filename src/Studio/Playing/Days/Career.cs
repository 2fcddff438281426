using Scamper.Game;
using Scamper.Game.Bridge;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Studio.Playing;

/// <summary>One day of a <see cref="Career"/>.</summary>
/// <param name="Income">The coins gained, by source.</param>
/// <param name="Gained">The new things, levels and packs.</param>
public sealed record Day(int Runs, int Metres, Dictionary<string, int> Income, string[] Gained, Belongings AtEnd);

/// <summary>A player who never pays: he starts the game anew each day, runs for twenty minutes, and follows every <see cref="Habit"/>.</summary>
public sealed class Career(Learner player, int seed) : IDisposable
{
    public const float DailySeconds = 20 * 60;

    const float FrameTime = 1 / 30f;

    readonly Sandbox sandbox = new();
    readonly List<Habit> habits = Habit.All();
    Dictionary<string, int> income = [];
    string source = "";

    public List<Day> Days { get; } = [];

    /// <summary>What the player had in the hub when he had last run for less than ten minutes.</summary>
    public Belongings? AfterTenMinutes { get; private set; }

    public void PlayDay()
    {
        var round = StartDay();
        var before = Days.LastOrDefault()?.AtEnd ?? Belongings.Now();
        var (runs, metres, seconds) = (0, 0, 0f);
        Follow(round, habit => habit.InMenu(round), UIPanelNames.MAINUI);
        for (round.ToHub(); ; runs++)
        {
            Follow(round, habit => habit.InHub(round), UIPanelNames.ROLEUI);
            if (Days.Count == 0 && seconds <= DailySeconds / 2) AfterTenMinutes = Belongings.Now();
            if (seconds >= DailySeconds) break;
            var (time, distance) = Run(round, DailySeconds - seconds);
            (seconds, metres) = (seconds + time, metres + distance);
        }
        round.Press(nameof(RoleUI.OnClose)).CloseAllAbove(UIPanelNames.MAINUI);
        Follow(round, habit => habit.InMenu(round), UIPanelNames.MAINUI);
        if (sandbox.Errors.Count > 0) throw new InvalidOperationException($"Day {Days.Count + 1} of seed {seed}: {sandbox.Errors[0]}");
        var now = Belongings.Now();
        Days.Add(new(runs, metres, income, [.. now.GainedSince(before)], now));
    }

    public void Dispose() => sandbox.Dispose();

    Round StartDay()
    {
        income = [];
        source = "daily gifts";
        var round = new Round(sandbox.Start(folder => Launch.Setup(folder), seed * 1000 + Days.Count, TimeSpan.FromDays(Days.Count)));
        GameEventDispatcher.addListener(ItemCountChangeEvent.ITEM_COUNT_CHAGE_EVENT_TAG, (_, evt) =>
        {
            if (evt is ItemCountChangeEvent { itemId: ItemID.Coin, nums: > 0 } gain) Book(source, gain.nums);
        });
        return round.ToMenu();
    }

    /// <summary>Plays a round from the hub back to the hub. A run that outlasts the day's time is ended there.</summary>
    (float Seconds, int Metres) Run(Round round, float secondsLeft)
    {
        var start = Clock.Real;
        round.Start();
        foreach (var habit in habits) habit.InRun(round);
        source = "boxes";
        round.Play(Days.Count < player.BeginnerDays ? Skill.Beginner : player.Practised, secondsLeft, FrameTime);
        var seconds = (float)(Clock.Real - start);
        if (!Round.IsDead) round.Die();
        var (coins, metres) = (AdditionManager.instance!.CoinTotalCalculation(), (int)MobbleUIManager.getInstance().mInf!.GetGameDistance());
        round.GiveUp().CloseAllAbove(UIPanelNames.RESULTUI);
        // The result screen pays the run's coins and its boxes in one step.
        Book("boxes", -coins);
        Book("runs", coins);
        Follow(round, habit => habit.OnResult(round), UIPanelNames.RESULTUI);
        round.Again();
        return (seconds, metres);
    }

    void Follow(Round round, Action<Habit> step, string panel)
    {
        foreach (var habit in habits)
        {
            source = habit.Source;
            step(habit);
            if (!Panels.IsTop(panel)) round.CloseAllAbove(panel);
        }
    }

    void Book(string from, int coins) => income[from] = income.GetValueOrDefault(from) + coins;
}
