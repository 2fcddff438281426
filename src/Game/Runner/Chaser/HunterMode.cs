namespace Scamper.Game.Runner;

/// <summary>The runner's moves that the chaser repeats: steps to the side, bumps against the edge of the road, jumps and slides.</summary>
public enum HunterMode { None, Left, Right, HitLeft, HitRight, Jump, Slide }
