namespace Scamper.Game.Core;

/// <summary>The cause of the runner's death. It selects the clip and the sound.</summary>
public enum DeadMode { Hithead, Falloff, Jiazi, Dishu, River, Mud, WorldCup }
