using Scamper.Game.MapFlow;
using Scamper.Game.Spawning;
using Scamper.Game.Track;

namespace Scamper.Game.Obstacles;

/// <summary>Chooses one of a segment road's plans for obstacles, and one for decorations, each time that the road is laid.</summary>
public sealed class Obstacles : Component
{
    /// <summary>The chosen plans, counted from 0. A number that no plan has means none.</summary>
    public int ID = -1, buildId = -1;

    public List<SceneObject> obstacle = [], build = [];

    ObstacleGroup? obstacleGroup;
    BuildGroupNew? buildGroup;
    BuildLoadType buildLoadType;
    bool isInDisable;

    /// <summary>The numbers count from 1.</summary>
    public void SetObstacleID(int obstacleId, int buildId, BuildLoadType buildLoadType)
    {
        ID = obstacleId - 1;
        this.buildId = buildId - 1;
        this.buildLoadType = buildLoadType;
        isInDisable = false;
        this.StartRoutine(SetActive());
    }

    IEnumerator<Wait> SetActive()
    {
        HideAllBut(obstacle, ID);
        HideAllBut(build, buildId);
        yield return Wait.Frame;
        if (Plan(obstacle, ID) is { } chosen)
        {
            chosen.Active = true;
            obstacleGroup = chosen.Get<ObstacleGroup>();
            // Also while the game does not run yet: the group waits for that.
            obstacleGroup?.ShowObstacles();
        }
        if (Plan(build, buildId) is { } decorations)
        {
            decorations.Active = true;
            buildGroup = decorations.Get<BuildGroupNew>();
            buildGroup?.Init(buildLoadType);
            if (buildGroup?.IsBuildLoadStatic() != true) yield break;
            if (RoadBakingReceiver.Instance is { } lightmaps) buildGroup.SetRoadBakingData(lightmaps.GetRoadBakingData(Owner.Name, buildId));
            buildGroup.ShowBuild();
        }
    }

    static void HideAllBut(List<SceneObject> plans, int chosen)
    {
        for (var i = 0; i < plans.Count; i++)
            if (i != chosen && plans[i].Alive()) plans[i].Active = false;
    }

    static SceneObject? Plan(List<SceneObject> plans, int number) => number >= 0 && number < plans.Count && plans[number].Alive() ? plans[number] : null;

    /// <summary>The road has been passed: gives back all that stands on it, and then the road.</summary>
    public void OnDisableObstacle()
    {
        if (isInDisable) return;
        isInDisable = true;
        buildGroup?.DestroyBuild();
        buildGroup = null;
        if (obstacleGroup is { } shown)
        {
            obstacleGroup = null;
            shown.PutbackObstacles();
        }
        OnPutbackObstaclesObstacleOver();
    }

    void OnPutbackObstaclesObstacleOver()
    {
        if (Plan(obstacle, ID) is { } chosen) chosen.Active = false;
        if (Plan(build, buildId) is { } decorations) decorations.Active = false;
        AssetManager.self?.addObject(Owner);
    }

    public string GetObstacleName() => Owner.Name + Plan(obstacle, ID)?.Name;

    /// <summary>For authors: takes what they have placed into the plans, and hides them.</summary>
    public void HideObstacles()
    {
        foreach (var plan in obstacle)
        {
            plan.Get<ObstacleGroup>()?.SerializeObstacles();
            plan.Active = false;
        }
    }

    public void HideBuilds()
    {
        foreach (var plan in build) plan.Active = false;
    }
}
