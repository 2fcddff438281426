using Scamper.Game.Bridge;
using Scamper.Game.Football;
using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>Chooses the next road of a run: a lesson, a fight or the way into another country goes before the level order.</summary>
public sealed class RoadChooser(MapManager manager)
{
    /// <summary>Every scene has roads 1 to 9, which can substitute for a missing one.</summary>
    public const int Substitutes = 9;

    /// <summary>The obstacle plans that follow a role row in the dribbling lesson.</summary>
    public const int LessonPlan = 1, AntagonistLessonPlan = 4;

    /// <summary>Bounds the search for a road in a level order of nothing but special rows.</summary>
    const int MostSpecialRows = 100;

    // The next road of the tutorial run.
    int guideMapId;

    static AssetManager Assets => AssetManager.self!;

    MapRandom Order => manager.mapRandom;

    internal static bool IsAntagonist => PlayerControl.self?.IsRoleQorv() == true;

    /// <summary>Called at the start of a run.</summary>
    public void Reset() => guideMapId = 0;

    /// <summary>The next road to lay. Where it is missing, another one of the scene takes its place, so that the road never ends.</summary>
    public ChainRoad? GetNextMap()
    {
        if (MobbleGameManager.IsGuide) return GetGuideMap() ?? GetSubstitute();
        if (manager.Lessons.IsLaying) return GetLessonMap() ?? GetSubstitute();
        if (manager.Fight.isInbossScene && manager.Fight.GetBossRoad() is { } fight) return new(fight, null);
        if (manager.ThemeChange.isShowTranslate && manager.ThemeChange.BeginTransition() is { } transition) return new(transition, null);
        if (manager.Fight.IsDue && manager.Fight.BeginBossScene() is { } entry) return new(entry, null);
        manager.totalMapCount++;
        return GetNormalMap() ?? GetSubstitute();
    }

    /// <summary>The next road of the tutorial run; after its last one the level order takes over.</summary>
    ChainRoad? GetGuideMap() => guideMapId < Assets.GuideMapList.Count ? Take(Assets.GuideMapList[guideMapId++]) : GetNormalMap();

    /// <summary>The next road of a lesson; after its last one the level order goes on.</summary>
    ChainRoad? GetLessonMap() => manager.Lessons.NextRoad() is { } road ? Take(road) : GetNormalMap();

    /// <summary>The road that the level order has next, or the first one of a lesson that is due.</summary>
    ChainRoad? GetNormalMap()
    {
        if (Master.gameMode == GameMode.Fly && manager.themeId == Theme.Mountains)
            return ChainRoad.Of(Assets.GetNormalMapById(Theme.Mountains, Dice.Range(1, MapManager.LastForFlying + 1)));
        if (manager.ThemeChange.LeaveScene() is { } between) return new(between, null);
        if (AddNextMapConfig(Order) is { } row) return ChainRoad.Of(Assets.GetNormalMapById(row.sceneID, row.mapID), row);
        return manager.Lessons.IsLaying ? GetLessonMap() : null;
    }

    static ChainRoad? Take(Template road) => ChainRoad.Of(Assets.getObject(road.ObjectName));

    ChainRoad? GetSubstitute()
    {
        var scene = Order.CountryId;
        EngineLog.Error($"The road after {manager.Roads.nextRoadName} is missing: another one of scene {scene} takes its place");
        var first = Dice.Range(0, Substitutes);
        for (var i = 0; i < Substitutes; i++)
            if (Assets.GetNormalMapById(scene, (first + i) % Substitutes + 1) is { } map) return new(map, null);
        EngineLog.Error($"Scene {scene} has no roads");
        return null;
    }

    /// <summary>Takes the next row of a level order that names a road. None where the order has no more, and where a lesson begins instead.</summary>
    public MapConfig? AddNextMapConfig(MapRandom order)
    {
        var lessons = manager.Lessons;
        if (order == Order && order is { CountryId: Theme.Forest, SceneMapId: 0 }) lessons.Arm();
        var row = order.SkipMap(lessons.TakeSkip());
        for (var tries = MostSpecialRows; row is { type: MapType.特殊 } special; tries--)
        {
            if (lessons.TryStart(special) || tries == 0) return null;
            row = SpecialRows.Replace(special, order, lessons.startPlayEndlessTimer, IsAntagonist);
            var isRoleRow = special.mapID is SpecialRows.HeroSkips or SpecialRows.AntagonistSkips;
            if (isRoleRow && FootballLessons.isWorldCupTutorial && row is { type: not MapType.特殊 })
                row.obstacleID = IsAntagonist ? AntagonistLessonPlan : LessonPlan;
        }
        return row;
    }
}
