using System.Xml.Linq;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Spawning;

namespace Scamper.Studio.Maps;

/// <summary>Writes a map as a template road.</summary>
public static class RoadTemplate
{
    /// <summary>The radius of the runner's capsule. A gate stands behind its line, so that it fires when his middle is there.</summary>
    const float Reach = 1.8f;

    /// <summary>Along a bend, a path has a node at least every so many units.</summary>
    const float NodeDistance = 16;

    public static string PathOf(RoadMap map) => map.Scene > 0 ? $"scene{map.Scene}/{map.Name}" : map.Name;

    public static XElement Write(RoadMap map, LaidRoad road)
    {
        var plans = map.StandingPlan > 0 ? [] : ObstaclePlans.Of(road, null, map).Select(Plan).ToList();
        var root = Named(
            map.Name,
            new XElement(
                nameof(MapNode),
                new XAttribute(nameof(MapNode.ThemeID), map.Scene),
                new XAttribute(nameof(MapNode.ID), map.NodeId ?? map.Id),
                map.ForkAt is null ? null : new XAttribute(nameof(MapNode.transitionType), 1),
                plans.Select(plan => new XElement(nameof(MapNode.obstacleGroup), $"#{(string)plan.Attribute("name")!}"))),
            // A fork advances the chain at the gates of its ways.
            map.Scene == 0 ? null : At("Start", map.PoseAt(0), map.ForkAt is null ? [new XElement(nameof(RoadStart)), Gate(isOpen: false)] : []),
            At("End", map.PoseAt(map.Length)));
        foreach (var (name, laid) in road.Meshes) root.Add(Ground(name, $"{PathOf(map)}/{name}", laid.Material));
        root.Add(Named(
            "Walls",
            new XAttribute("layer", "SideWall"),
            new XElement(nameof(MeshCollider), new XAttribute(nameof(MeshCollider.Mesh), $"{PathOf(map)}/{LaidRoad.WallsName}"))));
        if (road.Water.Positions.Count > 0) root.Add(Water($"{PathOf(map)}/{LaidRoad.WaterName}"));
        if (Rainbow.IsOne(map)) root.Add(Rainbow.Write(map, road));
        else if (map.ForkAt is not null) root.Add(Fork.Write(map));
        else root.Add(map.Bends().SelectMany((bend, index) => Bend(map, road, index + 1, bend.Start, bend.End)));
        root.Add(RoadThings.Write(map), map.StandingPlan > 0 ? Standing(map, road) : null);
        if (CoinRows.Write(map, road) is { } coins) root.Add(new XElement(nameof(ObjectUtil), new XAttribute(nameof(ObjectUtil.coin), "#coin")), coins);
        root.Add(plans, Decorations(new(map, road), map.Things.Any(thing => thing.Prototype?.GetBelow<IRoadHazard>(inactiveToo: true) is not null)));
        return root;
    }

    /// <param name="hasHazards">Whether the road needs a build group to look after its hazards.</param>
    static IEnumerable<XElement> Decorations(Planting planting, bool hasHazards)
    {
        const string Lively = "Lively";
        yield return Named("Land", planting.Still);
        if (planting.Lively.Count == 0 && !hasHazards) yield break;
        yield return Named(Lively);
        yield return new(nameof(BuildGroup), new XElement(
            nameof(BuildGroup.buildCfgs),
            new XAttribute(nameof(BuildConfig.rootName), Lively),
            planting.Lively.Select(decoration => XmlFields.Write(nameof(BuildConfig.infos), decoration))));
    }

    static XElement Plan(ObstaclePlan plan, int index)
    {
        var obstacles = plan.Obstacles.ToDictionary(obstacle => obstacle, obstacle => XmlFields.Write(nameof(ObstacleGroup.obstacleInfoList), obstacle));
        var group = new XElement(nameof(ObstacleGroup), obstacles.Values);
        var root = Named($"障碍方案{index + 1}", group);
        foreach (var (number, (obstacle, coins)) in plan.Spills.Index())
        {
            var name = $"Spill {number + 1}";
            root.Add(At(name, new(obstacle.localPosition, obstacle.localRotation.ToEuler().Y), new XElement(
                nameof(PickupSpawnGroup),
                new XAttribute(nameof(PickupSpawnGroup.isTriggerCreate), "true"),
                new XAttribute(nameof(PickupSpawnGroup.position), XmlFields.Text(coins.position)))));
            group.Add(new XElement(nameof(ObstacleGroup.pickupGroups), $"#{name}"));
            obstacles[obstacle].Add(new XElement(nameof(ObstacleComponentFieldInfo.pickupTrigger), $"#{name}"));
        }
        return root;
    }

