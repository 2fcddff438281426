using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>The rope lesson and the swimming lesson. Each takes the place of a special row of the level order, in the run that is due for it:
/// it is armed at the first row, and its roads are laid from its own row on.</summary>
public sealed class RoadLessons(MapManager manager)
{
    /// <summary>The values of <see cref="PlayEndlessTimer"/>.</summary>
    public const int GuideDue = 0, RopeLessonDue = 1, SwimLessonDue = 2, AllLessonsDone = 3;

    bool isRopeTutorialStart, isSwimTutorialStart;

    // Whether the roads of that lesson are being laid.
    bool isRopeTutorial, isSwimTutorial;

    // How many of the lesson's roads have been laid.
    int laidRoads;

    // The rows of the level order that a lesson's roads stand for.
    int skipMapCount;

    /// <summary>The stored progress of the player: which lesson comes next.</summary>
    public static int PlayEndlessTimer
    {
        get => PlayerUtils.GetInt("PlayEndlessTimer", MobbleGameManager.Meta is null ? RopeLessonDue : GuideDue);
        set => PlayerUtils.Save("PlayEndlessTimer", value);
    }

    /// <summary>The runner is inside the swimming lesson, where obstacles stay and a death costs nothing.</summary>
    internal static bool IsInSwimLesson
    {
        get => GameUI.Is_Swim_Guide;
        set => GameUI.Is_Swim_Guide = value;
    }

    /// <summary>The runner is inside the section in which the rope waits for him.</summary>
    public bool isRunRopeTutorial { get; set; }

    /// <summary>The player's progress at the start of the run.</summary>
    public int startPlayEndlessTimer { get; private set; }

    public bool IsLaying => isRopeTutorial || isSwimTutorial;

    /// <summary>Whether the level order has yet to go on behind the lesson.</summary>
    public bool IsSkipDue => skipMapCount > 0;

    /// <summary>Called at the start of a run.</summary>
    public void ReadTutorials()
    {
        if (PlayEndlessTimer == GuideDue && MobbleGameManager.Meta?.IsGuide() == false) PlayEndlessTimer = RopeLessonDue;
        startPlayEndlessTimer = PlayEndlessTimer;
        skipMapCount = 0;
        isRopeTutorialStart = manager.testRopeTutorial;
        isSwimTutorialStart = manager.testSwimTutorial;
        Forget();
    }

    /// <summary>Also called at the end of a run: a football match, which lays no chain, may follow a lesson that was left half way.</summary>
    public void Forget()
    {
        isRopeTutorial = false;
        isSwimTutorial = false;
        isRunRopeTutorial = false;
        IsInSwimLesson = false;
    }

    public void Arm()
    {
        isRopeTutorialStart = manager.testRopeTutorial || PlayEndlessTimer == RopeLessonDue;
        isSwimTutorialStart = manager.testSwimTutorial || PlayEndlessTimer == SwimLessonDue;
    }

    /// <summary>Starts the lesson of a special row. False where the row is not that of an armed lesson.</summary>
    public bool TryStart(MapConfig special)
    {
        if (special.mapID == SpecialRows.Rope && isRopeTutorialStart)
        {
            isRopeTutorialStart = false;
            isRopeTutorial = true;
        }
        else if (special.mapID == SpecialRows.Swim && isSwimTutorialStart)
        {
            isSwimTutorialStart = false;
            isSwimTutorial = true;
        }
        else return false;
        laidRoads = 0;
        skipMapCount = special.obstacleID;
        return true;
    }

    /// <summary>How many rows the level order skips next. It does so once.</summary>
    public int TakeSkip()
    {
        var rows = skipMapCount;
        skipMapCount = 0;
        return rows;
    }

    /// <summary>The next road of the lesson; none after its last one, which ends the lesson.</summary>
    public Template? NextRoad() => isRopeTutorial ? GetRopeMap() : GetSwimMap();

    Template? GetRopeMap()
    {
        if (laidRoads < AssetManager.self!.ropeRoadList.Count) return AssetManager.self.ropeRoadList[laidRoads++];
        EndRopeTutorial();
        return null;
    }

    Template? GetSwimMap()
    {
        if (laidRoads < AssetManager.self!.swimRoadList.Count) return AssetManager.self.swimRoadList[laidRoads++];
        EndSwimTutorial();
        return null;
    }

    /// <summary>The last road of the rope lesson has been laid.</summary>
    public void EndRopeTutorial()
    {
        if (isRopeTutorial) PlayEndlessTimer = SwimLessonDue;
        isRopeTutorial = false;
    }

    public void EndSwimTutorial() => isSwimTutorial = false;

    /// <summary>Ends the lesson that the runner is inside, and stores that it is done.</summary>
    public void EndTutorial()
    {
        if (isRunRopeTutorial)
        {
            isRunRopeTutorial = false;
            PlayEndlessTimer = SwimLessonDue;
        }
        if (!IsInSwimLesson) return;
        IsInSwimLesson = false;
        PlayEndlessTimer = AllLessonsDone;
        if (PlayerControl.self is not { } runner) return;
        runner.Odometer.preLocation = runner.Owner.Position;
        runner.Steps.UnLockAction();
    }
}
