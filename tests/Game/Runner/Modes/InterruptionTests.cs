/*
 * Brings the runner into each mode, cuts it short in each way, and checks that he ends up as he
 * was before. Modes tells how to get into a mode and how to recognise it, and Interruptions what
 * to do then; the test crosses the two tables. ForestRun lays the roads and lets a bot play until
 * a condition holds. Look turns the state of runner, camera and surroundings into one text, so
 * that a single comparison covers all of it.
 */
using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Tests;

/// <summary>Every mode, cut short in every way, leaves nothing behind.</summary>
public sealed class InterruptionTests
{
    /// <summary>For each mode the road that leads into it, what starts it where the road does not, and how to know that it runs.</summary>
    static readonly Dictionary<string, (string Road, Action<PlayerControl>? Start, Func<PlayerControl, bool> IsIn)> Modes = new()
    {
        ["kite"] = ("12_0", null, runner => runner.flyState == PlayerControl.FlyState.Forward),
        ["kite that comes loose"] = ("12_0", null, runner => runner.flyState == PlayerControl.FlyState.Down),
        ["start flight"] = ("1_0", runner => runner.StartFly(50, 40, 3, 2), _ => Master.gameMode == GameMode.Fly),
        ["dash"] = ("10_0", null, _ => Master.gameMode == GameMode.Acc),
        ["high jump"] = ("11_0", null, _ => Master.gameMode == GameMode.HighJump),
        ["bounce with locked lanes"] = ("1_0", Bounce, _ => Master.gameMode == GameMode.HighJump),
        ["giant"] = ("13_0", null, _ => CameraFollow.self!.distance == 90),
        ["tiger"] = ("14_0", null, _ => Master.gameMode == GameMode.DriveTiger),
        ["way up to the monkey"] = ("15_0", null, runner => runner.isStartMonkeyJump),
        ["monkey's swing"] = ("15_0", null, runner => runner.isMonkeyJumpTempFlag),
        ["monkey jump"] = ("15_0", null, _ => Master.gameMode == GameMode.MonkeyJump),
        ["plank"] = ("16_0", null, _ => Master.gameMode == GameMode.SinglePlankBridge),
        ["rainbow"] = ("17_0", null, runner => Master.gameMode == GameMode.CaiHong && runner.Owner.Position.Y > 100),
        ["rope"] = ("18_0", null, runner => runner.ropeFlap.curCameraSphereAngle > 5),
        ["swimming"] = ("20_0", null, runner => runner.IsSwimming),
        ["seal"] = ("22_0", null, runner => runner.IsDriverSeal()),
    };

    /// <summary>
    /// An entry may leave him flying, dead or on a new run; the test itself waits for normal
    /// running and revives him where needed.
    /// </summary>
    static readonly Dictionary<string, Action<ForestRun>> Interruptions = new()
    {
        ["a kite"] = run => run.Runner.StartFly(50, 30, 1, 1),
        ["the start flight"] = run => run.Runner.StartFly(50, 40, 1, 2),
        ["a dash"] = run => run.Runner.StartAcc(3, 0.5f),
        ["a high jump"] = run => run.Runner.StartHighJump(80, 140),
        ["a giant"] = run => Briefly(run, run.Runner.StartTitan, () => run.Runner.SetMode(GameMode.NormalRun)),
        ["a tiger"] = run => Briefly(run, () => run.Runner.StartTigerDrive(true), run.Runner.EndDriverTiger),
        ["a pause"] = Pause,
        ["death"] = run =>
        {
            // Ends any protection first, so that the death does not depend on what the mode gave
            // him.
            run.Runner.StopPlayerBlink();
            run.Runner.SetDead(DeadMode.Hithead);
            run.Run(2.5f);
        },
        ["the menu"] = run => run.Start("1_0"),
    };

