/*
 * Feeds presses, moves and keys to the game's player, steps frames, and reads what Pointer and
 * Keys report in each. Events that would hide one another within a frame are spread over several,
 * so the number of steps between the calls matters.
 */
namespace Scamper.Tests;

public sealed class InputTests : IDisposable
{
    readonly TestGame game = new(("templates/None.xml", "<Object/>"));

    public void Dispose() => game.Dispose();

    [Fact]
    public void AFingerBeginsMovesRestsAndEndsOnceAlsoWhenItIsQuick()
    {
        var phases = new List<string>();
        // Frame 1 shows the press at 10, frame 2 its release, and only frame 3 the second press,
        // which has by then taken in the move to 30. The later move to 50 follows a release and
        // leaves no trace.
        game.Player.Press(new(10, 10));
        game.Player.Release(new(10, 10));
        game.Player.Press(new(20, 20));
        game.Player.Move(new(30, 20));
        Note(3);
        game.Player.Move(new(40, 20));
        Note(2);
        game.Player.Release(new(45, 20));
        game.Player.Move(new(50, 20));
        Note(2);
        Assert.Equal(["Began 10", "Ended 10", "Began 30", "Moved 40", "Still 40", "Ended 45", ""], phases);

        void Note(int frames)
        {
            for (; frames > 0; frames--)
            {
                game.Step();
                phases.Add(string.Join(", ", Pointer.Touches.Select(touch => $"{touch.Phase} {touch.Position.X}")));
            }
        }
    }

    [Fact]
    public void OneOfSeveralFingersIsTheFirstAndOthersCanBeSwitchedOff()
    {
        game.Player.Press(new(1, 1));
        game.Player.Press(new(2, 2), finger: 1);
        game.Step();
        Assert.Equal((2, new Vector2(1)), (Pointer.Touches.Count, Pointer.Position));
        game.Player.Release(new(1, 1));
        game.Player.Release(new(2, 2), finger: 1);
        // Takes two frames, so that the ended touches are shown and gone before the setting
        // changes.
        game.Step(2);
        Pointer.SeveralFingers = false;
        game.Player.Press(new(1, 1));
        game.Player.Press(new(2, 2), finger: 1);
        game.Step();
        Assert.Equal([0], Pointer.Touches.Select(touch => touch.Id));
    }

    [Fact]
    public void KeysGoDownOnceAndTheAxisFollowsThem()
    {
        game.Player.KeyDown(Key.Left);
        game.Player.KeyUp(Key.Left);
        game.Player.Type("中文");
        game.Step();
        // The key went down and up before the frame, yet it counts as held for one frame; its
        // release, and the text typed after it, come in the next.
        Assert.Equal((true, true, false, ""), (Keys.Down(Key.Left), Keys.Held(Key.Left), Keys.Released(Key.Left), Keys.Typed));
        game.Step();
        Assert.Equal((false, false, true, "中文"), (Keys.Down(Key.Left), Keys.Held(Key.Left), Keys.Released(Key.Left), Keys.Typed));
        game.Player.KeyDown(Key.D);
        game.Step();
        // The axis climbs gradually: barely above 0 after one frame, and exactly 1 half a second
        // later.
        Assert.InRange(Keys.Horizontal, 0.01f, 0.1f);
        game.Run(0.5f);
        Assert.Equal((1, ""), (Keys.Horizontal, Keys.Typed));
    }
}
