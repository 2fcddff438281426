/*
 * Plays the forest's and the snow's special roads and checks what they do to the runner, how they
 * look when they come back, and in what order and at what speed the roads are dealt out. ForestRun
 * starts a named road and the bot plays it until a mode or a count of passed roads is reached. The
 * later tests leave the single road: ten seeded rounds collect what a good player meets, and forty
 * orders are drawn without being run. Settings that shape a round, such as the country, the seed
 * or the lesson count, are made before the start or Init that uses them.
 */
using Scamper.Game;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>The forest's roads for the modes, and what its level order makes of them.</summary>
public sealed class SpecialRoadTests : IDisposable
{
    readonly ForestRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void AGiantsBarsStandAgainWhenHisRoadComesBack()
    {
        run.Start("13_0");
        // Keeps hold of this very road, so its bars can still be read after it has been put away.
        var road = run.Chain.nextMap!;
        var before = Bars();
        run.PlayUntil(() => run.Chain.passMapCount == 2);
        Assert.Equal(100, run.Runner.life);
        // No bar may stand where any bar stood before, so the giant has moved them all.
        Assert.Empty(before.Intersect(Bars()));
        // A new start on another road puts the old ones away, and that must set the bars upright
        // again.
        run.Start("1_0");
        Assert.Equal(before, Bars());

        // Positions relative to the parent stay comparable when the road as a whole is moved.
        List<Vector3> Bars() => [.. road.GetAllBelow<PushedBar>(true).Select(bar => bar.Owner.LocalPosition)];
    }

    [Fact]
    public void TheRainbowPaysAndGivesBackTheRoadAsHeLeftIt()
    {
        run.Start("17_1");
        run.PlayUntil(() => Master.gameMode == GameMode.CaiHong);
        var (left, coins, obstacles) = (run.Place, run.Runner.PlayCoin, Obstacles());
        run.PlayUntil(() => Master.gameMode != GameMode.CaiHong);
        Assert.InRange(run.Place.Z - left.Z, 20, 70);
        Assert.InRange(run.Runner.PlayCoin - coins, 60, 300);
        Assert.Equal(1, run.Chain.passMapCount);
        // The obstacles noted before the rainbow must be found among those present now, at exactly
        // the same places. More may have been added meanwhile.
        Assert.Subset(Obstacles(), obstacles);
        Assert.Empty(run.Errors);

        static HashSet<Vector3> Obstacles() => [.. Scenes.FindAll<ObstacleComponent>().Select(obstacle => obstacle.Owner.Position)];
    }

    [Fact]
    public void ASwimmerIsRevivedTwoHundredBackAndNobodyChasesHim()
    {
        run.Start("20_0");
        // He dies in a side lane, so an x of 0 after the revive shows that he was put back in the
        // middle.
        run.PlayUntil(() => run.Runner.IsSwimming && run.Runner.Lanes.curPath == 1);
        run.Runner.Wounds.DoHurt();
        Assert.False(HunterControl.self!.Owner.Active);
        run.Runner.StopPlayerBlink();
        run.Runner.SetDead(DeadMode.Hithead);
        var died = run.Place;
        run.Revive();
        Assert.Equal((0, -200, true), (MathF.Round(run.Place.X), MathF.Round(run.Place.Z - died.Z), run.Runner.IsSwimming));
    }

    [Theory]
    [InlineData("16_0", GameMode.SinglePlankBridge)]
    [InlineData("18_0", GameMode.RopeFlap)]
    public void AFlyerMissesNoWayOverAGorge(string road, GameMode mode)
    {
        run.Start(road);
        run.Runner.StartFly(50, 30, 30, 1);
        // From a side lane he is not in line with the middle, and must still end his flight on the
        // bridge or the rope.
        run.Runner.MoveLeft();
        run.Until(() => Master.gameMode != GameMode.Fly);
        Assert.Equal(mode, Master.gameMode);
        run.PlayUntil(() => run.Chain.passMapCount == 2 || Master.gameState == GameState.Die);
        Assert.Equal(GameState.Running, Master.gameState);
    }

    [Theory]
    [InlineData(Theme.Forest, 2)]
    [InlineData(Theme.Snow, 0)]
    public void TheTimeByWhichHazardsGrowCountsOnTemplateRoadsOnly(int country, float seconds)
    {
        Launch.TakeRoadsOf(country);
        run.Start();
        run.PlayUntil(() => run.Chain.passMapCount == 1);
        // Steps clear of the border between two roads before measuring.
        run.Run(0.5f);
        var before = run.Runner.playTime;
        run.Run(2);
        // Over two seconds of running the time grows by 2 in the forest and by 0 in the snow.
        Assert.Equal(seconds, run.Runner.playTime - before, 0.1f);
    }

