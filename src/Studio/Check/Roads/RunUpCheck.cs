/*
 * Plays the game headless with a perfect bot and logs each detour or run-up that goes wrong. Run
 * starts the game, ends both football lessons, and then sends the same bot first through the
 * detours and then through the match. Both parts drive the game's shared objects and static state,
 * so they must run one after the other.
 */
using Scamper.Game;
using Scamper.Game.Bridge;
using Scamper.Game.Football;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Studio.Maps;
using Scamper.Studio.Playing;

namespace Scamper.Studio;

/// <summary>Has a good player dribble through every run-up of a match and every plan of the detour, which must also lead him back.</summary>
static class RunUpCheck
{
    /// <summary>The scene number of the detours' roads. They are in no country's order.</summary>
    public const int Scene = 5;

    /// <summary>No detour takes longer, in seconds.</summary>
    const float Longest = 60;

    public static void Run(IReadOnlyList<RoadMap> maps, string dataFolder, Action watch)
    {
        // The caller's watch is put before the setup's own start action, so it runs first.
        var setup = Launch.Setup(dataFolder, "Game");
        var bot = new Bot(new HeadlessHost(setup with { Start = watch + setup.Start }), Skill.Perfect);
        while (Master.gameState != GameState.Running) bot.Step();
        FootballLessons.WorldCupTutorialEnd();
        FootballLessons.ShootGoalTutorialEnd();
        RunDetours(bot, maps);
        RunMatch(bot);
    }

    static void RunDetours(Bot bot, IReadOnlyList<RoadMap> maps)
    {
        var (chain, runner) = (MapManager.Instance!, PlayerControl.self!);
        var order = chain.dribbleMapRandom!;
        var list = order.mapContentArrList[0];
        // Random rows are opened up and each road is kept once, so one pass covers them all. The
        // plan counts below share the indexes of this list, and a road without a map throws there.
        List<MapContent> roads = [.. list.mapContents.SelectMany(row => OrderCheck.RoadsOf(order, row)).DistinctBy(row => row.mapID)];
        var plans = roads.ConvertAll(road => maps.First(map => map.Scene == Scene && map.Id == road.mapID).Plans);
        // The highest plan count sets the number of passes, and a road with fewer plans repeats
        // its last one. With counts of 4 and 2, the third pass uses plans 3 and 2.
        for (var plan = 1; plan <= plans.Max(); plan++)
        {
            list.mapContents = [.. roads.Select((road, i) => new MapContent { mapID = road.mapID, obstacleID = Math.Min(plan, plans[i]), speed = road.speed })];
            Take(FootballDetour.Dribble, $" with plan {plan}");
        }
        Take(FootballDetour.HitBall);
        Take(FootballDetour.BonusRoad);

        void Take(FootballDetour detour, string how = "")
        {
            // Lives and deadline are noted before the detour begins. A detour that runs out of
            // time gets only that error, even if it also cost a life.
            var (lives, end) = (runner.life, Clock.Time + Longest);
            GoldenBall.Enter(detour);
            while ((chain.IsWorldCupMode || chain.IsOnBonusRoad) && Clock.Time < end) bot.Step();
            if (Clock.Time >= end) EngineLog.Error($"The detour {detour}{how} does not lead back");
            else if (runner.life < lives) EngineLog.Error($"The detour {detour}{how} hurts a good player");
        }
    }

    static void RunMatch(Bot bot)
    {
        var run = MobbleUIManager.getInstance().mInf!;
        run.OnMenu();
        run.StartGame1(GAME_TYPE.WorldCup);
        var match = AssetManager.self!.worldCupRoad!.GetBelow<ShootPenalty>()!;
        // Stages can share groups, so the loop takes each distinct group once.
        var groups = Enumerable.Range(0, Tournament.Stages).SelectMany(stage => match.ObstaclesOf(stage, false).Concat(match.ObstaclesOf(stage, true)));
        foreach (var group in groups.Distinct())
        {
            // The last group may have left the game in the state Die, so the match is reset and
            // set running again for each group. Otherwise the loop below would end before its
            // first step.
            match.ResetGame();
            match.ShowObstacle([group], 0);
            Master.gameState = GameState.Running;
            while (Master.gameState == GameState.Running && Master.gameMode != GameMode.FIFA) bot.Step();
            if (Master.gameState == GameState.Die)
                EngineLog.Error($"matchRoad: {group.Owner.Name} stops a good player at {PlayerControl.self!.Owner.Position:F0}");
        }
    }
}
