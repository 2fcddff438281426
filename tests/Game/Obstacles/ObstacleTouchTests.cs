/*
 * Checks which gesture gets the runner past each obstacle, and how soon one obstacle can work on
 * him twice. The first test sends him at the same obstacle three times on one road, at a different
 * speed or frame rate each time, so every round has to clear away what the last one left. The
 * second moves him back by hand to time his return.
 */
using Scamper.Game.Bridge;
using Scamper.Game.Obstacles;

namespace Scamper.Tests;

public sealed class ObstacleTouchTests : IDisposable
{
    readonly ObstacleRoad road = new();

    public void Dispose() => road.Dispose();

    /// <summary>At walking pace and at the fastest speed, at many frames a second and at few.</summary>
    [Theory]
    [InlineData("石熊", "", true)]
    [InlineData("石熊", "up", true)]
    [InlineData("石熊", "right", false)]
    [InlineData("跨栏", "", true)]
    [InlineData("跨栏", "down", true)]
    [InlineData("跨栏", "up", false)]
    [InlineData("晾衣绳", "", true)]
    [InlineData("晾衣绳", "up", true)]
    [InlineData("晾衣绳", "down", false)]
    [InlineData("南瓜车", "", true)]
    [InlineData("南瓜车", "left", false)]
    public void HurtsWhoeverDoesNotDoWhatItAsksFor(string name, string answer, bool hurts)
    {
        foreach (var (speed, frame) in (ReadOnlySpan<(float, float)>)[(80, 1 / 60f), (160, 1 / 15f), (300, 1 / 15f)])
        {
            road.Runner.speed = road.Runner.curSpeed = speed;
            // Ends any protection left from a hit in the round before, which would hide the next
            // one.
            road.Runner.SetInvincible(0);
            road.Game.Step(2, frame);
            road.Group.obstacleInfoList.Clear();
            // What comes towards him is there sooner.
            road.Add(name, name == "南瓜车" ? speed + 60 : speed);
            road.Lay();
            var lives = road.Runner.life;
            road.Game.Run(0.6f, frame);
            // The obstacle is about one second away, so the gesture comes some 0.4 seconds before
            // he reaches it.
            if (answer != "") road.Game.Do(Enum.Parse<Gesture>(answer));
            road.Game.Run(1.4f, frame);
            // Exactly one life goes, although the touch may last for several frames.
            Assert.Equal(hurts ? lives - 1 : lives, road.Runner.life);
            road.Group.PutbackObstacles();
            // Locking the middle lane and unlocking it again brings him back from a side step; the
            // second of running below gives him time to get there.
            road.Runner.Lanes.LockShiftPath(0);
            road.Runner.Lanes.UnlockShift();
            road.Game.Run(1);
        }
    }

    /// <summary>He is put back so far that he comes to it again after so many seconds.</summary>
    [Theory]
    [InlineData(1.8f, false)]
    [InlineData(2.2f, true)]
    public void TheSameObstacleCountsAgainAfterTwoSeconds(float seconds, bool counts)
    {
        const float Dash = 0.3f;
        var bear = road.Pool.prefabs[0]!.Prototype.Get<ObstacleComponent>()!;
        // A dash shows in the game mode that a touch counted. Its speed of 1 keeps his pace, so
        // the distance worked out below stays right.
        bear.triggerResult = TriggerResult.加速;
        (bear.triggerData.accSpeed, bear.triggerData.accTime) = (1, Dash);
        road.Add("石熊", 100);
        road.Lay();
        while (Master.gameMode != GameMode.Acc) road.Game.Step();
        road.Runner.Owner.Get<CharacterController>()!.Teleport(road.Game.Place - Maths.Forward * (road.Runner.speed * seconds));
        // Looks in the middle of a possible second dash: for 1.8 seconds at 1.95, when a dash
        // begun at 1.8 would last until 2.1. The first dash is long over.
        road.Game.Run(seconds + Dash / 2);
        Assert.Equal(counts, Master.gameMode == GameMode.Acc);
    }
}
