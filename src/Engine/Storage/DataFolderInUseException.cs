namespace Scamper.Engine;

/// <summary>Another process plays with the same data folder. The message is meant for the player.</summary>
public sealed class DataFolderInUseException(IOException cause)
    : IOException($"The game is already running, with the saved game in {Folders.Data}", cause);
