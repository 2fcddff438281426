namespace Scamper.Game.Spawning;

/// <summary>What a reward is paid in: coins or score.</summary>
public enum GamePickUpType { 金币, 积分 }
