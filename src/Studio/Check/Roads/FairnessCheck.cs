using Scamper.Game;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;
using Scamper.Studio.Maps;
using Scamper.Studio.Playing;

namespace Scamper.Studio;

/// <summary>Plays the game itself over every road with each of its obstacle plans:
/// a good player must get through them all unhurt, from whichever lane he comes, and whether he takes what is offered or not.</summary>
public static class FairnessCheck
{
    static readonly string[] Lanes = ["left", "middle", "right"];

    /// <summary>One job for each country. Together they take most of the content check's time.</summary>
    /// <param name="watch">Listens to the log of each game that is played.</param>
    public static IEnumerable<Action> Jobs(IReadOnlyList<RoadMap> maps, string dataFolder, Action watch) =>
        maps.Where(map => map is { Scene: > 0 and not RunUpCheck.Scene, Plans: > 0 }).GroupBy(map => map.Scene)
            .Select(Action (scene) => () => Play(scene.Key, [.. scene], dataFolder, watch));

    static void Play(int scene, IReadOnlyList<RoadMap> maps, string dataFolder, Action watch)
    {
        List<MapContent> rows = [], offering = [];
        var setup = Launch.Setup(dataFolder, "Game", scene);
        var host = new HeadlessHost(setup with
        {
            Seed = scene,
            Start = () =>
            {
                watch();
                setup.Start();
                var order = MapManager.Instance!.mapRandom;
                var ordered = order.mapContentArrList.Where(list => list.SceneID == scene).SelectMany(list => list.mapContents);
                rows = [.. RowsFor(ordered.SelectMany(row => OrderCheck.RoadsOf(order, row)), maps)];
                offering = rows.FindAll(row => maps.First(map => map.Id == row.mapID).Things.Any(ChangesMode));
                order.mapContentArrList = [new() { SceneID = scene, mapContents = [.. ForEachLane(rows), .. ForEachLane(offering), .. rows] }];
                order.firstList = order.SceneID = 1;
                AssetManager.self!.life = int.MaxValue;
            },
        });
        var bot = new Bot(host, Skill.Perfect);
        while (MapManager.Instance!.passMapCount == 0) bot.Step();
        // In the mountains a flight would put roads of its own between the rows.
        MapManager.Instance.themeId = Theme.Forest;
        // The roads between two countries are run here like all others, without loading the next country.
        SceneLoadManager.self!.isLoading = true;
        foreach (var (greed, count) in (ReadOnlySpan<(Greed, int)>)[(Greed.TakesNone, rows.Count), (Greed.TakesAll, offering.Count)])
        {
            bot.Greed = greed;
            for (var i = 0; i < Lanes.Length * count; i++) RunOver(bot, i / count - 1, maps);
        }

        static IEnumerable<MapContent> ForEachLane(List<MapContent> rows) => Lanes.SelectMany(_ => rows);
    }

    /// <summary>Whether the runner can take or leave a thing, and goes on in another way if he takes it.</summary>
    static bool ChangesMode(RoadThing thing) =>
        thing.Prototype?.Components.Any(part => part is FlyItem or AccItem or HighJumpItem or TitanItem or TigerDriveItem) == true;

    /// <summary>Every road with every plan at its own speed, and whatever else the level order asks of these roads.</summary>
    static IEnumerable<MapContent> RowsFor(IEnumerable<MapContent> order, IReadOnlyList<RoadMap> maps) =>
        maps.SelectMany(map => Enumerable.Range(1, map.Plans).Select(plan => new MapContent { mapID = map.Id, obstacleID = plan, speed = map.Speed }))
            .Concat(order.Where(row => maps.Any(map => map.Id == row.mapID)))
            .DistinctBy(row => (row.mapID, row.obstacleID, row.speed));

    static void RunOver(Bot bot, int lane, IReadOnlyList<RoadMap> maps)
    {
        var (chain, runner) = (MapManager.Instance!, PlayerControl.self!);
        var (road, row) = (chain.passMapCount, chain.curMapConfig!);
        var map = maps.First(map => map.Id == row.mapID);
        runner.Lanes.LockShiftPath(lane);
        runner.Lanes.UnlockShift();
        while (chain.passMapCount == road)
        {
            var lives = runner.life;
            bot.Step();
            if (runner.life >= lives) continue;
            var line = LineAt(map, chain.curMap!.ToLocal(runner.Owner.Position));
            var who = $"whoever comes from the {Lanes[lane + 1]} lane at {row.speed}{(bot.Greed == Greed.TakesAll ? " and takes what is offered" : "")}";
            if (Master.gameState != GameState.Die) map.Complain(line, $"obstacle plan {row.obstacleID} hurts {who}");
            else
            {
                map.Complain(line, $"there is no way across for {who}");
                runner.ropeFlap.OnExit();
                runner.SurrectionPlayer();
                Master.gameState = GameState.Running;
            }
        }
    }

    static int LineAt(RoadMap map, Vector3 place) =>
        map.Rows.MinBy(square => Vector3.Distance(map.PoseAt(square.Start + MapRow.Length / 2).Position, place)).Row.Line;
}
