using Scamper.Game;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Studio.Maps;
using Scamper.Studio.Playing;

namespace Scamper.Studio;

/// <summary>Plays the game itself over every road with each of its obstacle plans:
/// a good player must get through them all unhurt, from whichever lane he comes.</summary>
static class FairnessCheck
{
    static readonly string[] Lanes = ["left", "middle", "right"];

    /// <param name="watch">Listens to the log of each game that is played.</param>
    public static void Run(IReadOnlyList<RoadMap> maps, string dataFolder, Action watch)
    {
        foreach (var scene in maps.Where(map => map.Scene > 0).GroupBy(map => map.Scene)) Play(scene.Key, [.. scene], dataFolder, watch);
    }

    static void Play(int scene, IReadOnlyList<RoadMap> maps, string dataFolder, Action watch)
    {
        List<MapContent> rows = [];
        var setup = Launch.Setup(dataFolder, run: scene);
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
                order.mapContentArrList = [new() { SceneID = scene, mapContents = rows }];
                AssetManager.self!.life = int.MaxValue;
            },
        });
        var bot = new Bot(host, Skill.Perfect);
        while (MapManager.Instance!.passMapCount == 0) bot.Step();
        for (var lane = -1; lane <= 1; lane++)
            for (var i = 0; i < rows.Count; i++) RunOver(bot, lane, maps);
    }

    /// <summary>Every road with every plan at its own speed, and whatever else the level order asks for.</summary>
    static IEnumerable<MapContent> RowsFor(IEnumerable<MapContent> order, IReadOnlyList<RoadMap> maps) =>
        maps.SelectMany(map => Enumerable.Range(1, map.Plans).Select(plan => new MapContent { mapID = map.Id, obstacleID = plan, speed = map.Speed }))
            .Concat(order)
            .DistinctBy(row => (row.mapID, row.obstacleID, row.speed));

    static void RunOver(Bot bot, int lane, IReadOnlyList<RoadMap> maps)
    {
        var (chain, runner) = (MapManager.Instance!, PlayerControl.self!);
        var (road, row) = (chain.passMapCount, chain.curMapConfig!);
        var map = maps.First(map => map.Id == row.mapID);
        runner.LockShiftPath(lane);
        runner.UnlockShift();
        while (chain.passMapCount == road)
        {
            var lives = runner.life;
            bot.Step();
            if (runner.life >= lives) continue;
            var line = LineAt(map, chain.curMap!.ToLocal(runner.Owner.Position));
            EngineLog.Error($"{map.Name}, line {line}: obstacle plan {row.obstacleID} hurts whoever comes from the {Lanes[lane + 1]} lane at {row.speed}");
        }
    }

    static int LineAt(RoadMap map, Vector3 place) =>
        map.Rows.MinBy(square => Vector3.Distance(map.PoseAt(square.Start + MapRow.Length / 2).Position, place)).Row.Line;
}