    /// <summary>
    /// Taken from the table's keys, so a new mode is tested as soon as it has an entry.
    /// </summary>
    public static TheoryData<string> Names => [.. Modes.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void AModeThatIsCutShortLeavesNothingBehind(string mode)
    {
        using var run = new ForestRun();
        var (road, start, isIn) = Modes[mode];
        run.Start(road);
        // Taken right after the start, before the road leads him into anything. All later looks
        // are measured against it.
        var usual = Look(run);
        foreach (var (name, interrupt) in Interruptions)
        {
            run.Start(road);
            // Waits until one road has been passed, so that the mode begins in the course of the
            // run and not at its start.
            run.PlayUntil(() => run.Chain.passMapCount == 1);
            // Null where the road itself leads into the mode; the bot then simply plays on until
            // it has begun.
            start?.Invoke(run.Runner);
            run.PlayUntil(() => isIn(run.Runner));
            interrupt(run);
            run.PlayUntil(() =>
            {
                // The condition is asked before each step, so it is also the place to revive him,
                // whether the interruption or the road killed him.
                if (Master.gameState == GameState.Die) run.Revive();
                // He has to be back on one of the empty roads, in the middle lane and on the
                // ground, or the look would differ for reasons that are no leftovers.
                return run.Chain.curMapConfig?.mapID == 1 && Master.gameMode == GameMode.NormalRun && run.Runner.Lanes.curPath == 0 && !run.Runner.Steps.isJump;
            });
            // Gives the camera and whatever else glides back a second to settle.
            run.Run(1);
            // The interruption's name stands in both texts, so it never makes them differ but
            // shows up in a failure.
            Assert.Equal($"after {name}: {usual}", $"after {name}: {Look(run)}");
            run.Runner.MoveLeft();
            run.Run(0.5f);
            // A lane is 15 wide, so one step from the middle leads to X -15. A lane lock or a
            // height that was left behind would show here, though Look does not tell of them.
            Assert.True(MathF.Abs(run.Place.X + 15) < 0.1f && MathF.Abs(run.Place.Y) < 1, $"after {name} a sidestep leads to {run.Place}");
        }
        Assert.Empty(run.Errors);
    }

    static string Look(ForestRun run)
    {
        var (runner, camera, role) = (run.Runner, CameraFollow.self!, run.Runner.role!);
        // Lists the active models that hang on the runner besides his role, such as something he
        // rode or flew with and should have lost.
        var carried = runner.Owner.Children.Where(child => child != role && child.Active && child.Get<ModelView>() is not null).Select(child => child.Name);
        return $"{runner.Owner.GetAllBelow<ModelControl>().Count} role below {role.Parent?.Name} at {role.LocalPosition} {role.LocalScale} {role.Up:0.00}, "
            + $"with [{string.Join(' ', carried)}], water {runner.IsSwimming}, "
            + $"camera {camera.distance} {camera.height} {camera.disMulti} {camera.heightMulti} {camera.cam!.Far} {CameraTarget.height}, "
            + $"haze {Atmosphere.Current.FogStart} {Atmosphere.Current.FogEnd}, time {Clock.Scale}, "
            + $"bonus {run.Chain.IsOnBonusRoad}, shadow {runner.effects.shadow!.Enabled}";
    }

    static void Bounce(PlayerControl runner)
    {
        // Locks the lanes before the leap, so an interruption has to undo the lock as well as the
        // jump.
        runner.Lanes.LockShiftPath(0);
        runner.StartHighJump(runner.Owner.Position, runner.Owner.Position + runner.Owner.Forward * 250, 160, 150);
    }

    static void Briefly(ForestRun run, Action start, Action end)
    {
        start();
        // Lets the ride or the giant get under way before it is ended, so that there is something
        // to clean up.
        run.Run(0.9f);
        end();
    }

    /// <summary>Nothing moves, neither he nor a clip; only a monkey's swing runs to its end.</summary>
    static void Pause(ForestRun run)
    {
        // Read before the pause, as the flag may change while the swing runs out.
        var isSwing = run.Runner.isMonkeyJumpTempFlag;
        Master.gameState = GameState.Pause;
        // A swing gets two seconds to finish; otherwise one frame is enough for the pause to take
        // hold.
        run.Run(isSwing ? 2 : ForestRun.Frame);
        if (isSwing) Assert.Equal((GameMode.MonkeyJump, 1), (Master.gameMode, Clock.Scale));
        var before = Pose();
        run.Run(1);
        Assert.Equal(before, Pose());
        Master.gameState = GameState.Running;

        // Takes the place of each mesh below the runner, so a clip that still moves a limb is
        // noticed even if he himself stands still.
        List<(GameMode, Vector3)> Pose() => [.. run.Runner.Owner.GetAllBelow<MeshView>().Select(part => (Master.gameMode, part.Owner.Position))];
    }
}
