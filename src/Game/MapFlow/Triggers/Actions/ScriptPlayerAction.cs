/*
 * Runs one preset command when the runner meets the trigger, by calling the runner, the theme
 * change, the guide page or the football lesson. Meet picks the command, and the two that end a
 * lesson take several steps in methods of their own. Both get the game interface that Meet
 * fetches, which may be null, so their remaining steps run without it.
 */
using Scamper.Game.Ads;
using Scamper.Game.Bridge;
using Scamper.Game.Football;
using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>A command of the road, which runs each time that the runner passes.</summary>
public sealed class ScriptPlayerAction : RoadTrigger
{
    public PlayerAction action;

    /// <summary>The lane, theme or state that the command needs.</summary>
    public int param;

    protected override void Meet(PlayerControl runner)
    {
        var game = MobbleGameManager.Meta;
        switch (action)
        {
            case PlayerAction.MoveLeft: runner.MoveLeft(); break;
            case PlayerAction.MoveRight: runner.MoveRight(); break;
            case PlayerAction.LockShift: runner.Lanes.LockShiftPath(param); break;
            case PlayerAction.UnlockShift: runner.Lanes.UnlockShift(); break;
            case PlayerAction.DeletePath: runner.Lanes.DeletePath(param); break;
            case PlayerAction.UnDeletePath: runner.Lanes.UnDeletePath(); break;
            case PlayerAction.StartBoss: runner.StartBoss(param); break;
            case PlayerAction.EndGuide: EndGuide(runner, game); break;
            case PlayerAction.ShowStartUI: game?.ShowStartGameUI(); break;
            case PlayerAction.EndDriverTiger: runner.EndDriverTiger(); break;
            // ChangeScene may drop or alter the request: from theme 1, with param 3 and
            // PlayFlyTimer at 0, it loads theme 4.
            case PlayerAction.LoadMap: SceneLoadManager.self?.ChangeScene(param); break;
            case PlayerAction.AddTranslateMap: MapManager.Instance?.ThemeChange.AddTranslateMap(param); break;
            case PlayerAction.HideGuide: ShowGuide.Dismiss(); break;
            // The method is handed to Flash uncalled, but Instance and Detour are read at once, so
            // the chain must exist here.
            case PlayerAction.EndWorldCup: Flash.Then(MapManager.Instance!.Detour.EndWorldCupScene); break;
            case PlayerAction.EndWorldCupTutorial: EndDribblingLesson(game); break;
        }
    }

    static void EndDribblingLesson(MobbleGameInf? game)
    {
        game?.SetIsGuideValue(false);
        ShowGuide.Dismiss();
        FootballLessons.WorldCupTutorialEnd();
    }

    static void EndGuide(PlayerControl runner, MobbleGameInf? game)
    {
        game?.SetIsGuideValue(false);
        ShowGuide.Dismiss();
        runner.Odometer.preLocation = runner.Owner.Position;
        PlayerPrefsWrapper.SetInt("isGuide", 1);
        // Dismiss only clears the waiting guide and hides its page, so the action lock has to be
        // lifted separately.
        runner.Steps.UnLockAction();
        // The guide's mode reads no input once the guide is over.
        runner.End(GameMode.Guide);
        RoadLessons.PlayEndlessTimer = RoadLessons.RopeLessonDue;
        if (game is not null) UIGetStartFly.ShowAfterTutorial();
    }
}
