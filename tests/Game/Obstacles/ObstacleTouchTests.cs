using Scamper.Game.Bridge;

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
            road.Runner.SetInvincible(0);
            road.Game.Step(2, frame);
            road.Group.obstacleInfoList.Clear();
            // What comes towards him is there sooner.
            road.Add(name, name == "南瓜车" ? speed + 60 : speed);
            road.Lay();
            var lives = road.Runner.life;
            road.Game.Run(0.6f, frame);
            if (answer != "") road.Game.Do(Enum.Parse<Gesture>(answer));
            road.Game.Run(1.4f, frame);
            Assert.Equal(hurts ? lives - 1 : lives, road.Runner.life);
            road.Group.PutbackObstacles();
            road.Runner.Lanes.LockShiftPath(0);
            road.Runner.Lanes.UnlockShift();
            road.Game.Run(1);
        }
    }
}
