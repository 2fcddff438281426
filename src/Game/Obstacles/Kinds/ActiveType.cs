namespace Scamper.Game.Obstacles;

/// <summary>What sets a moving obstacle off: the runner's distance, a volume that he enters, or a moment of its clip that is to meet him.</summary>
public enum ActiveType { 距离激活, 触发器激活, 关键帧激活 }
