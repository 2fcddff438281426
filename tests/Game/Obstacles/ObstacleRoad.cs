using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Tests;

/// <summary>A straight road with a pool of obstacles. What is put onto it comes from the same descriptions as on any road.</summary>
sealed class ObstacleRoad : IDisposable
{
    public ObstacleRoad(bool screens = false)
    {
        Game = new(screens);
        new SceneObject("Managers").Add<MapManager>();
        Pool = new SceneObject("SpawnManager").Add<SpawnManager>();
        Pool.prefabNames = ["石熊", "跨栏", "晾衣绳", "南瓜车", "苹果箱", "弹簧蘑菇"];
        Pool.prefabs = [.. Pool.prefabNames.Select(name => Content.Load<Template>("障碍物/" + name))];
        Group = new SceneObject("障碍方案1").Add<ObstacleGroup>();
        Runner.life = 100;
    }

    public RunningGame Game { get; }
    public SpawnManager Pool { get; }
    public ObstacleGroup Group { get; }
    public PlayerControl Runner => Game.Runner;

    /// <summary>What stands on the road now.</summary>
    public List<ObstacleComponent> Shown => Scenes.FindAll<ObstacleComponent>();

    /// <summary>Describes an obstacle as its template has it, at a place ahead of the runner.</summary>
    public ObstacleComponentFieldInfo Add(string name, float ahead, float side = 0) => Add(Group, name, ahead, side);

    public ObstacleComponentFieldInfo Add(ObstacleGroup group, string name, float ahead, float side = 0)
    {
        var placed = Pool.GetSpawnObjectInEdit(Pool.GetObstacleID(name))!;
        placed.LocalPosition = new(side, 0, Game.Place.Z + ahead);
        var info = placed.Get<ObstacleComponent>()!.Serialized();
        placed.DestroyNow();
        group.obstacleInfoList.Add(info);
        return info;
    }

    public void Lay()
    {
        Group.ShowObstacles();
        Game.Step();
    }

    public void Dispose() => Game.Dispose();
}
