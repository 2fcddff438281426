namespace Scamper.Game.Bridge;

/// <summary>The state of a run. <see cref="Resume"/> lasts from a revive until the screens have closed.</summary>
public enum GameState { Start, Pause, Running, Die, Resume }
