namespace Scamper.Game.Bridge;

/// <summary>What the player wants the runner to do: up jumps, down slides.</summary>
public enum Gesture { none, up, down, left, right, click, Helmet, Press }
