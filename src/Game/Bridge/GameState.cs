namespace Scamper.Game.Bridge;

/// <summary>Where a run stands. <see cref="Resume"/> lasts from a revive until the screens have closed.</summary>
public enum GameState { Start, Pause, Running, Die, Resume }
