using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>A trigger that starts the swimming lesson or the rope lesson.</summary>
public sealed class TutorialStart : RoadTrigger
{
    public enum TutorialType { 游泳教学, 荡绳子教学 }

    public TutorialType type;

    protected override void Meet(PlayerControl runner)
    {
        if (type == TutorialType.游泳教学) RoadLessons.IsInSwimLesson = true;
        else MapManager.Instance?.Lessons.isRunRopeTutorial = true;
    }
}
