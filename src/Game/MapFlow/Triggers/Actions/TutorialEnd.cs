using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>Ends the lesson that runs.</summary>
public sealed class TutorialEnd : RoadTrigger
{
    protected override void Meet(PlayerControl runner) => MapManager.Instance?.Lessons.EndTutorial();
}
