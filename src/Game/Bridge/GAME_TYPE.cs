namespace Scamper.Game.Bridge;

/// <summary>The kinds of runs that the screens can start.</summary>
public enum GAME_TYPE { WorldCup, EndLess }
