using Scamper.Game;

namespace Scamper.Tests;

public sealed class LeavingTests
{
    [Fact]
    public void RunsThatAreLeftAfterAMomentLeaveNothingBehind()
    {
        using var game = new TestGame();
        Scenes.Load("Boot");
        Scenes.Load("Game");
        for (var frames = 0; Master.gameState != GameState.Running && frames < 300; frames++) game.Step();
        var left = 0;
        for (var run = 1; run <= 20; run++)
        {
            PlayerControl.self!.SetGestureId((Gesture)(run % 4 + 1));
            if (run % 5 == 0) PlayerControl.self.SetDead(DeadMode.Hithead);
            game.Run(0.5f);
            MobbleUIManager.getInstance().mInf!.OnMenu();
            game.Step();
            // The first runs still fill the pools.
            if (run <= 5) left = Scenes.FindAll<Component>(true).Count;
            else Assert.Equal(left, Scenes.FindAll<Component>(true).Count);
            Assert.Empty(Scenes.FindAll<MapNode>());
            Assert.Null(PlayerControl.self.role);

            LoadingUI.instance!.RunAgain();
            game.Step();
            Assert.Equal((GameState.Running, 0), (Master.gameState, PlayerControl.self.curPath));
        }
        Assert.Empty(game.Errors);
    }
}
