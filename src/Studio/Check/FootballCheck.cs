using Scamper.Game.Football;
using Scamper.Studio.Cast;
using static Scamper.Game.Football.FootballClips;

namespace Scamper.Studio;

/// <summary>Finds shot values that have no solution, and clips that are missing or would hold a match for ever.</summary>
public static class FootballCheck
{
    const string Goal = "Football/Goal";

    public static void Run()
    {
        if (Content.Load<Template>(Goal)?.Prototype.Get<ShotSetup>() is not { } setup) return;
        foreach (var fault in Faults(setup)) EngineLog.Error($"{Goal}: {fault}");
    }

    public static IEnumerable<string> Faults(ShotSetup setup) => ValueFaults(setup).Concat(ClipFaults(setup)).Distinct();

    static IEnumerable<string> ValueFaults(ShotSetup setup)
    {
        if (MathF.Abs(setup.shootInRates.Sum(kind => kind.rate) - 1) > 1e-3f) yield return "the rates of the kinds of goal do not sum to 1";
        var kick = setup.ballPoint.ToWorld(Footwork.KickSpot);
        foreach (var point in setup.mobbleCatchBallData.Concat(setup.qorvCatchBallData).Select(entry => entry.catchBallPoint))
            foreach (var height in (float[])[setup.minBallHeight, setup.maxBallHeight])
            {
                var flight = new BallFlight(setup, kick, setup.ballPoint.Forward, point.Position, setup.maxBallShift, height);
                if (point.Position.Y <= kick.Y) yield return $"{point.Name} is not above the ball";
                else if (flight.Fault is { } fault) yield return $"the flight to {point.Name} has no solution: {fault}";
                else if (flight.NetTime <= setup.ballFlyTime) yield return $"the net is not behind {point.Name}";
                else if (flight.HeightAt(flight.NetTime) <= 0) yield return $"a ball through {point.Name} is down before the net";
            }
    }

    static IEnumerable<string> ClipFaults(ShotSetup setup)
    {
        var flights = Enumerable.Range(1, Math.Max(setup.mobbleCatchBallData.Count, setup.qorvCatchBallData.Count)).Select(number => CameraAnim_Shoot + number);
        (Model File, IEnumerable<string> Clips)[] needed =
        [
            (setup.CameraAnim.Clips[0], [CameraAnim_Ready, CameraAnim_Player, CameraAnim_GoalKeeper, .. flights]),
            (setup.mobbleKeeperClips, Dives(setup.mobbleCatchBallData)),
            (setup.qorvKeeperClips, Dives(setup.qorvCatchBallData)),
            Kicker(nameof(Families.FoxMoves), setup.mobbleShootAnimData),
            Kicker(nameof(Families.ElephantMoves), setup.mobbleShootAnimData),
            Kicker(nameof(Families.StoatMoves), setup.qorvShootAnimData),
        ];
        foreach (var (file, clips) in needed)
            foreach (var name in clips)
                if (file.Clips.FirstOrDefault(clip => clip.Name == name) is not { } found) yield return $"{file.Name} has no clip \"{name}\"";
                else if (found.Wrap is WrapMode.Loop or WrapMode.PingPong or WrapMode.ClampForever)
                    yield return $"the clip \"{name}\" of {file.Name} never ends";

        static IEnumerable<string> Dives(List<CatchBallData> table) =>
            table.SelectMany(entry => new[] { entry.catchBallAnimName, entry.hitFaceAnimName }).Where(name => name.Length > 0).Append(GoalKeeperShiftMoveName);

        static (Model, IEnumerable<string>) Kicker(string family, ShootAnimData kick) =>
            (Content.Load<Model>(family)!, [kick.shootAnimName, Cheer, Defeat, "DieHithead"]);
    }
}