    [Fact]
    public void TheSnowsSealWaitsAgainWhenItsRoadComesBackAndEachRideEndsOnThatRoad()
    {
        Launch.TakeRoadsOf(Theme.Snow);
        // Road 4_1 comes first and third, so its second visit shows whether the seal waits again.
        // The rides must end at counts 1 and 3, before the road between them or the last one
        // begins.
        run.Chain.mapRandom.mapContentArrList.First(list => list.SceneID == Theme.Snow).mapContents =
            [.. ((string[])["A:4_1:150", "A:1_1:150", "A:4_1:150", "A:1_1:150"]).Select(MapContent.Parse)];
        run.Start();
        foreach (var road in (int[])[1, 3])
        {
            run.PlayUntil(() => run.Runner.IsDriverSeal());
            run.PlayUntil(() => !run.Runner.IsDriverSeal());
            Assert.Equal(road, run.Chain.passMapCount);
        }
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void TheGiantsGateEndsHisWalkAndNoFlightAboveIt()
    {
        run.Start("13_0");
        run.PlayUntil(() => Master.gameMode == GameMode.Titan);
        run.PlayUntil(() => Master.gameMode == GameMode.NormalRun);
        // The walk ends while the giant's road is still the current one.
        Assert.Equal(1, run.Chain.passMapCount);

        run.Start("13_0");
        run.Until(() => run.Chain.passMapCount == 1);
        // This time he is in the air when he passes the gate, and the flight must outlast it.
        run.Runner.StartFly(50, 30, 30, 1);
        run.Until(() => run.Chain.passMapCount == 2);
        Assert.Equal(GameMode.Fly, Master.gameMode);
    }

    [Fact]
    public void TenFirstRoundsShowAGoodPlayerEverything()
    {
        // The names come from several sources: game modes, the two words chosen in
        // MeetInTenRounds, calls noted in Screens.Asked, and the coin box.
        string[] all =
        [
            "Fly", "Acc", "HighJump", "Titan", "DriveTiger", "MonkeyJump", "SinglePlankBridge", "RopeFlap", "swimming", "seal", "CaiHong",
            "StartMagnet", "StartDoubleCoin", "CoinBox",
        ];
        Assert.Empty(all.Except(MeetInTenRounds()));
        Assert.Empty(run.Errors);
    }

    HashSet<string> MeetInTenRounds()
    {
        HashSet<string> met = [];
        // Consecutive seeds give correlated draws, so the ten are drawn themselves.
        var seeds = new Random(1);
        for (var round = 0; round < 10; round++)
        {
            var seed = seeds.Next();
            // Seeded before the start, so that a seed named in a failure repeats the whole round.
            Dice.Seed(seed);
            run.Start();
            var bot = new Bot(run.Host, Skill.Good) { Greed = Greed.TakesAll };
            HashSet<string> specials = [];
            // A round may end in death; its finds still count, but the checks on special roads and
            // length below apply only to rounds he survived.
            while (run.Chain.passMapCount < 13 && Master.gameState == GameState.Running)
            {
                Assert.True(run.Runner.RunTime < 175, $"Seed {seed} is stuck on {run.Chain.curMap} in {Master.gameMode}");
                bot.Step(ForestRun.Frame);
                // The order matters: a ride on the seal counts as seal even in water, and swimming
                // comes before the mode's own name.
                met.Add(run.Runner.IsDriverSeal() ? "seal" : run.Runner.IsSwimming ? "swimming" : Master.gameMode.ToString());
                if (run.Chain.curMap!.GetBelow<CoinBox>() is { IsOpen: true }) met.Add(nameof(CoinBox));
                // The third part of the name is the road's number, so a name such as a_b_17_1
                // gives 17. A set counts a road once, however many frames he spends on it.
                if (run.Chain.curMap.Name.Split('_') is [_, _, var road, ..] && int.Parse(road) is >= 13 and <= 22) specials.Add(road);
                met.UnionWith(Screens.Asked);
                Screens.Asked.Clear();
            }
            Assert.True(specials.Count == 4 || Master.gameState != GameState.Running, $"Seed {seed} has lost a special road: {string.Join(' ', specials)}");
            Assert.True(run.Runner.RunTime > 95 || Master.gameState != GameState.Running, $"A round of {run.Runner.RunTime} s");
        }
        return met;
    }

    /// <param name="done">How many lessons the player has behind him.</param>
    /// <param name="never">Roads that he is not to meet yet.</param>
    [Theory]
    [InlineData(0, 18, 19, 20, 21, 22)]
    [InlineData(3)]
    public void RoundsAreAsLongAndAsFastAsPromised(int done, params int[] never)
    {
        Screens.Answers[nameof(MobbleGameInf.IsGuide)] = done == 0;
        RoadLessons.PlayEndlessTimer = done;
        // Init comes after the lesson count and the answer have been set, so the order is made for
        // that player.
        run.Chain.Init();
        var order = run.Chain.mapRandom;
        for (var round = 0; round < 40; round++)
        {
            List<MapConfig> rows = [];
            // Nothing is played here: the order goes back to its beginning, and each call deals
            // one row until it reports the end.
            for (order.SetMapContentToFirst(1); !order.IsSceneMapFinished();) rows.Add(run.Chain.Chooser.AddNextMapConfig(order)!);
            Assert.DoesNotContain(rows, row => never.Contains(row.mapID));
            // Pairs each row with the one after it. Roads 5, 7, 7 give the pairs 5-7 and 7-7, and
            // the second would fail.
            Assert.DoesNotContain(rows.Zip(rows.Skip(1)), pair => pair.First.mapID == pair.Second.mapID);
            if (done == 0) continue;
            Assert.InRange(rows.Count, 12, 15);
            // The last row is left out, as the promised speed does not cover it.
            Assert.All(rows.SkipLast(1), row => Assert.InRange(row.speed, 140, 160));
        }
    }
}
