namespace Scamper.Game.Obstacles;

/// <summary>Who touches an obstacle: everyone, whoever does not jump, or whoever does not slide.</summary>
public enum TriggerType { 普通, 上跳, 下滑 }
