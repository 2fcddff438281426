namespace Scamper.Game;

/// <summary>The kinds of runs that the screens can start.</summary>
public enum GAME_TYPE { WorldCup, EndLess }
