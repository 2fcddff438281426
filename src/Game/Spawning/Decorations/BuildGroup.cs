using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>The pooled decorations of a template road.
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
        if (MapManager.Instance?.IsSuspendedAt(Owner.Position) == true) return;
        foreach (var list in buildCfgs)
        {
            if (!list.rootTrans.Alive()) continue;
            foreach (var info in list.infos)
                if (!info.isSpawned) ShowNear(info, list, runner.Owner, pool);
                else if (!info.isHide && !list.isStatic) HidePassed(info, runner.Owner, pool);
        }
    }

    /// <summary>Returns all decorations and hazard models to the pool, before the road is pooled.</summary>
    public void HideBuilds()
    {
        StartShowBuild = false;
        foreach (var info in buildCfgs.SelectMany(list => list.infos))
        {
            SpawnManager.Instance?.PutbackSpawnObject(info.build);
            info.build = null;
            info.isSpawned = false;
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
        if (!list.isStatic && !runner.IsWithin(list.rootTrans!.ToWorld(info.localPos), MapManager.Instance!.showBuildDistance)) return;
        info.isSpawned = true;
        info.isHide = false;
        info.build = pool.GetBuildObject(info.buildName);
        if (info.build is { } shown) Place(shown, info, list.rootTrans!);
    }

    static void Place(SceneObject shown, BuildInfo info, SceneObject root) =>
        shown.StandBelow(root, info.buildName, info.localPos, info.localRot, info.localScale);

    static void HidePassed(BuildInfo info, SceneObject runner, SpawnManager pool)
    {
        if (info.build is { } shown)
        {
            var cosine = Vector3.Dot((shown.Position - runner.Position).Normalized(), runner.Forward);
            if (cosine >= Passed || runner.IsWithin(shown.Position, MapManager.Instance!.hideBuildDistance)) return;
            pool.PutbackSpawnObject(shown);
            info.build = null;
        }
        info.isHide = true;
    }
}
