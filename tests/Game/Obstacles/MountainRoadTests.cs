/*
 * Takes the runner onto one mountain road and checks how he falls, chooses a way or meets the boss
 * there. On builds a run of equal roads and lets a perfect bot play until he stands on the wanted
 * one; the test then goes on with or without the bot. Places are compared in the road's own space,
 * since the road may lie turned in the world.
 */
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Studio.Playing;
using static Scamper.Tests.RealRoad;

namespace Scamper.Tests;

/// <summary>The gaps, the fork and the boss of the mountains, on their real roads.</summary>
public sealed class MountainRoadTests
{
    const int Gaps = 13, Fork = 14, Ridge = 16;

    /// <summary>Runs until the runner steps onto a road, which comes again and again. The chain itself counts a fork only from its ways on.</summary>
    static RealRoad On(int number, float speed, out SceneObject road)
    {
        var run = new RealRoad(3, [.. Enumerable.Repeat(Row(number, number == Gaps ? 1 : 0, speed), 8)]);
        var bot = new Bot(run.Game.Player, Skill.Perfect);
        run.RunUntil(() => Chain.nextMap!.Name.StartsWith($"Road_3_{number}"), bot);
        // A lambda cannot capture an out parameter, so the condition below uses a local copy. It
        // also keeps hold of this road when the chain moves on to its next one.
        var next = road = Chain.nextMap!;
        run.RunUntil(() => next.ToLocal(Runner.Owner.Position).Z > 20, bot);
        return run;
    }

    [Theory]
    [InlineData(-1, 100, "End")]
    [InlineData(1, 100, "End2")]
    [InlineData(0, 100, null)]
    [InlineData(0, 1, null)]
    public void TheNextRoadJoinsTheWayThatHeHasTakenOrHasBeenSentDown(int lane, int lives, string? exit)
    {
        using var run = On(Fork, 150, out var fork);
        Runner.life = lives;
        // Steers one lane at a time and gives each gesture 0.3 seconds to take effect. No bot
        // plays along, as it would steer against this.
        for (; Runner.Lanes.curPath != lane; run.Game.Run(0.3f)) Runner.SetGestureId(Runner.Lanes.curPath < lane ? Gesture.right : Gesture.left);

        run.RunUntil(() => Master.gameState == GameState.Die || fork.ToLocal(Runner.Owner.Position).Z > 900);
        // In the middle lane he runs into the fork and loses one life; on either side he loses
        // none.
        Assert.Equal(exit is null ? lives - 1 : lives, Runner.life);
        if (lives == 1)
        {
            // With his only life gone he has died. He is revived and the game is set running by
            // hand, so that he can be sent down one of the ways.
            Runner.SurrectionPlayer();
            Master.gameState = GameState.Running;
        }

        run.RunUntil(() => fork.ToLocal(Runner.Owner.Position).Z > 1300);
        var end = fork.FindPath(fork.ToLocal(Runner.Owner.Position).X < 0 ? "End" : "End2")!;
        // Without a given exit this compares the name with itself, so either way is allowed. What
        // counts then is that the next road joins the way he is on.
        Assert.Equal(exit ?? end.Name, end.Name);
        var way = end.Position;
        run.RunUntil(() => Vector3.Distance(Runner.Owner.Position, way) < 25);
        run.Game.Run(1);
        Assert.Equal(GameState.Running, Master.gameState);
        // A second beyond the exit he still runs at its height, so there was road under him.
        Assert.Equal(way.Y, Runner.Owner.Position.Y, 1f);
        Assert.Empty(run.Game.Errors);
    }

    [Fact]
    public void AGapTakesEveryLifeOfWhoeverDoesNotJump()
    {
        using var run = On(Gaps, 130, out var road);
        Runner.life = 100;

        // No bot jumps for him here. He has 100 lives, so only a fall that takes them together can
        // end the run this soon.
        run.RunUntil(() => Master.gameState == GameState.Die);

        Assert.InRange(road.ToLocal(Runner.Owner.Position).Z, 18 * 16, 40 * 16);
        Assert.True(road.ToLocal(Runner.Owner.Position).Y < -1, "he died on the road");
    }

    [Fact]
    public void TheMountainBossComesAndGoesWithoutAFight()
    {
        using var run = On(Ridge, 140, out var road);
        var (bot, life) = (new Bot(run.Game.Player, Skill.Perfect), Runner.life);
        run.RunUntil(() => Scenes.FindAll<BossShanControl>().Count == 1, bot);
        var boss = Scenes.FindAll<BossShanControl>().Single();
        var hasDropped = false;

        // The condition is asked again as the run goes on, so the mode is checked for as long as
        // the boss is there, and one bomb seen at any time is enough.
        run.RunUntil(() =>
        {
            Assert.Equal((GameMode.NormalRun, false), (Master.gameMode, Chain.Fight.isInbossScene));
            hasDropped = hasDropped || Scenes.FindAll<Collider>().Exists(thing => thing.Owner.Tag == "Dead_bomb");
            return !boss.Alive();
        }, bot, 1 / 30f);

        // The boss has gone while the runner is still on the same road, and the bot has lost no
        // life to it.
        Assert.Equal((true, road, life), (hasDropped, Chain.curMap, Runner.life));
        Assert.Empty(run.Game.Errors);
    }

    [Fact]
    public void TheMountainBossStaysAwayFromTheAntagonist()
    {
        const int Sawrick = 9;
        using var run = On(Ridge, 140, out var road);
        AssetManager.self!.roleId = Sawrick;
        var gate = road.GetAllBelow<MountainBossGate>().Single(gate => !gate.sendsOff).Owner;
        Assert.True(Runner.IsRoleQorv());

        // The dot product is the distance beyond the gate along its own direction, so this runs
        // until he is 50 units past it, whichever way the road points.
        run.RunUntil(() => Vector3.Dot(gate.Forward, Runner.Owner.Position - gate.Position) > 50, new Bot(run.Game.Player, Skill.Perfect));

        Assert.Empty(Scenes.FindAll<BossShanControl>());
    }
}
