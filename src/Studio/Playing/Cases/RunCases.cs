/*
 * Lists the cases that play on the road: runs by country, revives, first lessons and boss fights
 * for the monkey, and a kill around the first run. The properties only describe the cases; the
 * play happens when their lambdas are called. A case either starts in a run through Launch.Setup,
 * or walks a Round from the menu through the hub.
 */
using Scamper.Game;
using Scamper.Game.App;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;

namespace Scamper.Studio.Playing;

public static class RunCases
{
    public static IEnumerable<MonkeyCase> Runs =>
        from country in (int[])[1, 2, 3, 4] select new MonkeyCase($"Runs in country {country}") { Setup = folder => Launch.Setup(folder, run: country) };

    /// <summary>A death is undone at once, so that the monkey's next press can fall into the very frame of a revive.</summary>
    public static IEnumerable<MonkeyCase> Revives =>
    [
        new("Revives in the snow")
        {
            Setup = folder => Launch.Setup(folder, run: 4),
            Steer = _ =>
            {
                if (Death.Open is { } death) death.Revive();
            },
        },
    ];

    public static IEnumerable<MonkeyCase> Lessons =>
        [new("A new player's first runs") { WayIn = host => new Round(host).ToMenu(withLessons: true).ToHub().Start() }];

    public static IEnumerable<KillCase> Kills =>
    [
        new("The first run comes again until it is done, and then the rope's lesson")
        {
            WayIn = host => new Round(host).ToMenu(withLessons: true).ToHub().Start(),
            Scene = host =>
            {
                // Only the end of the guide stops this loop, so the bot has to be good enough to
                // finish it.
                for (var bot = new Bot(host, Skill.Perfect); GameUI.is_Guide;) bot.Step(Clock.LongestFrame);
            },
            MustHold = host =>
            {
                // Taken before the new run starts, so that it shows what the kill has left.
                var next = RoadLessons.PlayEndlessTimer;
                new Round(host).ToMenu(withLessons: true).ToHub().Start(waitsOutOffer: false);
                var road = MapManager.Instance!.nextMap!.Name;
                var isFirstRun = road == AssetManager.self!.GuideMapList[0].ObjectName;
                // With next at 0 the road must be the first guide road; with any other value it
                // must be a different one.
                return isFirstRun == (next == 0) ? null : $"the run begins with {road}, and lesson {next} is next";
            },
        },
    ];

    public static IEnumerable<MonkeyCase> Fights =>
        from type in (BossType[])[BossType.ForestBoss, BossType.CityBoss]
        select new MonkeyCase($"Fights against the {type}")
        {
            WayIn = host =>
            {
                var round = new Round(host).ToMenu();
                // The boss is set up in the menu, before the run starts.
                BossGame.LeadTo(type);
                round.ToHub().Start();
            },
            MustHold = () => Scenes.FindAll<FightingBoss>().Count > 1 ? "There are two bosses" : null,
        };
}
