namespace Scamper.Tests;

/// <summary>Listeners that add, remove, announce and fail from inside a call.</summary>
public sealed class EventTests : IDisposable
{
    readonly TestGame game = new();
    readonly List<string> heard = [];

    public void Dispose() => game.Dispose();

    OnGameEvent Listener(string name, Action? also = null) => (_, _) =>
    {
        heard.Add(name);
        also?.Invoke();
    };

    string Tell(string tag = "tag")
    {
        heard.Clear();
        GameEventDispatcher.dispatcherEvent(null, new(tag));
        return string.Join(" ", heard);
    }

    [Fact]
    public void ChangesDuringADispatchCountFromTheNextOneOn()
    {
        OnGameEvent late = Listener("late"), added = Listener("added"), first = null!;
        first = Listener("first", () =>
        {
            GameEventDispatcher.removeListener("tag", first);
            GameEventDispatcher.removeListener("tag", late);
            GameEventDispatcher.addListener("tag", added);
        });
        foreach (var listener in (OnGameEvent[])[first, first, late]) GameEventDispatcher.addListener("tag", listener);
        Assert.Equal("first late", Tell());
        Assert.Equal("added", Tell());
        GameEventDispatcher.dispatcherEvent(null, null);
    }

    [Fact]
    public void AFailingListenerIsLoggedAndTheOthersAreStillCalled()
    {
        OnGameEvent closed = Listener("closed");
        GameEventDispatcher.addListener("tag", Listener("bad", () => throw new InvalidOperationException("broken screen")));
        GameEventDispatcher.addListener("tag", closed);
        Assert.Equal("bad closed", Tell());
        Assert.Single(game.Errors, text => text.Contains("broken screen"));
        GameEventDispatcher.removeListener("tag", closed);
        Assert.Equal("bad", Tell());
    }

    [Fact]
    public void ADispatchInsideAnotherSkipsNobody()
    {
        OnGameEvent first = null!;
        first = Listener("first", () =>
        {
            GameEventDispatcher.removeListener("tag", first);
            GameEventDispatcher.dispatcherEvent(null, new("inner"));
            // The inner one has ended, the outer one still walks the list.
            GameEventDispatcher.removeListener("tag", first);
        });
        GameEventDispatcher.addListener("tag", first);
        GameEventDispatcher.addListener("tag", Listener("second"));
        GameEventDispatcher.addListener("tag", Listener("third"));
        GameEventDispatcher.addListener("inner", Listener("inner"));
        Assert.Equal("first inner second third", Tell());
        Assert.Equal("second third", Tell());
    }

    [Fact]
    public void AListenerRemovedAndAddedAgainDuringADispatchStays()
    {
        OnGameEvent screen = null!;
        screen = Listener("screen", () =>
        {
            // Closed and destroyed, it goes twice.
            GameEventDispatcher.removeListener("tag", screen);
            GameEventDispatcher.removeListener("tag", screen);
            GameEventDispatcher.addListener("tag", screen);
        });
        GameEventDispatcher.addListener("tag", screen);
        Assert.Equal(("screen", "screen"), (Tell(), Tell()));
    }

    [Fact]
    public void ADispatchAllocatesNothing()
    {
        var calls = 0;
        for (var i = 0; i < 3; i++)
        {
            var own = i;
            GameEventDispatcher.addListener("tag", (_, _) => calls += own);
        }
        var evt = new GameEvent("tag");
        Garbage.Ends(() =>
        {
            calls = 0;
            for (var i = 0; i < 1000; i++) GameEventDispatcher.dispatcherEvent(null, evt);
        });
        Assert.Equal(3000, calls);
    }
}
