using Scamper.Game.Obstacles;
using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>The boss scene, in which the chain lays boss roads until the fight is over, and the kick items.</summary>
public sealed partial class MapManager
{
    /// <summary>The scene at whose end the run's one fight takes place.</summary>
    const int BossScene = 1;

    /// <summary>The templates for rows of random obstacles.</summary>
    public List<Template> KickItems = [];

    public bool isInbossScene { get; private set; }

    public void EnterBossScene() => isInbossScene = true;
    public void LeaveBossScene() => isInbossScene = false;

    /// <summary>A new copy of a random kick item; none if there are no templates.</summary>
    public SceneObject? GetKickItem() => KickItems.Count > 0 ? Dice.Pick(KickItems).Copy() : null;

    bool IsBossDue => mapRandom.GetFirstSceneID() == BossScene && mapRandom.IsSceneMapFinished() && BossManager.self is not null
        && PlayerControl.self is { isDefeatBoss: false } && !IsAntagonist;

    /// <summary>The road on which the boss appears. Without one there is no fight.</summary>
    SceneObject? BeginBossScene()
    {
        var road = AssetManager.self!.GetBossStartMap(mapRandom.GetFirstSceneID());
        if (road is not null) BossManager.self!.StartBoss(BossState.EnterScene);
        else BossManager.self!.EndBoss();
        return road;
    }

    /// <summary>The next road of the fight. The boss needs a straight one, so the road on which he appeared is the substitute.</summary>
    SceneObject? GetBossRoad() => AssetManager.self!.GetBossMap(mapRandom.GetFirstSceneID()) ?? AssetManager.self.GetBossStartMap(mapRandom.GetFirstSceneID());

    void ResetBossScene()
    {
        isInbossScene = false;
        BossManager.self?.isBeatCurThemeBoss = false;
    }
}
