/*
 * Plays particle effects on the test game's clock and follows IsPlaying through running out,
 * stopping, clearing and switching off and on. Make builds the effects, and game.Run moves their
 * time.
 */
namespace Scamper.Tests;

public sealed class ParticleTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    static Particles Make(Action<Particles> set)
    {
        // The object stays off until the settings are made, so the effect first comes on with them
        // in place.
        var thing = new SceneObject("effect") { Active = false };
        var made = thing.Add<Particles>();
        set(made);
        thing.Active = true;
        return made;
    }

    [Fact]
    public void AnEffectPlaysItsTimeAndCanBePlayedAgain()
    {
        var effect = Make(made => (made.StartDelay, made.Duration, made.Lifetime) = (0.5f, 1, 0.5f));
        // Delay 0.5, duration 1 and lifetime 0.5 add up to 2 seconds: 1.4 lies within them, 2.1
        // beyond.
        game.Run(1.4f);
        Assert.True(effect.IsPlaying);
        game.Run(0.7f);
        Assert.False(effect.IsPlaying);
        effect.Play();
        game.Run(0.2f);
        Assert.True(effect.IsPlaying);
        Assert.Equal(0.2f, effect.Time, 2);

        effect.Stop();
        Assert.False(effect.IsPlaying);
    }

    [Fact]
    public void ALoopingOneGoesOnUntilItIsStoppedAndCleared()
    {
        var effect = Make(made => (made.Looping, made.Rate, made.Burst) = (true, 0, 5));
        game.Run(10);
        Assert.True(effect.IsPlaying);
        effect.Stop();
        Assert.True(effect.IsPlaying);
        // Stop alone leaves a burst effect playing; it takes Clear to end it at once.
        effect.Clear();
        Assert.False(effect.IsPlaying);

        // Switched off and on it begins anew, unless it waits to be played.
        effect.Owner.Active = false;
        effect.Owner.Active = true;
        Assert.True(effect.IsPlaying);
        Assert.False(Make(made => made.PlaysAtOnce = false).IsPlaying);
    }
}
