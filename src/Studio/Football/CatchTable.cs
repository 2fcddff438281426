using System.Xml.Linq;
using Scamper.Game.Football;
using Scamper.Studio.Maps;

namespace Scamper.Studio.Football;

/// <summary>An entry of a catch table, with its catch point in the goal's space.</summary>
sealed record Catch(CatchBallData Entry, Vector3 Point);

/// <summary>Reads the goal's template as text, since the game cannot load it before the clips that are made from it exist.</summary>
sealed class CatchTable
{
    public static readonly string File = TemplateFile.Of("Football/Goal");

    readonly XElement goal = XElement.Load(File);

    XElement Setup => goal.Element(nameof(ShotSetup))!;

    public Vector3 Keeper => PlaceOf(Setup, nameof(ShotSetup.goalKeeperPoint));

    public float FlyTime => Value<float>(Setup, nameof(ShotSetup.ballFlyTime));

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
