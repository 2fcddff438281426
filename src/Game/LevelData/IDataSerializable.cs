namespace Scamper.Game.LevelData;

/// <summary>A record of the level data. Its public fields are stored, in their order and under their names, and their initial values stand for what a file
/// leaves out: both are part of the format. Anything that is not stored is a property.</summary>
public interface IDataSerializable;
