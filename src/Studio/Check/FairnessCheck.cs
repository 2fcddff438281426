using Scamper.Game;
using Scamper.Studio.Maps;

namespace Scamper.Studio;

/// <summary>Plays the game itself, over every road with each of its obstacle plans: a good player must get through them all unhurt.</summary>
static class FairnessCheck
{
    /// <param name="watch">Listens to the log of each game that is played.</param>
    public static void Run(IReadOnlyList<RoadMap> maps, string dataFolder, Action watch)
    {
        foreach (var scene in maps.Where(map => map.Scene > 0).GroupBy(map => map.Scene)) Play(scene.Key, [.. scene], dataFolder, watch);
    }

    static void Play(int scene, IReadOnlyList<RoadMap> maps, string dataFolder, Action watch)
    {
        List<MapContent> rows = [];
        var setup = Launch.Setup(dataFolder, run: scene);
        var host = new QuietHost(setup with
        {
            Start = () =>
            {
                watch();
                setup.Start();
                var order = MapManager.Instance!.mapRandom;
                rows = [.. RowsFor(order.mapContentArrList.Where(list => list.SceneID == scene).SelectMany(list => list.mapContents), maps)];
                order.mapContentArrList = [new() { SceneID = scene, mapContents = rows }];
                AssetManager.self!.life = int.MaxValue;
            },
        });
        while (Master.gameState != GameState.Running) host.Step();
        var (chain, runner) = (MapManager.Instance!, PlayerControl.self!);
        while (chain.passMapCount == 0) host.Step();
        while (chain.passMapCount <= rows.Count) RunOver(host, chain, runner, maps);
    }

    /// <summary>Every road with every plan at its own speed, and whatever else the level order asks for.</summary>
    static IEnumerable<MapContent> RowsFor(IEnumerable<MapContent> order, IReadOnlyList<RoadMap> maps) =>
        maps.SelectMany(map => Enumerable.Range(1, map.Plans).Select(plan => new MapContent { mapID = map.Id, obstacleID = plan, speed = map.Speed }))
            .Concat(order.Where(row => row.type == MapType.指定))
            .DistinctBy(row => (row.mapID, row.obstacleID, row.speed));

    static void RunOver(QuietHost host, MapManager chain, PlayerControl runner, IReadOnlyList<RoadMap> maps)
    {
        var (road, row, next) = (chain.passMapCount, chain.curMapConfig!, chain.nextMapConfig!);
        var map = MapOf(row);
        var player = new Foresight(
            [.. Danger.On(map, row.obstacleID, row.speed), .. Danger.On(MapOf(next), next.obstacleID, next.speed).Select(danger => danger.Behind(map.Length))],
            row.speed);
        var place = 0f;
        while (chain.passMapCount == road)
        {
            player.Play(runner, place);
            var lives = runner.life;
            host.Step();
            if (runner.life < lives) EngineLog.Error($"{map.Name}: a good player who runs at {row.speed} is hurt by obstacle plan {row.obstacleID} in line {LineAt(map, place)}");
            place = chain.curGround is null ? place + runner.speed * runner.speedMulti() * Clock.Delta : runner.groundTrackInfo.GetDistanceFromStart();
        }

        RoadMap MapOf(MapConfig row) => maps.First(map => map.Id == row.mapID);
    }

    static int LineAt(RoadMap map, float place) => map.Rows.Last(square => square.Start <= MathF.Max(0, place)).Row.Line;
}
