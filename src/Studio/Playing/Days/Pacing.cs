/*
 * Measures the days played, and a snapshot taken after ten minutes, against fixed aims. Judge
 * yields a text and a verdict for each aim as the caller reads on. Milestones look at one day's
 * closing belongings, while the later aims compare stretches of days through Weeks and Coins. The
 * list must hold the days in order from day 1.
 */
namespace Scamper.Studio.Playing;

/// <summary>The aims for how fast a player who never pays gets on.</summary>
public static class Pacing
{
    public const int AllDays = 21;

    const int DrySpell = 3, Week = 7;

    /// <summary>Every aim that falls due within the days played, and whether it is met.</summary>
    public static IEnumerable<(string Aim, bool IsMet)> Judge(Belongings afterTenMinutes, List<Day> days)
    {
        yield return ("10 minutes: an achievement, and a role at level 3", afterTenMinutes is { Points: > 0, BestRoleLevel: >= 3 });
        (int Day, string Aim, Func<Belongings, bool> IsMet)[] milestones =
        [
            (1, "the first reward pack and a pair of shoes", has => has is { Packs: > 0, Pairs: > 0 }),
            (3, "a second role", has => has.Roles >= 2),
            (5, "a pet that runs along", has => has.HasCompanion),
            (10, "a role at level 5", has => has.BestRoleLevel == 5),
            (AllDays, "4 to 7 roles", has => has.Roles is >= 4 and <= 7),
            (AllDays, "3 to 5 pets", has => has.Pets is >= 3 and <= 5),
            (AllDays, "500 to 950 points", has => has.Points is >= 500 and <= 950),
            (AllDays, "at most half of all that can be bought", has => has.Share <= 0.5f),
            (AllDays, "no more honey than the other pets need", has => has.Honey <= has.HoneyWanted),
        ];
        // Days count from 1, the list from 0. After 5 days the aims for days 1, 3 and 5 are
        // judged, and those for days 10 and 21 are left out.
        foreach (var (day, aim, isMet) in milestones.Where(milestone => milestone.Day <= days.Count))
            yield return ($"day {day}: {aim}", isMet(days[day - 1].AtEnd));
        // 21 days give 19 overlapping spells of three. With fewer than three days there is no
        // spell and the aim counts as met; Max keeps Range from throwing on a negative count.
        yield return (
            $"no {DrySpell} days in a row without something new",
            Enumerable.Range(0, Math.Max(0, days.Count - DrySpell + 1)).All(first => days.GetRange(first, DrySpell).Exists(day => day.Gained.Length > 0)));
        var weeks = Weeks(days);
        // Neighbouring weeks are paired: 21 days give two pairs, fewer than 14 give none.
        foreach (var (last, week) in weeks.Zip(weeks.Skip(1)))
        {
            yield return ($"{Coins(last)} coins in a week rise to {Coins(week)}", Coins(week) > Coins(last));
            yield return ("a new role, pet or pair in the next week", week[^1].AtEnd.Things > last[^1].AtEnd.Things);
        }
        // Multiplying avoids the rounding of an integer division: 200 of 1000 coins pass, 201 do
        // not.
        yield return ("cards bring at most a fifth of the coins", 5 * days.Sum(day => day.Income.GetValueOrDefault("cards")) <= Coins(days));
    }

    /// <summary>The days by week, without a last week that is not over.</summary>
    public static List<Day[]> Weeks(List<Day> days) => [.. days.Chunk(Week).Where(week => week.Length == Week)];

    public static int Coins(IEnumerable<Day> days) => days.Sum(day => day.Income.Values.Sum());
}
