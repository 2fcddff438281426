using Scamper.Game.LevelData;

namespace Scamper.Game.Obstacles;

/// <summary>The containers that carry some of the obstacles and pickup groups.</summary>
public sealed partial class ObstacleGroup
{
    const string ContainerName = "障碍组容器";

    /// <summary>The containers and their descriptions, in the same order. A stored list may have gaps.</summary>
    public List<ObstacleContainer?> obstacleContainers = [];
    public List<ObstacleContainerFieldInfo?> obstacleContainerList = [];

    /// <summary>The object below which the contents of a container stand; none if there is no such container.</summary>
    public SceneObject? GetObstacleContainerTrans(int id, bool isPlaying)
    {
        foreach (var container in obstacleContainers)
            if (container?.containerId == id) return container.Holder(isPlaying);
        return null;
    }

    /// <summary>For authors: adds a container, and numbers all anew.</summary>
    public void CreateObstacleContainer()
    {
        obstacleContainers.Add(MakeContainer(0));
        foreach (var (i, container) in obstacleContainers.Index())
            if (container is not null)
            {
                container.Owner.Name = ContainerName + (i + 1);
                container.containerId = i + 1;
            }
    }

    void InitContainers()
    {
        for (var i = 0; i < obstacleContainers.Count && i < obstacleContainerList.Count; i++)
            if (obstacleContainers[i] is { } container && obstacleContainerList[i] is { } info)
            {
                container.Deserialize(info);
                container.Init();
            }
    }

    void CreateContainers(ObstacleGroupData data)
    {
        obstacleContainers = [];
        obstacleContainerList = [];
        foreach (var stored in data.obstacleContainerList ?? [])
        {
            ObstacleContainerFieldInfo? info = null;
            ObstacleContainer? container = null;
            if (stored is not null)
            {
                info = new();
                container = MakeContainer(stored.containerId);
                info.Deserialize(stored);
                container.Deserialize(info);
            }
            obstacleContainerList.Add(info);
            obstacleContainers.Add(container);
        }
    }

    ObstacleContainer MakeContainer(int id)
    {
        var made = Owner.AddChild(ContainerName + (obstacleContainers.Count + 1));
        made.Layer = Layers.Find("Obstacle");
        made.Add<BoxCollider>().IsTrigger = true;
        var container = made.Add<ObstacleContainer>();
        container.containerId = id;
        return container;
    }
}
