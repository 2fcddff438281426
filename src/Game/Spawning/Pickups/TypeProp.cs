namespace Scamper.Game.Spawning;

/// <summary>A flight at the start, a magnet, a shield.</summary>
public enum TypeProp { 开局冲刺, 吸铁石, 护盾 }
