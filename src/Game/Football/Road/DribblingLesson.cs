namespace Scamper.Game.Football;

/// <summary>Shows the lesson's hints on a road of the detour, if the lesson is pending when the road is laid.</summary>
public sealed class DribblingLesson : Component
{
    public SceneObject hints = null!;

    protected override void OnEnabled() => hints.Active = FootballLessons.isWorldCupTutorial;
}
