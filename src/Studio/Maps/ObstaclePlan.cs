using Scamper.Game.LevelData;
using Scamper.Game.Obstacles;
using Scamper.Game.Spawning;
using Scamper.Game.Track;

namespace Scamper.Studio.Maps;

/// <summary>One obstacle plan as it is stored: its obstacles, the containers that carry some of them, and the coins that belong to either.</summary>
sealed class ObstaclePlan
{
    public List<ObstacleComponentFieldInfo> Obstacles { get; } = [];
    public List<ObstacleContainerFieldInfo> Containers { get; } = [];

    /// <summary>The coins that ride in containers.</summary>
    public List<PickupSpawnGroupData> Pickups { get; } = [];

    /// <summary>The coins that an obstacle leaves when it breaks, where it stands.</summary>
    public List<(ObstacleComponentFieldInfo Obstacle, PickupSpawnGroup Coins)> Spills { get; } = [];

    /// <summary>Adds a template of the obstacles' folder: an obstacle, or a container with all below it.</summary>
    /// <param name="segment">The segment on which keyframes are located; none for a template road.</param>
    /// <exception cref="FormatException">The template can't stand on this kind of road.</exception>
    public void Add(string name, RoadPose at, SegmentSequence? segment)
    {
        var made = ObstaclePlans.PrototypeOf(name)!;
        at = at.Shifted(made);
        if (made.Get<ObstacleContainer>() is { } container) Add(segment is null ? throw Needs("a segment road") : container, at);
        else if (made.Get<ObstacleComponent>() is not { } obstacle) throw Needs($"an {nameof(ObstacleComponent)}");
        else if (obstacle.Mover is KeyframedMover { activeType: ActiveType.关键帧激活 }) AddTimed(made, at, segment ?? throw Needs("a segment road"));
        else if (segment is null && obstacle.type is ObstacleType.曲线移动 or ObstacleType.折线移动) throw Needs("a segment road");
        else if (obstacle.triggerData.pickupTrigger.Count > 0 && segment is not null) throw Needs("a template road");
        else Add(obstacle, at);

        FormatException Needs(string what) => new($"{ObstaclePlans.Folder}/{name} needs {what}");
    }

    void Add(ObstacleComponent obstacle, RoadPose at)
    {
        var info = obstacle.Serialized();
        info.localPosition = at.Position;
        info.localRotation = at.Rotation;
        info.localScale = Vector3.One;
        Obstacles.Add(info);
        Spills.AddRange(info.pickupTrigger.Select(coins => (info, coins.Get<PickupSpawnGroup>()!)));
    }

    /// <summary>Locating the meeting point changes the keyframe record, so it is done on a copy.</summary>
    void AddTimed(SceneObject made, RoadPose at, SegmentSequence segment)
    {
        var obstacle = made.Copy().Get<ObstacleComponent>()!;
        obstacle.Owner.SetPose(at.Position, at.Rotation);
        ((KeyframedMover)obstacle.Mover!).KeyFrameAnimLogic(obstacle.Owner, obstacle.anim, segment);
        Add(obstacle, at);
        obstacle.Owner.DestroyNow();
    }

    void Add(ObstacleContainer container, RoadPose at)
    {
        var info = container.Serialized();
        info.containerId = Containers.Count + 1;
        info.localPosition = at.Position;
        info.localRotation = at.Rotation;
        Containers.Add(info);
        foreach (var rider in container.Owner.GetAllBelow<ObstacleComponent>(inactiveToo: true))
        {
            Obstacles.Add(rider.Serialized());
            Obstacles[^1].containerId = info.containerId;
        }
        foreach (var coins in container.Owner.GetAllBelow<PickupSpawnGroup>(inactiveToo: true))
        {
            Pickups.Add(coins.Serialize());
            Pickups[^1].containerId = info.containerId;
        }
    }
}
