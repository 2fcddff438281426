using System.Xml.Linq;
using Scamper.Game.Football;
using Scamper.Studio.Cast;
using Scamper.Studio.Maps;

namespace Scamper.Studio.Football;

/// <summary>An entry of a catch table, with its catch point in the goal's space.</summary>
sealed record Catch(CatchBallData Entry, Vector3 Point);

/// <summary>Reads the goal's template as text, since the game cannot load it before the clips that are made from it exist.</summary>
sealed class CatchTable
{
    public static readonly string File = TemplateFile.Of("Football/Goal");

    readonly XElement goal = XmlFile.Load(File);

    XElement Setup => goal.Element(nameof(ShotSetup))!;

    public Vector3 Keeper => PlaceOf(Setup, nameof(ShotSetup.goalKeeperPoint));

    public float FlyTime => Value<float>(Setup, nameof(ShotSetup.ballFlyTime));

    /// <summary>How far a keeper whom the ball takes along is pushed back, in a whole clip's time.</summary>
    public float Push => Value<float>(Setup, nameof(ShotSetup.shootInPlayerDistance));

    /// <summary>The flight to a catch point whose bulge and peak lie in the middle of their ranges.</summary>
    public BallFlight MeanFlight(Vector3 point)
    {
        var setup = new ShotSetup
        {
            ballFlyTime = FlyTime,
            startSpeedForward = Value<float>(Setup, nameof(ShotSetup.startSpeedForward)),
            shootInDistance = Value<float>(Setup, nameof(ShotSetup.shootInDistance)),
        };
        return new(setup, Footwork.KickSpot, Maths.Forward, point,
            Mean(nameof(ShotSetup.minBallShift), nameof(ShotSetup.maxBallShift)), Mean(nameof(ShotSetup.minBallHeight), nameof(ShotSetup.maxBallHeight)));

        float Mean(string least, string most) => (Value<float>(Setup, least) + Value<float>(Setup, most)) / 2;
    }

    public IEnumerable<Catch> Catches(string table) => Setup.Elements(table).Select(entry => new Catch(
        new()
        {
            offset = Value<Vector2>(entry, nameof(CatchBallData.offset)),
            catchKeyframeTime = Value<float>(entry, nameof(CatchBallData.catchKeyframeTime)),
            catchBallAnimName = Value<string>(entry, nameof(CatchBallData.catchBallAnimName)),
            hitFaceAnimName = Value<string>(entry, nameof(CatchBallData.hitFaceAnimName)),
        },
        PlaceOf(entry, nameof(CatchBallData.catchBallPoint))));

    Vector3 PlaceOf(XElement user, string field) =>
        Value<Vector3>(goal.Elements("Object").Single(each => $"#{each.Attribute("name")?.Value}" == user.Attribute(field)!.Value), "position");

    static T Value<T>(XElement element, string name) => Values.Parse<T>(element.Attribute(name)!.Value);
}