    static XElement Standing(RoadMap map, LaidRoad road) => Named(
        "Obstacles",
        new XElement(nameof(ObstacleGroupTutorial)),
        ObstaclePlans.Placed(map, map.StandingPlan, road).Select(each => Contain($"{ObstaclePlans.Folder}/{each.Name}", each.Name, each.Pose)));

    static XElement Ground(string name, string mesh, Material material)
    {
        var view = new XElement(nameof(MeshView), new XAttribute(nameof(MeshView.Mesh), mesh), Wear(material));
        if (!RoadWords.Surfaces.ContainsKey(name)) return Named(name, view);
        var floor = new XElement(nameof(MeshCollider), new XAttribute(nameof(MeshCollider.Mesh), mesh));
        return Named(name, new XAttribute("layer", "Ground"), view, floor);
    }

    static XElement Wear(Material material) => new(
        nameof(MeshView.Material),
        new XAttribute(nameof(Material.Picture), material.Picture!.Name),
        material.Shader is { } shader ? new XAttribute(nameof(Material.Shader), shader.Name) : null,
        material.Tint == Colour.White ? null : new XAttribute(nameof(Material.Tint), material.Tint));

    static XElement Water(string mesh) => Named(
        "Water",
        new XElement(nameof(MeshView), new XAttribute(nameof(MeshView.Mesh), mesh), new XAttribute(nameof(MeshView.Material), "Brook")),
        new XElement(nameof(ZeltoUVAnim), new XAttribute(nameof(ZeltoUVAnim.offsetSpeed), "0.02 0.035")));

    /// <summary>Leads the runner round a bend: where it begins, the path, and where it ends.</summary>
    static IEnumerable<XElement> Bend(RoadMap map, LaidRoad road, int number, float start, float end)
    {
        yield return At($"Bend {number}", map.PoseAt(start), Guide(number), Gate());
        yield return PathAlong(map, road, number, start, end);
        yield return At($"Bend {number} end", map.PoseAt(end), new XElement(nameof(EndSpline)), Gate());
    }

    /// <summary>The component that puts the runner onto the path of that number.</summary>
    public static XElement Guide(int number) => new(nameof(StartSpline), new XAttribute(nameof(StartSpline.splineCtrl), $"#Path {number}"));

    /// <summary>The path along the middle lane, at the speed of the road.</summary>
    public static XElement PathAlong(RoadMap map, LaidRoad road, int number, float start, float end) => PathAlong(map, number, start, end, along =>
    {
        var pose = map.PoseAt(along);
        return pose with { Position = pose.Position with { Y = road.FloorAt(pose.Position, along) } };
    });

    /// <summary>A path through the poses of some line along the road.</summary>
    public static XElement PathAlong(RoadMap map, int number, float start, float end, Func<float, RoadPose> poseAt)
    {
        var count = (int)MathF.Ceiling((end - start) / NodeDistance) + 1;
        // The path goes a little further, so that it never ends before the bend does.
        var step = (end - start) / (count - 2);
        var nodes = Enumerable.Range(0, count).Select(i => At($"pivot{i + 1:D3}", poseAt(start + step * i)));
        return Named(
            $"Path {number}",
            Path($"Nodes {number}", step * (count - 1) / map.Speed),
            Named($"Nodes {number}", nodes));
    }

    /// <summary>A path through the objects below a named one.</summary>
    public static XElement Path(string nodes, float duration) => new(
        nameof(SplineController),
        new XAttribute(nameof(SplineController.SplineRoot), $"#{nodes}"),
        new XAttribute(nameof(SplineController.Duration), XmlFields.Text(duration)),
        new XAttribute(nameof(SplineController.AutoClose), "false"));

    /// <summary>A volume across the road that nobody can miss, not even in flight.</summary>
    public static XElement Gate(bool isOpen = true) => new(
        nameof(BoxCollider),
        new XAttribute("enabled", isOpen ? "true" : "false"),
        new XAttribute(nameof(BoxCollider.IsTrigger), "true"),
        new XAttribute(nameof(BoxCollider.Centre), $"0 80 {XmlFields.Text(Reach + 2)}"),
        new XAttribute(nameof(BoxCollider.Size), "60 200 4"));

    /// <summary>The element of a scene object, with its further attributes, components and children.</summary>
    public static XElement Named(string name, params object?[] contents) => new("Object", new XAttribute("name", name), contents);

    public static XElement At(string name, RoadPose pose, params XElement[] contents) => Named(name, Position(pose.Position), Angles(pose.Yaw), contents);

    /// <summary>Another template in a place.</summary>
    public static XElement Contain(string path, string name, RoadPose pose) =>
        new("Template", new XAttribute("path", path), new XAttribute("name", name), Position(pose.Position), Angles(pose.Yaw));

    static XAttribute Position(Vector3 place) => new("position", XmlFields.Text(place));

    static XAttribute Angles(float yaw) => new("angles", $"0 {XmlFields.Text(yaw)} 0");
}
