namespace Scamper.Game.Runner;

/// <summary>What the chaser does after the runner: steps to the side, bumps against the edge of the road, jumps and slides.</summary>
public enum HunterMode { None, Left, Right, HitLeft, HitRight, Jump, Slide }
