using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>The rope lesson and the swimming lesson. Each takes the place of a special row of the level order, in the run that is due for it.</summary>
public sealed partial class MapManager
{
    public const int AllLessonsDone = 3;

    const int RopeRow = 2, SwimRow = 3;

    /// <summary>For authors: forces a lesson, whatever the player has done.</summary>
    public bool testRopeTutorial, testSwimTutorial;

    /// <summary>The runner is inside the section in which the rope waits for him.</summary>
    public bool isRunRopeTutorial;

    // A lesson is armed at the first row of the order, and its roads are laid from its own row on.
    bool isRopeTutorialStart, isSwimTutorialStart, isRopeTutorial, isSwimTutorial;
    int startPlayEndlessTimer, skipMapCount;

    /// <summary>The runner is inside the swimming lesson, where obstacles stay and a death costs nothing.</summary>
    internal static bool IsInSwimLesson
    {
        get => GameUI.Is_Swim_Guide;
        set => GameUI.Is_Swim_Guide = value;
    }

    /// <summary>Which lesson comes next: 0 is the first run, 1 the rope, 2 swimming; 3 says that all are done.</summary>
    public static int PlayEndlessTimer
    {
        get => PlayerUtils.GetInt("PlayEndlessTimer", MobbleGameManager.getInstance().mInf is null ? 1 : 0);
        set => PlayerUtils.Save("PlayEndlessTimer", value);
    }

    void ReadTutorials()
    {
        if (PlayEndlessTimer == 0 && MobbleGameManager.getInstance().mInf?.IsGuide() == false) PlayEndlessTimer = 1;
        (startPlayEndlessTimer, skipMapCount) = (PlayEndlessTimer, 0);
        (isRopeTutorialStart, isSwimTutorialStart) = (testRopeTutorial, testSwimTutorial);
        ForgetLessons();
    }

    /// <summary>Also called at the end of a run: a football match, which lays no chain, may follow a lesson that was left half way.</summary>
    void ForgetLessons() => isRopeTutorial = isSwimTutorial = isRunRopeTutorial = IsInSwimLesson = false;

    void ArmLessons() => (isRopeTutorialStart, isSwimTutorialStart) = (testRopeTutorial || PlayEndlessTimer == 1, testSwimTutorial || PlayEndlessTimer == 2);

    /// <summary>False where the row is not that of an armed lesson.</summary>
    bool StartLesson(MapConfig special)
    {
        if (special.mapID == RopeRow && isRopeTutorialStart) (isRopeTutorialStart, isRopeTutorial, AssetManager.self!.ropeMapId) = (false, true, 0);
        else if (special.mapID == SwimRow && isSwimTutorialStart) (isSwimTutorialStart, isSwimTutorial, AssetManager.self!.swimMapId) = (false, true, 0);
        else return false;
        (skipMapCount, nextMapConfig) = (special.obstacleID, null);
        return true;
    }

    internal SceneObject? GetLessonMap() => isRopeTutorial ? AssetManager.self!.GetRopeMap() : AssetManager.self!.GetSwimMap();

    /// <summary>The last road of the rope lesson has been laid.</summary>
    public void EndRopeTutorial()
    {
        if (isRopeTutorial) PlayEndlessTimer = 2;
        isRopeTutorial = false;
    }

    public void EndSwimTutorial() => isSwimTutorial = false;

    /// <summary>Ends the lesson that the runner is inside, and stores that it is done.</summary>
    public void EndTutorial()
    {
        if (isRunRopeTutorial) (isRunRopeTutorial, PlayEndlessTimer) = (false, 2);
        if (!IsInSwimLesson) return;
        (IsInSwimLesson, PlayEndlessTimer) = (false, AllLessonsDone);
        if (PlayerControl.self is not { } runner) return;
        runner.preLocation = runner.Owner.Position;
        runner.UnLockAction();
    }
}
