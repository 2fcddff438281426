using Scamper.Game.LevelData;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Game.Track;

namespace Scamper.Game.Spawning;

/// <summary>One decoration plan of a segment road, with its walkable pieces, blocking boxes and volumes. Decorations are borrowed from the pool, all at
/// once or as the runner comes near.</summary>
[AlsoCalled("MobbleGame.BuildGroupNew")]
public sealed partial class BuildGroupNew : Component
{
    /// <summary>Decorations come this far beyond what the camera sees, and go when they are this far behind the runner.</summary>
    const float Beyond = 100, Behind = 50;

    /// <summary>Decorations to look at.</summary>
    public List<NewBuildInfo> buildList = [];

    /// <summary>Decorations to run on.</summary>
    public List<BuildPathSelectData> buildPathSelect = [];

    // The objects borrowed from the pool: first the decorations to run on, then the others.
    SceneObject?[] builds = [];
    BuildLoadType buildLoadType;

    /// <summary>The lightmap record of a static plan.</summary>
    public RoadBakingData? roadBakingData { get; private set; }

    public void SetRoadBakingData(RoadBakingData? data) => roadBakingData = data;

    public bool IsBuildLoadStatic() => buildLoadType == BuildLoadType.仅允许静态加载;

    /// <summary>Prepares the plan for the road's next use.</summary>
    public void Init(BuildLoadType buildLoadType)
    {
        this.buildLoadType = buildLoadType;
        builds = new SceneObject?[buildPathSelect.Count + buildList.Count];
    }

    /// <summary>Puts everything into its place at once.</summary>
    public void ShowBuild()
    {
        RoadBakingReceiver.Apply(roadBakingData, Owner.Parent);
        for (var i = 0; i < builds.Length; i++)
            if (Show(i) is null) ZeltoLog.Error($"建筑对象\"{NameOf(i)}\"不存在!");
    }

    /// <summary>Returns all decorations to the pool, before the road is pooled.</summary>
    public void DestroyBuild()
    {
        for (var i = 0; i < builds.Length; i++) Putback(i);
        foreach (var info in buildPathSelect) info.isSpawned = false;
        foreach (var info in buildList) info.isSpawned = false;
        Owner.Active = false;
    }

    protected override void OnUpdate()
    {
        if (Authoring.IsOn || IsBuildLoadStatic() || builds.Length == 0 || PlayerControl.self is not { } runner) return;
        UpdateBuildPathSelectList(runner.Owner);
        UpdateBuildList(runner.Owner);
    }

    void UpdateBuildPathSelectList(SceneObject runner)
    {
        var near = MapManager.Instance!.showBuildDistance;
        var far = MapManager.Instance.hideBuildDistance;
        for (var i = 0; i < buildPathSelect.Count; i++)
        {
            var info = buildPathSelect[i];
            if (!info.isSpawned)
            {
                if (!runner.IsWithin(Owner.ToWorld(info.localPosition), near)) continue;
                info.isSpawned = true;
                info.isHide = false;
                Show(i);
            }
            else if (builds[i] is { } shown && runner.DistanceAhead(shown.Position) < 0 && !runner.IsWithin(shown.Position, far))
            {
                info.isHide = true;
                Putback(i);
            }
        }
    }

    void UpdateBuildList(SceneObject runner)
    {
        for (var i = 0; i < buildList.Count; i++)
        {
            var info = buildList[i];
            var slot = buildPathSelect.Count + i;
            if (!info.isSpawned)
            {
                if (!ShowBuildInRunning(Owner.ToWorld(info.localPosition), runner)) continue;
                info.isSpawned = true;
                info.isHide = false;
                // A decoration with this tag stays for as long as the road does.
                info.isStatic = Show(slot)?.Tag == "Finish";
            }
            else if (!info.isStatic && builds[slot] is { } shown && HideBuildInRunning(shown.Position, runner))
            {
                info.isHide = true;
                Putback(slot);
            }
        }
    }

    static bool ShowBuildInRunning(Vector3 buildPosition, SceneObject runner)
    {
        var reach = (CameraFollow.self?.cam?.Far ?? MapManager.Instance!.showBuildDistance) + Beyond;
        return runner.IsWithin(buildPosition, reach);
    }

    static bool HideBuildInRunning(Vector3 buildPosition, SceneObject runner) => runner.DistanceAhead(buildPosition) < -Behind;

    string NameOf(int slot) => slot < buildPathSelect.Count ? buildPathSelect[slot].buildName ?? "" : buildList[slot - buildPathSelect.Count].buildName;

    SceneObject? Show(int slot)
    {
        if (SpawnManager.Instance?.GetBuildObject(NameOf(slot)) is not { } shown) return null;
        builds[slot] = shown;
        Place(shown, slot);
        return shown;
    }

    void Place(SceneObject shown, int slot)
    {
        if (slot < buildPathSelect.Count)
        {
            var info = buildPathSelect[slot];
            shown.StandBelow(Owner, info.buildName ?? "", info.localPosition, info.localRotation, info.localScale);
            if (shown.GetBelow<BuildPathSelect>() is { } path) path.pathId = info.pathId;
        }
        else
        {
            var info = buildList[slot - buildPathSelect.Count];
            shown.StandBelow(Owner, info.buildName, info.localPosition, info.localRotation, info.localScale);
            if (info.buildCompInfo is { } movement) shown.Get<BuildComponent>()?.Deserialize(movement);
        }
    }

    void Putback(int slot)
    {
        SpawnManager.Instance?.PutbackSpawnObject(builds[slot]);
        builds[slot] = null;
    }
}
