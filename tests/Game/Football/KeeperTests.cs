/*
 * Flies the ball through the corner cases of a shot and measures how near it comes to the keeper's
 * and the frame's meshes. The test plays up to a real match, clears its shot and then builds its
 * own Shot objects on the same pitch, ball and keeper. NearestInFlight resets these before each
 * flight, so the order of the cases does not matter. Faults are gathered and reported together.
 */
using Scamper.Game.Bridge;
using Scamper.Game.Football;
using Scamper.Game.Progression;
using Scamper.Game.Runner;
using Scamper.Studio.Playing;
using static Scamper.Tests.FootballGame;

namespace Scamper.Tests;

public sealed class KeeperTests
{
    /// <summary>The ball's radius is 1.6; it may dent what it touches.</summary>
    const float Closest = 1, Touching = 2;

    [Theory]
    [InlineData(100), InlineData(108)]
    public void TheBallMeetsHisHandsAndPassesThroughNeitherHimNorTheFrame(int kicker)
    {
        using var game = new FootballGame();
        ItemManager.instance!.AddItem(kicker, 1);
        RoleUI.Show(kicker);
        game.Host.Run(2, 0.1f);
        game.Round.ToBracket().ToMatch();
        // Until the ball leaves, the state is Shoot, so the position read next is its resting
        // place, from which the flights below start.
        game.PlayUntil(() => Match.curState == ShotState.Shoot, 0.05f);
        var (setup, runner, faults) = (Match.setup, PlayerControl.self!, new List<string>());
        var (ball, spot, frame) = (runner.Footballer.football!, runner.Footballer.football!.Position, setup.Owner.Children.First(child => child.Name == "Frame"));
        Match.CurShot!.Clear();
        Master.gameState = GameState.Start;
        // The limits are copied first, because the loop overwrites them in the setup.
        float[] shifts = [setup.minBallShift, setup.maxBallShift], heights = [setup.minBallHeight, setup.maxBallHeight];
        foreach (var (shift, height) in shifts.SelectMany(shift => heights.Select(height => (shift, height))))
            for (var entry = 0; entry < Match.Keeper.Catches.Count; entry++)
                foreach (var goal in (ShootBallType?[])[null, ShootBallType.扑对方向有时间差, ShootBallType.人球一起进网])
                {
                    // Equal minimum and maximum leave the shot nothing to vary, which pins it to
                    // one corner of the range.
                    setup.minBallShift = setup.maxBallShift = shift;
                    setup.minBallHeight = setup.maxBallHeight = height;
                    var (distance, part) = NearestInFlight(new(entry, entry, goal));
                    // A null goal means a save, so the nearest part must be a hand within 2. At
                    // 1.8 from a hand a save passes, at 1.8 from another part it fails. With any
                    // outcome, less than 1 counts as passing through.
                    var isMissed = goal is null && (distance > Touching || !part.StartsWith("Hand", StringComparison.Ordinal));
                    if (distance < Closest || isMissed) faults.Add($"entry {entry}, {goal}, shift {shift}, height {height}: {distance:0.00} from {part}");
                }
        Assert.True(faults.Count == 0, string.Join('\n', faults));

        (float Distance, string Part) NearestInFlight(ShotOutcome outcome)
        {
            ball.Position = spot;
            Match.Keeper.GetReady();
            setup.CameraAnim.Stop();
            var (shot, nearest) = (new Shot(setup, Match.Keeper, runner.role!.Get<ClipPlayer>()!, ball, outcome), (float.MaxValue, ""));
            MeshView[] views = [.. Match.Keeper.Model!.GetAllBelow<MeshView>(), .. frame.GetAllBelow<MeshView>()];
            for (; shot.State != ShotState.Wait; shot.Step())
            {
                // Positions before the kick do not count. Tuples compare by distance first, so Min
                // carries the name of the nearest part along, and the starting float.MaxValue
                // loses to any real measurement.
                if (shot.State != ShotState.Shoot) nearest = views.Select(view => (Distance(view, ball.Position), view.Owner.Name)).Append(nearest).Min();
                game.Host.Step(1, 1 / 30f);
            }
            shot.Clear();
            return nearest;
        }
    }

    static float Distance(MeshView view, Vector3 point)
    {
        // Vertices are moved into world space, and the nearest one counts, not the nearest point
        // on a face.
        var world = view.Owner.World;
        return view.Mesh!.Positions.Min(vertex => Vector3.Distance(Vector3.Transform(vertex, world), point));
    }
}
