using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>The rope lesson and the swimming lesson. Each takes the place of a special row of the level order, in the run that is due for it.</summary>
public sealed partial class MapManager
{
    /// <summary>The values of <see cref="PlayEndlessTimer"/>.</summary>
    public const int GuideDue = 0, RopeLessonDue = 1, SwimLessonDue = 2, AllLessonsDone = 3;

    /// <summary>For authors: forces a lesson, whatever the player has done.</summary>
    public bool testRopeTutorial, testSwimTutorial;

    /// <summary>The runner is inside the section in which the rope waits for him.</summary>
    public bool isRunRopeTutorial;

    readonly RoadLessons lessons = new();
    int startPlayEndlessTimer, skipMapCount;

    /// <summary>The runner is inside the swimming lesson, where obstacles stay and a death costs nothing.</summary>
    internal static bool IsInSwimLesson
    {
        get => GameUI.Is_Swim_Guide;
        set => GameUI.Is_Swim_Guide = value;
    }

    /// <summary>The stored progress of the player: which lesson comes next.</summary>
    public static int PlayEndlessTimer
    {
        get => PlayerUtils.GetInt("PlayEndlessTimer", MobbleGameManager.Meta is null ? RopeLessonDue : GuideDue);
        set => PlayerUtils.Save("PlayEndlessTimer", value);
    }

    void ReadTutorials()
    {
        if (PlayEndlessTimer == GuideDue && MobbleGameManager.Meta?.IsGuide() == false) PlayEndlessTimer = RopeLessonDue;
        (startPlayEndlessTimer, skipMapCount) = (PlayEndlessTimer, 0);
        lessons.Arm(testRopeTutorial, testSwimTutorial);
        ForgetLessons();
    }

    /// <summary>Also called at the end of a run: a football match, which lays no chain, may follow a lesson that was left half way.</summary>
    void ForgetLessons()
    {
        lessons.Stop();
        isRunRopeTutorial = IsInSwimLesson = false;
    }

    void ArmLessons() => lessons.Arm(testRopeTutorial || PlayEndlessTimer == RopeLessonDue, testSwimTutorial || PlayEndlessTimer == SwimLessonDue);
    /// <summary>False where the row is not that of an armed lesson.</summary>
    bool StartLesson(MapConfig special)
    {
        if (!lessons.TryStart(special)) return false;
        (skipMapCount, nextMapConfig) = (special.obstacleID, null);
        return true;
    }

    internal SceneObject? GetLessonMap() => lessons.NextRoad();
    /// <summary>The last road of the rope lesson has been laid.</summary>
    public void EndRopeTutorial()
    {
        if (lessons.isRopeTutorial) PlayEndlessTimer = SwimLessonDue;
        lessons.isRopeTutorial = false;
    }

    public void EndSwimTutorial() => lessons.isSwimTutorial = false;

    /// <summary>Ends the lesson that the runner is inside, and stores that it is done.</summary>
    public void EndTutorial()
    {
        if (isRunRopeTutorial) (isRunRopeTutorial, PlayEndlessTimer) = (false, SwimLessonDue);
        if (!IsInSwimLesson) return;
        (IsInSwimLesson, PlayEndlessTimer) = (false, AllLessonsDone);
        if (PlayerControl.self is not { } runner) return;
        runner.preLocation = runner.Owner.Position;
        runner.Steps.UnLockAction();
    }
}
