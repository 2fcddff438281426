using System.Xml.Linq;
using Scamper.Game.LevelData;
using Scamper.Game.Spawning;
using Scamper.Game.Track;

namespace Scamper.Studio.Maps;

/// <summary>Writes a map as the segment from which the game builds a road itself.</summary>
public static class RoadSegment
{
    /// <summary>The scene whose roads the game builds.</summary>
    public const int Scene = 4;

    /// <summary>Roads from this number on lead between two scenes. They are template roads in every scene.</summary>
    const int FirstBetween = 90;

    public static bool IsFor(RoadMap map) => IsFor(map.Name);

    public static bool IsFor(string name) =>
        name.Split('_') is ["Road", var scene, var id] && scene == $"{Scene}" && int.TryParse(id, out var number) && number < FirstBetween;

    public static string PathOf(RoadMap map) => $"Segments/{map.Name}";

    /// <summary>The one decoration that holds all of a road that stands still.</summary>
    public static string LandOf(RoadMap map) => $"{map.Name} land";

    public static byte[] Write(RoadMap map, LaidRoad road)
    {
        var segment = RoadShape.Segment(map);
        RoadMap[] roads = SideRoad.Of(map) is { } side ? [map, side] : [map];
        var coins = roads.SelectMany(each => CoinRows.Of(each, road)).Select(Coins).ToArray();
        // A road without obstacles still has its coins.
        segment.obstacles = [.. ObstaclePlans.Of(road, RoadShape.Segment(map), roads).DefaultIfEmpty(new()).Select(plan => new ObstacleGroupData
        {
            obstacleInfoList = [.. plan.Obstacles.Select(obstacle => obstacle.Serialize())],
            obstacleContainerList = [.. plan.Containers.Select(container => container.Serialize())],
            pickupGroups = [.. coins, .. plan.Pickups],
            propSpawnInfos = RoadThings.Props(map),
            cameraParameterRecord = RoadThings.CameraRecords(map),
        })];
        segment.builds = [new() { buildList = [Whole(map), .. new Planting(map, road).Lively.Select(Decoration)] }];
        var bytes = DataSerializer.Serialize(segment, SegmentFactory.Instance);
        return bytes.Length > 0 ? bytes : throw new InvalidOperationException($"{map.Name} cannot be stored");
    }

    /// <summary>The template of that one decoration. Its tag lets it stay for as long as the road does.</summary>
    public static XElement WriteLand(RoadMap map, LaidRoad road) =>
        RoadTemplate.Named(LandOf(map), new XAttribute("tag", "Finish"), new Planting(map, road).Still);

    static BuildInfoData Whole(RoadMap map) => new() { buildName = LandOf(map), localScale = Vector3.One };

    /// <summary>Segment roads say how their decorations move: a decoration alone would stand still there.</summary>
    static BuildInfoData Decoration(BuildInfo info)
    {
        var decoration = new NewBuildInfo { buildName = info.buildName, localPosition = info.localPos, localRotation = info.localRot,
            localScale = info.localScale };
        if (StillDecoration.TemplateOf(info.buildName)?.Prototype.Get<BuildComponent>() is { } movement)
        {
            decoration.buildCompInfo = new();
            movement.Serialize(decoration.buildCompInfo);
        }
        return decoration.Serialize();
    }

    static PickupSpawnGroupData Coins(List<RoadPose> places) => new()
    {
        name = "金币",
        localRotation = Quaternion.Identity,
        localScale = Vector3.One,
        spawnGroupType = (int)SpawnGroupType.手动,
        spawnType = (int)SpawnType.收集物,
        spawnID = 1,
        position = [.. places.Select(place => place.Position)],
    };
}
