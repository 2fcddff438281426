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

    MapRandom Order => manager.mapRandom;

    internal static bool IsAntagonist => PlayerControl.self?.IsRoleQorv() == true;

    /// <summary>The next road to lay. Where it is missing, another one of the scene takes its place, so that the road never ends.</summary>
    public ChainRoad? GetNextMap()
    {
        var assets = AssetManager.self!;
        if (MobbleGameManager.IsGuide) return assets.GetGuideMap() ?? GetSubstitute();
        if (manager.Lessons.IsLaying) return manager.Lessons.NextRoad() ?? GetSubstitute();
        if (manager.Fight.isInbossScene && manager.Fight.GetBossRoad() is { } fight) return new(fight, null);
        if (manager.ThemeChange.isShowTranslate && manager.ThemeChange.BeginTransition() is { } transition) return new(transition, null);
        if (manager.Fight.IsDue && manager.Fight.BeginBossScene() is { } entry) return new(entry, null);
        manager.totalMapCount++;
        return assets.GetNormalMap() ?? GetSubstitute();
    }

    ChainRoad? GetSubstitute()
    {
        var scene = Order.CountryId;
        EngineLog.Error($"The road after {manager.Roads.nextRoadName} is missing: another one of scene {scene} takes its place");
        var first = Dice.Range(0, Substitutes);
        for (var i = 0; i < Substitutes; i++)
            if (AssetManager.self!.GetNormalMapById(scene, (first + i) % Substitutes + 1) is { } map) return new(map, null);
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
