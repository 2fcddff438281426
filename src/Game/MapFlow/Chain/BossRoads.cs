using Scamper.Game.Obstacles;
using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>The boss scene, in which boss roads are laid until the fight is over.</summary>
public sealed class BossRoads(MapManager manager)
{
    public bool isInbossScene { get; private set; }

    int Scene => manager.mapRandom.CountryId;

    /// <summary>Whether the fight comes next: at the end of a list in the level order whose scene has a boss, once a run, and never for
    /// the antagonist.</summary>
    public bool IsDue => manager.mapRandom.IsSceneMapFinished() && BossManager.self?.HasBossFor(Scene) == true
        && PlayerControl.self is { isDefeatBoss: false } && !RoadChooser.IsAntagonist;

    public void EnterBossScene() => isInbossScene = true;

    public void LeaveBossScene() => isInbossScene = false;

    /// <summary>The road on which the boss appears. Without one there is no fight.</summary>
    public SceneObject? BeginBossScene()
    {
        var road = AssetManager.self!.GetBossStartMap(Scene);
        if (road is not null) BossManager.self!.StartBoss(BossState.EnterScene);
        else BossManager.self!.EndBoss();
        return road;
    }

    /// <summary>The next road of the fight. The boss needs a straight one, so the road on which he appeared is the substitute.</summary>
    public SceneObject? GetBossRoad() => AssetManager.self!.GetBossMap(Scene) ?? AssetManager.self.GetBossStartMap(Scene);

    /// <summary>Called at the start of a run.</summary>
    public void Reset()
    {
        isInbossScene = false;
        BossManager.self?.isBeatCurThemeBoss = false;
    }
}
