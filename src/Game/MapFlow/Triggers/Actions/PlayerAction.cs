namespace Scamper.Game.MapFlow;

/// <summary>The commands of a <see cref="ScriptPlayerAction"/>. None, PlayAnim, StartGuide, HideStartUI and PauseGame do nothing.</summary>
public enum PlayerAction
{
    None, MoveLeft, MoveRight, LockShift, UnlockShift, PlayAnim, DeletePath, UnDeletePath, StartBoss, StartGuide, EndGuide, ShowStartUI, HideStartUI,
    PauseGame, EndDriverTiger, LoadMap, AddTranslateMap, HideGuide, EndWorldCup, EndWorldCupTutorial,
}
