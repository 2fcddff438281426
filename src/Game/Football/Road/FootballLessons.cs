namespace Scamper.Game.Football;

/// <summary>The lessons of the run-up and of the shot, which the player's first match or detour gives.</summary>
public static class FootballLessons
{
    const string DribblingLessonKey = "WorldCupTutorial", ShootingLessonKey = "ShootGoalTutorial";

    /// <summary>Whether the lesson is pending.</summary>
    public static bool isWorldCupTutorial => PlayerPrefsWrapper.GetInt(DribblingLessonKey, 1) == 1;

    /// <inheritdoc cref="isWorldCupTutorial"/>
    public static bool isShootGoalTutorial => PlayerPrefsWrapper.GetInt(ShootingLessonKey, 1) == 1;

    public static void WorldCupTutorialEnd() => PlayerPrefsWrapper.SetInt(DribblingLessonKey, 0);

    public static void ShootGoalTutorialEnd() => PlayerPrefsWrapper.SetInt(ShootingLessonKey, 0);
}
