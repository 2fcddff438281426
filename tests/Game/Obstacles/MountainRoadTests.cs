using Scamper.Game.Bridge;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;
using Scamper.Studio.Playing;
using static Scamper.Tests.RealRoad;

namespace Scamper.Tests;

/// <summary>The gaps, the fork and the boss of the mountains, on their real roads.</summary>
public sealed class MountainRoadTests
{
    const int Gaps = 13, Fork = 14, Ridge = 16;

    /// <summary>Runs until the runner is on a road, which then comes again and again.</summary>
    static RealRoad On(int road, float speed)
    {
        var run = new RealRoad(3, [.. Enumerable.Repeat(Row(road, road == Gaps ? 1 : 0, speed), 8)]);
        run.RunUntil(() => Chain.curMap!.Name.StartsWith($"Road_3_{road}"), new Bot(run.Game.Player, Skill.Perfect));
        return run;
    }

    [Theory]
    [InlineData(Gesture.left, 100, "End")]
    [InlineData(Gesture.right, 100, "End2")]
    [InlineData(null, 100, null)]
    [InlineData(null, 1, null)]
    public void TheNextRoadJoinsTheWayThatHeHasTakenOrHasBeenSentDown(Gesture? move, int lives, string? exit)
    {
        using var run = On(Fork, 150);
        var fork = Chain.curMap!;
        Runner.life = lives;
        if (move is { } gesture) Runner.SetGestureId(gesture);

        run.RunUntil(() => Master.gameState == GameState.Die || fork.ToLocal(Runner.Owner.Position).Z > 900);
        Assert.Equal(exit is null ? lives - 1 : lives, Runner.life);
        if (lives == 1) Runner.SurrectionPlayer();

        run.RunUntil(() => Master.gameState == GameState.Running && fork.ToLocal(Runner.Owner.Position).Z > 1300);
        var end = fork.FindPath(fork.ToLocal(Runner.Owner.Position).X < 0 ? "End" : "End2")!;
        Assert.Equal(exit ?? end.Name, end.Name);
        var way = end.Position;
        run.RunUntil(() => Vector3.Distance(Runner.Owner.Position, way) < 25);
        run.Game.Run(1);
        Assert.Equal((GameState.Running, way.Y), (Master.gameState, MathF.Round(Runner.Owner.Position.Y - way.Y) + way.Y));
        Assert.Empty(run.Game.Errors);
    }

    [Fact]
    public void AGapTakesEveryLifeOfWhoeverDoesNotJump()
    {
        using var run = On(Gaps, 130);
        var road = Chain.curMap!;
        Runner.life = 100;

        run.RunUntil(() => Master.gameState == GameState.Die);

        Assert.InRange(road.ToLocal(Runner.Owner.Position).Z, 18 * 16, 40 * 16);
        Assert.True(road.ToLocal(Runner.Owner.Position).Y < -1, "he died on the road");
    }

    [Fact]
    public void TheMountainBossComesAndGoesWithoutAFight()
    {
        using var run = On(Ridge, 140);
        var (bot, road, life) = (new Bot(run.Game.Player, Skill.Perfect), Chain.curMap, Runner.life);
        run.RunUntil(() => Scenes.FindAll<BossShanControl>().Count == 1, bot);
        var boss = Scenes.FindAll<BossShanControl>().Single();
        var hasDropped = false;

        run.RunUntil(() =>
        {
            Assert.Equal((GameMode.NormalRun, false), (Master.gameMode, Chain.isInbossScene));
            hasDropped = hasDropped || Scenes.FindAll<Collider>().Exists(thing => thing.Owner.Tag == "Dead_bomb");
            return !boss.Alive();
        }, bot, 1 / 30f);

        Assert.Equal((true, road, life), (hasDropped, Chain.curMap, Runner.life));
        Assert.Empty(run.Game.Errors);
    }
}
