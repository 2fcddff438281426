using System.Globalization;

namespace Scamper.Game.MapFlow;

/// <summary>The special rows of a level order, which skip rows instead of naming a road. A special row's road number is its kind; its
/// obstacle and decoration numbers are counts of rows to skip.</summary>
static class SpecialRows
{
    /// <summary>The kinds: a skip by chance, one of two skips by chance, the two lessons, and a skip for one side of the cast.</summary>
    public const int MaybeSkip = 0, EitherSkip = 1, Rope = 2, Swim = 3, HeroSkips = 4, AntagonistSkips = 5;

    /// <summary>Takes the row that replaces a special row.</summary>
    /// <param name="lessonsDone">The player's progress at the start of the run. For the chances, each finished lesson counts as a round.</param>
    public static MapConfig? Replace(MapConfig special, MapRandom order, int lessonsDone, bool isAntagonist) => special.mapID switch
    {
        MaybeSkip when Chance(special, lessonsDone) is { } chance => order.SkipMap(Dice.Value < chance ? special.obstacleID : 0),
        EitherSkip when Chance(special, lessonsDone) is { } chance => order.SkipMap(Dice.Value < chance ? special.obstacleID : special.decorationID),
        // A player who has yet to take a lesson skips the rows that need it.
        Rope when RoadLessons.PlayEndlessTimer <= RoadLessons.RopeLessonDue => order.SkipMap(special.decorationID),
        Swim when RoadLessons.PlayEndlessTimer <= RoadLessons.SwimLessonDue => order.SkipMap(special.decorationID),
        HeroSkips when !isAntagonist => order.SkipMap(special.obstacleID),
        AntagonistSkips when isAntagonist => order.SkipMap(special.obstacleID),
        _ => order.GetNextMapContent(),
    };

    /// <summary>The chance that a row gives for this round of its scene.</summary>
    static float? Chance(MapConfig special, int lessonsDone)
    {
        var chances = (special.info ?? "").Split(',');
        var text = chances[Math.Clamp(special.loop + lessonsDone, 0, chances.Length - 1)];
        return float.TryParse(text, CultureInfo.InvariantCulture, out var chance) ? chance : null;
    }
}
