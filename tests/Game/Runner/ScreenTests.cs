/*
 * Plays from the boot scene into a run, through a pause and two deaths, with the game's own
 * screens and taps on their buttons. The test runs as one chain, so each part relies on the state
 * the last one left.
 */
using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Tests;

public sealed class ScreenTests
{
    [Fact]
    public void ARunWaitsForThePlayerAndEndsWithAnotherTry()
    {
        using var game = new TestGame();
        Scenes.Load("Boot");
        Scenes.Load("Game");
        // Gives up after 300 frames, so a start that hangs fails below instead of looping forever.
        for (var frames = 0; Master.gameState != GameState.Running && frames < 300; frames++) game.Step();
        var (runner, screens) = (PlayerControl.self!, LoadingUI.instance!);
        game.Run(1);

        // True halts the runner, false lets him go on.
        AppFocus.Set(true);
        var place = runner.Owner.Position;
        game.Run(1);
        Assert.Equal(place, runner.Owner.Position);
        AppFocus.Set(false);
        game.Run(1);
        Assert.True(runner.Owner.Position.Z > place.Z + 70);

        foreach (var again in (ReadOnlySpan<string>)["复活", "再跑一次"])
        {
            var distance = runner.Distance;
            runner.StopPlayerBlink();
            runner.SetDead(DeadMode.Hithead);
            // Time for the result screen to appear before its button is tapped.
            game.Run(8);
            // Whoever comes back to a dead runner still has the choice.
            AppFocus.Set(true);
            AppFocus.Set(false);
            Assert.Equal(GameState.Die, Master.gameState);
            game.Player.Tap(screens.result.GetAllBelow<Label>().First(label => label.Text == again).Owner);
            Assert.Equal((GameState.Running, screens.GetCurLife()), (Master.gameState, runner.life));
            // Reviving keeps the distance run so far; another run begins again below it.
            Assert.Equal(again == "复活", runner.Distance >= distance);
            game.Run(1);
        }
        Assert.Empty(game.Errors);
    }
}
