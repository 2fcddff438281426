using System.Globalization;
using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>Chooses the next road.</summary>
public sealed partial class MapManager
{
    /// <summary>Every scene has roads 1 to 9, which can substitute for a missing one.</summary>
    public const int Substitutes = 9;

    /// <summary>A level order of nothing but special rows has no road to give.</summary>
    const int MostSpecialRows = 100;

    /// <summary>The kinds of special row, beside those of the lessons: they skip rows by chance, or by who is running.</summary>
    const int MaybeSkipRow = 0, EitherSkipRow = 1, HeroSkipsRow = 4, AntagonistSkipsRow = 5;

    /// <summary>The next road to lay. Where it is missing, another one of the scene takes its place, so that the road never ends.</summary>
    public SceneObject? GetNextMap()
    {
        (preMapConfig, curMapConfig, nextMapConfig) = (curMapConfig, nextMapConfig, null);
        if (MobbleGameManager.getInstance().mInf?.IsGuide() == true) return AssetManager.self!.GetGuideMap() ?? GetSubstitute();
        if (isRopeTutorial || isSwimTutorial) return GetLessonMap() ?? GetSubstitute();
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
            nextMapConfig = tries > 0 ? Replace(special, mapRandom) : null;
            if (special.mapID is HeroSkipsRow or AntagonistSkipsRow && isWorldCupTutorial && nextMapConfig is { type: not MapType.特殊 } taught)
                taught.obstacleID = IsAntagonist ? AntagonistLessonPlan : LessonPlan;
        }
        return true;
    }

    /// <summary>The row that replaces a special row.
    /// Its road number says of what kind it is, the numbers of obstacles and decorations how many rows can be skipped.</summary>
    MapConfig? Replace(MapConfig special, MapRandom order) => special.mapID switch
    {
        MaybeSkipRow when Chance(special) is { } chance => Dice.Value < chance ? order.SkipMap(special.obstacleID) : order.GetNextMapContent(),
        EitherSkipRow when Chance(special) is { } chance => order.SkipMap(Dice.Value < chance ? special.obstacleID : special.decorationID),
        // A lesson's row: a player who has yet to take the lesson skips the rows that need it.
        RopeRow when PlayEndlessTimer <= 1 => order.SkipMap(special.decorationID),
        SwimRow when PlayEndlessTimer <= 2 => order.SkipMap(special.decorationID),
        HeroSkipsRow when !IsAntagonist => order.SkipMap(special.obstacleID),
        AntagonistSkipsRow when IsAntagonist => order.SkipMap(special.obstacleID),
        _ => order.GetNextMapContent(),
    };

    static bool IsAntagonist => PlayerControl.self?.IsRoleQorv() == true;

    /// <summary>The chance that a row gives for this round of its scene. Finished lessons count as rounds.</summary>
    float? Chance(MapConfig special)
    {
        var chances = (special.info ?? "").Split(',');
        var text = chances[Math.Clamp(special.loop + startPlayEndlessTimer, 0, chances.Length - 1)];
        return float.TryParse(text, CultureInfo.InvariantCulture, out var chance) ? chance : null;
    }
}
