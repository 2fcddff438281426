using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>The flight of something that the runner has kicked or rammed: ahead of him, a little upwards, and ever faster.</summary>
struct RammedFlight
{
    const int Points = 100;
    const float Speed = 1000;

    // Degrees above the runner's heading, degrees of spin a second, and seconds in the air.
    float kickDir, rot, flytime;

    /// <summary>Draws a flight, and pays the runner for it.</summary>
    public static RammedFlight Start()
    {
        var flight = new RammedFlight { rot = Dice.Range(-10, 10) / 5f, kickDir = Dice.Range(5, 10) };
        MobbleGameManager.Meta?.PlayScoreAni();
        PlayerControl.self?.AddScore(Points);
        return flight;
    }

    /// <summary>Moves an object by one frame, and returns the seconds that it has flown.</summary>
    public float Step(SceneObject thing)
    {
        flytime += Clock.Delta;
        if (PlayerControl.self is not { } runner) return flytime;
        var way = Quaternion.CreateFromAxisAngle(runner.Owner.Right, -kickDir * Maths.Radians).Turn(runner.Owner.Forward);
        thing.Position += way * (Clock.Delta * Speed * (flytime + 1));
        thing.LocalRotation *= Quaternion.CreateFromAxisAngle(way, rot * Clock.Delta * Maths.Radians);
        return flytime;
    }
}
