/*
 * Feeds touches and keys to a running game and checks which gesture the runner holds afterwards,
 * or whether a double tap asked the meta-game for a shield. The constructor puts him into Titan
 * mode, where a gesture stays with him until it is read. Input is only queued by calls such as
 * Press and Move, and it is the following Step that makes the game look at it.
 */
using Scamper.Game.Bridge;

namespace Scamper.Tests;

public sealed class GestureTests : IDisposable
{
    static readonly Vector2 Middle = new(360, 500);

    readonly RunningGame game = new(screens: true);

    public GestureTests()
    {
        // Gestures wait here, so that they can be looked at.
        game.Runner.SetMode(GameMode.Titan);
        game.Step();
    }

    Gesture Gesture => game.Runner.GetGestureId();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A swipe has to be longer than 19 and counts at 21. The longer axis decides, and a tie such
    /// as (40, 40) goes to the vertical one.
    /// </summary>
    [Theory]
    [InlineData(0, 21, Gesture.up)]
    [InlineData(0, -21, Gesture.down)]
    [InlineData(-21, 0, Gesture.left)]
    [InlineData(21, 5, Gesture.right)]
    [InlineData(19, 0, Gesture.none)]
    [InlineData(40, 40, Gesture.up)]
    [InlineData(40, 30, Gesture.right)]
    public void ReadsSwipes(float x, float y, Gesture expected)
    {
        game.Player.Swipe(Middle, Middle + new Vector2(x, y));
        Assert.Equal(expected, Gesture);
    }

    [Fact]
    public void HearsAFlickThatIsOverWithinAFrame()
    {
        // The whole touch, from press to release, is queued before the first step, so the game
        // never sees the finger resting on the screen.
        game.Player.Press(Middle);
        game.Player.Move(Middle + new Vector2(0, 15));
        game.Player.Move(Middle + new Vector2(0, 80));
        game.Player.Release(Middle + new Vector2(0, 80));
        game.Step(3);
        Assert.Equal(Gesture.up, Gesture);
    }

    /// <summary>A finger that came while nobody listened is measured from where it is heard first, not from where another one was.</summary>
    [Fact]
    public void ForgetsATouchThatIsOver()
    {
        game.Player.Press(Middle);
        game.Step();
        game.Player.Release(Middle);
        game.Step(2);
        Master.gameState = GameState.Pause;
        // This finger comes down during the pause, 200 above the earlier one. Measured from there
        // it would be a swipe up as soon as the run goes on.
        game.Player.Press(Middle + new Vector2(0, 200));
        game.Step(2);
        Master.gameState = GameState.Running;
        game.Step();
        Assert.Equal(Gesture.none, Gesture);
        // From where it was first heard the finger has moved 30 to the left and nothing upward.
        // From the old touch it would be 200 up, and so the wrong gesture.
        game.Player.Move(Middle + new Vector2(-30, 200));
        game.Step();
        Assert.Equal(Gesture.left, Gesture);
    }

    [Fact]
    public void MakesOneGestureOfATouchAndFiresBeforeTheFingerLeaves()
    {
        game.Player.Press(Middle);
        game.Step();
        game.Player.Move(Middle + new Vector2(0, 25));
        game.Step();
        Assert.Equal(Gesture.up, Gesture);
        // Clears the first gesture, so that a second one from the same finger would show. The move
        // that follows is long enough for a swipe down, but the touch is used up.
        game.Runner.SetGestureId(Gesture.none);
        game.Player.Move(Middle - new Vector2(0, 90));
        game.Step();
        Assert.Equal(Gesture.none, Gesture);
    }

    [Theory]
    [InlineData(Key.W, Gesture.up)]
    [InlineData(Key.Down, Gesture.down)]
    [InlineData(Key.A, Gesture.left)]
    [InlineData(Key.Right, Gesture.right)]
    public void ReadsKeys(Key key, Gesture expected)
    {
        game.Player.Key(key);
        Assert.Equal(expected, Gesture);
    }

    [Fact]
    public void HearsEachOfTwoKeysThatArePressedAtOnce()
    {
        game.Player.KeyDown(Key.Up);
        game.Player.KeyDown(Key.Left);
        game.Step();
        // One gesture is taken in each frame, and not in the order of pressing: left comes first,
        // and up is kept for the next step.
        Assert.Equal(Gesture.left, Gesture);
        game.Step();
        Assert.Equal(Gesture.up, Gesture);
    }

    [Theory]
    [InlineData(GameState.Pause, GameMode.Titan)]
    [InlineData(GameState.Running, GameMode.WorldCup)]
    [InlineData(GameState.Running, GameMode.SinglePlankBridge)]
    public void IgnoresGesturesWhileTheRunIsNotSteered(GameState state, GameMode mode)
    {
        Master.gameState = state;
        // The first case keeps Titan, so only the pause can stop the key; the other two keep
        // running, so only the mode can.
        game.Runner.SetMode(mode);
        game.Player.Key(Key.W);
        Assert.Equal(Gesture.none, Gesture);
    }

    [Theory]
    [InlineData(0.3f, 10, true)]
    [InlineData(0.3f, 16, false)]
    [InlineData(0.55f, 0, false)]
    public void UsesAShieldOnADoubleTap(float after, float aside, bool expected)
    {
        game.Player.Tap(Middle);
        // Two frames are taken off, so that the taps' own frames do not lengthen the gap. A gap of
        // 0.3 seconds counts and 0.55 does not; 10 aside counts and 16 does not.
        game.Run(after - 2 * HeadlessHost.FrameTime);
        game.Player.Tap(Middle + new Vector2(aside, 0));
        Assert.Equal(expected, Screens.Asked.Contains("UseHelmetProp"));
    }

    /// <summary>Crossing two lanes takes two swipes from the same place.</summary>
    [Fact]
    public void TakesNoSwipeForATap()
    {
        // Both swipes start where the taps will fall. If one of them passed for a tap, the single
        // tap after them would already use the shield.
        foreach (var _ in Enumerable.Range(0, 2)) game.Player.Swipe(Middle, Middle + new Vector2(60, 0), steps: 2);
        game.Player.Tap(Middle);
        Assert.Equal(Gesture.right, Gesture);
        Assert.DoesNotContain("UseHelmetProp", Screens.Asked);
        game.Player.Tap(Middle);
        Assert.Contains("UseHelmetProp", Screens.Asked);
    }

    [Fact]
    public void LeavesTapsOnButtonsToThePanelsAndHearsSwipesOverThem()
    {
        var button = new SceneObject("Button") { LocalPosition = Canvas.FromPointer(Middle) };
        // The button reaches 150 to each side of the pointer, so the swipe of 60 below begins and
        // ends over it.
        button.Add<Image>().Size = new(300, 300);
        button.Add<Button>();
        button.SetParent(new SceneObject("Canvas").Add<Canvas>().Owner);
        game.Player.Tap(Middle);
        game.Player.Tap(Middle);
        Assert.Equal(Gesture.none, Gesture);
        Assert.DoesNotContain("UseHelmetProp", Screens.Asked);
        game.Player.Swipe(Middle, Middle + new Vector2(0, 60));
        Assert.Equal(Gesture.up, Gesture);
    }
}
