namespace Scamper.Game.Core;

/// <summary>What killed the runner; it chooses how he falls and how that sounds.</summary>
public enum DeadMode { Hithead, Falloff, Jiazi, Dishu, River, Mud, WorldCup }
