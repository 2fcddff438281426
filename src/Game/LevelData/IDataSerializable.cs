namespace Scamper.Game.LevelData;

/// <summary>A record of the level data. Its public fields are what is stored, in their order and under their names, and the
/// values that its constructor gives them stand for what a file leaves out: both are part of the format. Whatever else a
/// record carries along is a property.</summary>
public interface IDataSerializable;
