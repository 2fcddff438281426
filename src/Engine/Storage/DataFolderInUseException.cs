namespace Scamper.Engine;

/// <summary>Another process plays with the same data folder. Its message names the folder; what the player reads is up to the game.</summary>
public sealed class DataFolderInUseException(IOException cause)
    : IOException($"Another game has locked {Folders.Data}", cause);
