/*
 * Drives the mover by hand, without an obstacle component around it, and checks where its body
 * stands. The constructor sets the owner and the body before Reset, and Run then steps the game
 * before each Update, so that the mover sees the time of the new frame.
 */
using Scamper.Game.Obstacles;

namespace Scamper.Tests;

/// <summary>The mover between two points.</summary>
public sealed class MoverTests : IDisposable
{
    readonly TestGame game = new();
    /// <summary>
    /// The cart stands off the origin and is turned by 90 degrees, so that mixing up local and
    /// world space shows in the results.
    /// </summary>
    readonly SceneObject obstacle = new("Cart") { LocalPosition = new(10, 0, 100), LocalRotation = Maths.Euler(0, 90, 0) };
    readonly MoveObstacleAttribute mover = new() { PointB = new(0, 0, 30), Speed = 15, RoationSmooth = 5 };
    readonly SceneObject body;

    public MoverTests()
    {
        body = new("Body") { Parent = obstacle, LocalPosition = default, LocalRotation = Quaternion.Identity };
        (mover.Self, mover.child) = (obstacle, body);
        mover.Reset();
    }

    public void Dispose() => game.Dispose();

    void Run(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds * 60); frames > 0; frames--)
        {
            game.Step();
            mover.Update();
        }
    }

    /// <summary>Whatever way it faces meanwhile, it stays on its line and comes back.</summary>
    [Theory]
    [InlineData(MoveSpaceType.相对世界位置移动)]
    [InlineData(MoveSpaceType.相对局部位置移动)]
    public void GoesThereAndBackWhileItTurns(MoveSpaceType space)
    {
        mover.spaceType = space;
        float nearest = float.MaxValue, furthest = float.MinValue;
        // At 15 units a second the 30 units take 2 seconds. In 11 seconds that is 165 units or 5.5
        // legs, which ends in the middle of the third way back.
        for (var time = 0f; time < 11; time += 0.1f)
        {
            Run(0.1f);
            var place = body.LocalPosition;
            Assert.Equal(0, place.X, 0.01f);
            (nearest, furthest) = (MathF.Min(nearest, place.Z), MathF.Max(furthest, place.Z));
        }
        Assert.Equal(0, nearest, 0.5f);
        Assert.Equal(30, furthest, 0.5f);
        // Half way back for the third time, and facing the way that it goes.
        Assert.Equal(-1, Vector3.Dot(body.Forward, obstacle.Forward), 0.01f);
    }

    [Fact]
    public void StopsAtTheFarEndUnlessItIsToComeBack()
    {
        (mover.isLoop, mover.RoationSmooth) = (false, 0);
        // 2.5 seconds would be enough for 37.5 units, so it has to stop at 30. With no smoothing
        // it must not turn either.
        Run(2.5f);
        Assert.True(Maths.Same(obstacle.ToWorld(new(0, 0, 30)), body.Position));
        Assert.Equal(obstacle.Rotation, body.Rotation);
        // Reset takes it from the far end back to the start, from where one second leads to 15.
        mover.Reset();
        Run(1);
        Assert.Equal(15, body.LocalPosition.Z, 0.3f);
    }

    [Fact]
    public void ArrivesNowhereWithoutSpeed()
    {
        mover.Speed = 0;
        Run(1);
        Assert.Equal(0, body.LocalPosition.Z, 0.001f);
    }
}
