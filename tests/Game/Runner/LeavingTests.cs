/*
 * Leaves and restarts runs many times in one game and checks that nothing of them stays. One test
 * counts the components left in the menu, the other compares a run after twenty rough ones with
 * the first run of a fresh game. RunAgain goes through the menu into a new run, and Suffer does
 * random harm to the runner for a few seconds. The comparison rests on seeding Dice at the right
 * moments, as roads and gestures are drawn from it.
 */
using Scamper.Game;
using Scamper.Game.Activities;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Tests;

public sealed class LeavingTests
{
    [Fact]
    public void RunsThatAreLeftAfterAMomentLeaveNothingBehind()
    {
        using var game = new TestGame();
        Scenes.Load("Boot");
        Scenes.Load("Game");
        // Waits for the first run to begin, for 300 frames at most.
        for (var frames = 0; Master.gameState != GameState.Running && frames < 300; frames++) game.Step();
        var left = 0;
        for (var run = 1; run <= 20; run++)
        {
            // Gives the numbers 1 to 4 in turn, run 4 getting 1 and run 5 getting 2, so the runs
            // are left in the middle of different moves.
            PlayerControl.self!.SetGestureId((Gesture)(run % 4 + 1));
            if (run % 5 == 0) PlayerControl.self.SetDead(DeadMode.Hithead);
            game.Run(0.5f);
            MobbleUIManager.getInstance().mInf!.OnMenu();
            game.Step();
            // The first runs still fill the pools, and a power-up gets its meshes when it is first drawn.
            var things = Scenes.FindAll<Component>(true).Count(part => part is not MeshView || part.Owner.GetAbove<RoadItem>() is null);
            // The count of run 5 is the one that remains, and runs 6 to 20 have to match it. Run 5
            // is also the first in which he dies, so whatever a death puts into the pools is
            // already counted.
            if (run <= 5) left = things;
            else Assert.Equal(left, things);
            Assert.Empty(Scenes.FindAll<MapNode>());
            Assert.Null(PlayerControl.self.role);

            RunAgain();
            game.Step();
            Assert.Equal((GameState.Running, 0), (Master.gameState, PlayerControl.self.Lanes.curPath));
        }
        Assert.Empty(game.Errors);
    }

    /// <summary>Whatever was done to the runner before, the next run is the one that a fresh game would have had.</summary>
    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(1 / 15f)]
    public void ARunKnowsNothingOfThoseBefore(float frame)
    {
        // The lists are compared entry by entry, so the first difference points to the frame in
        // which the runs part.
        Assert.Equal(Play(0, frame), Play(20, frame));

        static List<string> Play(int runsBefore, float frame)
        {
            using var game = new TestGame();
            Scenes.Load("Boot");
            Scenes.Load("Game");
            for (var frames = 0; Master.gameState != GameState.Running && frames < 300; frames++) game.Step();
            Launch.SkipLessons();
            for (var run = 0; run < runsBefore; run++)
            {
                Suffer(game, frame);
                RunAgain();
            }
            // The earlier runs have drawn any number of times, so the seed must be set after them
            // and before the run is started, or the two runs would get different roads.
            Dice.Seed(0);
            RunAgain();
            // Jewels and fruit are so many coins apart, in whichever runs those lie.
            JewelManager.instance!.CoinCount = JewelManager.instance.PineappleCount =
                JewelManager.instance.BananaCount = JewelManager.instance.LollipopCount = 0;
            var (runner, seen) = (PlayerControl.self!, new List<string>());
            // Enough lives that hits on the way do not end the run before its 20 seconds are over.
            runner.life = 100;
            for (var frames = 0; frames < 20 / frame; frames++)
            {
                // How many animals idle beside the road, and draw what to do, is another matter.
                Dice.Seed(frames);
                // The seed was just set from the frame number, so both runs get the same gesture
                // in the same frame. The upper bound is exclusive, hence the 1 that lets right be
                // drawn.
                if (frames % 10 == 0) runner.SetGestureId((Gesture)Dice.Range((int)Gesture.up, (int)Gesture.right + 1));
                game.Step(1, frame);
                // Positions are rounded and the texts sorted below, so neither tiny differences
                // nor the order in which obstacles are found can matter.
                var obstacles = Scenes.FindAll<ObstacleComponent>().Select(one => $"{one.obstacleID} {one.ObstacleTrans.Position:0}");
                seen.Add(
                    $"{runner.Owner.Position:0} {runner.life} {runner.PlayCoin} {Master.gameMode} {string.Join(',', obstacles.Order(StringComparer.Ordinal))}");
            }
            Assert.Empty(game.Errors);
            return seen;
        }
    }

    static void RunAgain()
    {
        var run = MobbleUIManager.getInstance().mInf!;
        run.OnMenu();
        run.StartGame1(GAME_TYPE.EndLess);
        // Sets the state directly, so that the run goes on without waiting for an intro.
        Master.gameState = GameState.Running;
    }

    static void Revive()
    {
        PlayerControl.self!.SurrectionPlayer();
        Master.gameState = GameState.Running;
    }

    /// <summary>A few seconds of all that can happen to a runner, left at any moment.</summary>
    static void Suffer(TestGame game, float frame)
    {
        // Lasts 1 to 6 seconds of game time, whatever the frame length. It may stop while he is
        // dead, flying or riding, which is the point.
        for (var left = Dice.Range(1f, 6f); left > 0; left -= frame)
        {
            var runner = PlayerControl.self!;
            if (Dice.Range(0, 10) == 0) runner.SetGestureId((Gesture)Dice.Range((int)Gesture.up, (int)Gesture.right + 1));
            // The chance grows with the frame length, so about two things happen per second at any
            // rate: 1 in 30 for frames of 1/60 second, 2 in 15 for 1/15.
            if (Master.gameState == GameState.Running && Dice.Value < 2 * frame)
                switch (Dice.Range(0, 8))
                {
                    // Draws from 0 to 5. A dead runner is revived by the branch below after two
                    // seconds on average, or not at all if the time is up first.
                    case 0: runner.SetDead((DeadMode)Dice.Range(0, 6)); break;
                    case 1: runner.Wounds.DoHurt(); break;
                    case 2: runner.StartAcc(3, 1); break;
                    case 3: runner.StartHighJump(90, 200); break;
                    case 4: runner.StartHighJump(runner.Owner.Position, runner.Owner.Position + runner.Owner.Forward * 200, 160, 150); break;
                    case 5: runner.SetInvincible(2); break;
                    case 6: runner.Lanes.LockShiftPath(1); break;
                    case 7: runner.SetMode(GameMode.DriveTiger); break;
                }
            else if (Master.gameState == GameState.Die && Dice.Value < frame / 2) Revive();
            game.Step(1, frame);
        }
    }
}
