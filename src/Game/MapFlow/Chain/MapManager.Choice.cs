using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>Chooses the next road.</summary>
public sealed partial class MapManager
{
    /// <summary>Every scene has roads 1 to 9, which can substitute for a missing one.</summary>
    public const int Substitutes = 9;

    /// <summary>Bounds the search for a road in a level order of nothing but special rows.</summary>
    const int MostSpecialRows = 100;

    /// <summary>The next road to lay. Where it is missing, another one of the scene takes its place, so that the road never ends.</summary>
    public SceneObject? GetNextMap()
    {
        (preMapConfig, curMapConfig, nextMapConfig) = (curMapConfig, nextMapConfig, null);
        if (MobbleGameManager.IsGuide) return AssetManager.self!.GetGuideMap() ?? GetSubstitute();
        if (lessons.IsLaying) return GetLessonMap() ?? GetSubstitute();
        if (isInbossScene && GetBossRoad() is { } fight) return fight;
        if (isShowTranslate && BeginTransition() is { } transition) return transition;
        if (IsBossDue && BeginBossScene() is { } entry) return entry;
        totalMapCount++;
        return AssetManager.self!.GetNormalMap() ?? GetSubstitute();
    }

    SceneObject? GetSubstitute()
    {
        EngineLog.Error($"The road after {nextRoadName} is missing: another one of scene {mapRandom.GetFirstSceneID()} takes its place");
        nextMapConfig = null;
        var first = Dice.Range(0, Substitutes);
        for (var i = 0; i < Substitutes; i++)
            if (AssetManager.self!.GetNormalMapById(mapRandom.GetFirstSceneID(), (first + i) % Substitutes + 1) is { } map) return map;
        EngineLog.Error($"Scene {mapRandom.GetFirstSceneID()} has no roads");
        return null;
    }

    /// <summary>Takes the next row of a level order that names a road. False where a lesson begins instead, whose roads have no row.</summary>
    public bool AddNextMapConfig(MapRandom mapRandom)
    {
        if (mapRandom == this.mapRandom && mapRandom is { SceneID: 1, SceneMapId: 0 }) ArmLessons();
        (nextMapConfig, skipMapCount) = (mapRandom.SkipMap(skipMapCount), 0);
        for (var tries = MostSpecialRows; nextMapConfig is { type: MapType.特殊 } special; tries--)
        {
            if (StartLesson(special)) return false;
            nextMapConfig = tries > 0 ? SpecialRows.Replace(special, mapRandom, startPlayEndlessTimer, IsAntagonist) : null;
            var isRoleRow = special.mapID is SpecialRows.HeroSkips or SpecialRows.AntagonistSkips;
            if (isRoleRow && isWorldCupTutorial && nextMapConfig is { type: not MapType.特殊 } taught)
                taught.obstacleID = IsAntagonist ? AntagonistLessonPlan : LessonPlan;
        }
        return true;
    }

    static bool IsAntagonist => PlayerControl.self?.IsRoleQorv() == true;
}
