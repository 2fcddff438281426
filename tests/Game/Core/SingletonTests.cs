/*
 * Checks with an empty component type that a singleton belongs to the first one added, and that it
 * is released when that one is destroyed or the game restarts.
 */
namespace Scamper.Tests;

/// <summary>Components of which a scene holds one.</summary>
public sealed class SingletonTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    public sealed class Board : MonoBehaviorSingleton<Board>;

    [Fact]
    public void TheFirstSingletonStaysWhenASecondOneComesAndGoes()
    {
        // This read of a missing instance causes the first error expected below.
        Assert.Null(Board.Instance);
        var first = new SceneObject("first").Add<Board>();
        var second = new SceneObject("second").Add<Board>();
        Assert.Equal(["Missing Singleton 'Board'", "Two instances of the same singleton 'second:Board'"], game.Errors);
        // The duplicate must go without taking the first one's registration along.
        second.Owner.DestroyNow();
        Assert.Equal((first, true), (Board.Instance, Board.IsInitialized()));
        first.Owner.DestroyNow();
        Assert.Equal((null, false), (Board.Instance, Board.IsAvailable()));
        new SceneObject("third").Add<Board>();
        game.Restart();
        Assert.True(Board.Destroyed);
    }
}
