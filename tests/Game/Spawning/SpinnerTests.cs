using Scamper.Game.Spawning;
using Scamper.Game.Spawning.Dormant;

namespace Scamper.Tests;

public sealed class SpinnerTests : IDisposable
{
    readonly RunningGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void GoldTurnsOnlyWhileItIsSeen()
    {
        var wheel = new SceneObject("Wheel") { LocalPosition = game.Place + new Vector3(0, 10, 50) };
        wheel.Add<MeshView>().Mesh = Quad.Mesh;
        wheel.Add<GoldRot>();
        Assert.True(Turns());
        game.Run(3);
        Assert.False(Turns());
        game.Runner.Owner.Position -= new Vector3(0, 0, 400);
        game.Run(1);
        Assert.True(Turns());

        bool Turns()
        {
            game.Step();
            var before = wheel.LocalRotation;
            game.Step();
            return wheel.LocalRotation != before;
        }
    }

    [Fact]
    public void AGiftTurnsForItsTime()
    {
        var gift = new SceneObject("Gift") { Active = false };
        var turning = gift.Add<lipinrotate>();
        (turning.starttime, turning.endtime) = (1, 2.25f);
        gift.Active = true;
        game.Run(0.95f);
        Assert.Equal(0, gift.Angles.Y, 0.1f);
        game.Run(5);
        Assert.InRange(gift.Angles.Y, 78, 102);
    }
}
