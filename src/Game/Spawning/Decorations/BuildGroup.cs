using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>The lively decorations of a hand-built road.
/// They are borrowed from the pool when the runner comes near, and go back when he has passed them.</summary>
public sealed partial class BuildGroup : Component
{
    /// <summary>A decoration has been passed when the cosine of its angle to the runner's heading is below this.</summary>
    const float Passed = -0.5f;

    public List<BuildConfig> buildCfgs = [];

    IRoadHazard[] hazards = [];
    bool StartShowBuild;

    protected override void OnCreated()
    {
        hazards = [.. Owner.GetAllBelow<Component>(inactiveToo: true).OfType<IRoadHazard>()];
        foreach (var list in buildCfgs) list.rootTrans = Owner.FindPath(list.rootName);
    }

    protected override void OnEnabled() => StartShowBuild = !Authoring.IsOn;

    protected override void OnUpdate()
    {
        if (!StartShowBuild || PlayerControl.self is not { } runner || SpawnManager.Instance is not { } pool) return;
        if (MapManager.Instance is { } chain && (chain.IsOnBonusRoad || chain.PauseBuildLogic(Owner.Position))) return;
        foreach (var list in buildCfgs)
        {
            if (!list.rootTrans.Alive()) continue;
            foreach (var info in list.infos)
                if (!info.isSpawned) ShowNear(info, list, runner.Owner, pool);
                else if (!info.isHide && !list.isStatic) HidePassed(info, runner.Owner, pool);
        }
    }

    /// <summary>Gives back all that is borrowed. The road is about to be put away.</summary>
    public void HideBuilds()
    {
        StartShowBuild = false;
        foreach (var info in buildCfgs.SelectMany(list => list.infos))
        {
            SpawnManager.Instance?.PutbackSpawnObject(info.build);
            (info.build, info.isSpawned) = (null, false);
        }
        foreach (var hazard in hazards) hazard.RecycleChild();
    }

    /// <summary>Resets all hazards, for a revive.</summary>
    public void Reset()
    {
        foreach (var hazard in hazards) hazard.Reset();
    }

    static void ShowNear(BuildInfo info, BuildConfig list, SceneObject runner, SpawnManager pool)
    {
        var distance = MapManager.Instance!.showBuildDistance;
        if (!list.isStatic && Vector3.DistanceSquared(list.rootTrans!.ToWorld(info.localPos), runner.Position) >= distance * distance) return;
        (info.isSpawned, info.isHide) = (true, false);
        info.build = pool.GetSpawnObjectByPrefab(pool.GetBuildPrefab(info.buildName));
        if (info.build is { } shown) Place(shown, info, list.rootTrans!);
    }

    static void Place(SceneObject shown, BuildInfo info, SceneObject root) =>
        shown.StandBelow(root, info.buildName, info.localPos, info.localRot, info.localScale);

    static void HidePassed(BuildInfo info, SceneObject runner, SpawnManager pool)
    {
        if (info.build is { } shown)
        {
            var way = shown.Position - runner.Position;
            var distance = MapManager.Instance!.hideBuildDistance;
            if (way.LengthSquared() <= distance * distance || Vector3.Dot(way.Normalized(), runner.Forward) >= Passed) return;
            pool.PutbackSpawnObject(shown);
            info.build = null;
        }
        info.isHide = true;
    }
}
