namespace Scamper.Game.Spawning;

/// <summary>The kind of a pooled power-up: start flight, magnet or shield.</summary>
public enum TypeProp { 开局冲刺, 吸铁石, 护盾 }
