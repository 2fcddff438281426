/*
 * Turns what stands on a road, and the hazards of its land, into output for two kinds of road. For
 * a template road, Write yields XML: the things first, then a pair of gates around each swum
 * stretch and a deadly box under each gap. For a segment road, Props and CameraRecords share out
 * the same things by whether CameraRecordsIn finds a recorder, so a template with both a recorder
 * and a prop yields only camera records. Positions come from RoadThing.PoseOn, which already
 * includes lane and height.
 */
using System.Xml.Linq;
using Scamper.Game.LevelData;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Studio.Maps;

/// <summary>Writes the things of a map, and the volumes that its water and its gorges bring with them.</summary>
static class RoadThings
{
    /// <summary>The box that ends a fall lies just below the water, and reaches this far under the land at both ends.</summary>
    const float FallBelowWater = 2, FallReach = 400, FallThickness = 40;

    /// <summary>The objects for a template road.</summary>
    public static IEnumerable<XElement> Write(RoadMap map)
    {
        foreach (var thing in map.Things) yield return Write(thing, thing.PoseOn(map));
        foreach (var (start, end) in map.Where(land => land.IsSwum))
        {
            yield return Swim("Into the water", start, SwimRoadType.进入);
            yield return Swim("Out of the water", end, SwimRoadType.离开);
        }
        foreach (var (start, end) in map.Where(land => land.IsGap)) yield return DeadFall(map, start, end);

        XElement Swim(string name, float along, SwimRoadType type) => RoadTemplate.At(
            name, map.PoseAt(along), new XElement(nameof(SwimRoadChange), new XAttribute(nameof(SwimRoadChange.type), type)), RoadTemplate.Gate());
    }

    /// <summary>The pooled props for a segment road.</summary>
    /// <exception cref="FormatException">A thing is neither a prop nor a camera record.</exception>
    public static PropSpawnInfoData[] Props(RoadMap map) => [.. map.Things.Where(thing => CameraRecordsIn(thing).Count == 0).Select(thing =>
    {
        // A gate has no prototype, so it fails here just like a template without a PropSpawn.
        var info = thing.Prototype?.Get<PropSpawn>()?.Serialize() ?? throw new FormatException(
            $"{map.Name}, line {thing.Line}: a segment road only takes templates with a {nameof(PropSpawn)} or a {nameof(CameraParameterRecorder)}");
        var pose = thing.PoseOn(map);
        info.localPosition = pose.Position;
        info.localRotation = pose.Rotation;
        return info.Serialize();
    })];

    /// <summary>The camera records for a segment road.</summary>
    public static CameraParameterRecorderData[] CameraRecords(RoadMap map) =>
        [.. from thing in map.Things from recorder in CameraRecordsIn(thing) select Store(recorder, thing.PoseOn(map))];

    static CameraParameterRecorderData Store(CameraParameterRecorder recorder, RoadPose pose)
    {
        var data = ObstacleGroup.Store(recorder);
        // The recorder's place within its template is carried into the thing's pose, while its
        // rotation is replaced by that of the pose.
        data.localPosition = pose.ToWorld(recorder.Owner.Position);
        data.localRotation = pose.Rotation;
        return data;
    }

    /// <summary>
    /// Empty for a gate, which therefore passes the filter in Props and is reported there.
    /// </summary>
    static List<CameraParameterRecorder> CameraRecordsIn(RoadThing thing) => thing.Prototype?.GetAllBelow<CameraParameterRecorder>(inactiveToo: true) ?? [];

    static XElement Write(RoadThing thing, RoadPose pose)
    {
        var values = thing.Values.Select(value => new XAttribute(value.Key, value.Value));
        if (!thing.IsTemplate) return RoadTemplate.At(thing.ObjectName, pose, new XElement(thing.Name, values), RoadTemplate.Gate());
        var placed = RoadTemplate.Contain(RoadThing.PathOf(thing.Name), thing.ObjectName, pose.Shifted(thing.Prototype));
        // Setting replaces an attribute that is already there, where adding a second one of that
        // name would throw. So the map's value wins.
        foreach (var value in values) placed.SetAttributeValue(value.Name, value.Value);
        return placed;
    }

    static XElement DeadFall(RoadMap map, float start, float end)
    {
        // The box is placed by its centre, hence the half thickness. With a FallDepth of 30 the
        // centre lies at -52 and the top at -32, which is 2 below the water.
        var depth = map.StretchAt(start).Terrain.FallDepth + FallBelowWater + FallThickness / 2;
        // The box is centred on the gap, so a gap from 100 to 160 gets a length of 860, 400 beyond
        // each end.
        var fall = RoadTemplate.At("DeadFall", map.PoseAt((start + end) / 2), new XElement(
            nameof(BoxCollider),
            new XAttribute(nameof(BoxCollider.Centre), $"0 {XmlFields.Text(-depth)} 0"),
            new XAttribute(nameof(BoxCollider.Size), $"120 {XmlFields.Text(FallThickness)} {XmlFields.Text(end - start + 2 * FallReach)}")));
        fall.Add(new XAttribute("tag", "Dead"));
        return fall;
    }
}
