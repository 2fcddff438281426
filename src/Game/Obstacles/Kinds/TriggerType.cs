namespace Scamper.Game.Obstacles;

/// <summary>Which contacts with an obstacle count: all, those outside a jump, or those outside a slide.</summary>
public enum TriggerType { 普通, 上跳, 下滑 }
