namespace Scamper.Tests;

public sealed class CommonToolsTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void AnEffectTellsHowLongItTakes()
    {
        var effect = new SceneObject("effect");
        SceneObject a = new("a") { Parent = effect }, b = new("b") { Parent = effect };
        Particles[] systems = [effect.Add<Particles>(), a.Add<Particles>(), b.Add<Particles>()];
        systems[0].Looping = true;
        (systems[1].Emitting, systems[1].Duration) = (false, 2);
        (systems[2].StartDelay, systems[2].Duration, systems[2].Lifetime) = (0.5f, 1, 3);
        game.Run(0.5f);
        Assert.Equal(3.5f, CommonTools.PlayEffect(effect));
        Assert.All(systems, system => Assert.Equal((true, 0), (system.IsPlaying, system.Time)));
        CommonTools.StopEffect(effect);
        Assert.All(systems, system => Assert.False(system.IsPlaying));
        Assert.Equal(b, CommonTools.FindChildByName(effect, "b"));
        Assert.Equal(effect, CommonTools.FindChildByName(effect, "effect"));
    }

    [Fact]
    public void ShufflingLosesNothing()
    {
        Assert.Equal(Enumerable.Range(3, 100), CommonTools.RandomRange(3, 102).Order());
        Assert.Equal([3], CommonTools.RandomRange(3, 3));
        Assert.Empty(CommonTools.RandomRange(3, 2));
        Assert.Equal([1, 2, 3], CommonTools.RandomArrayElements([3, 2, 1])!.Order());
        Assert.Equal([1, 2], CommonTools.CombineArrays([1], null, [2]));
    }
}
