namespace Scamper.Engine;

/// <summary>Work on files, done in order by another thread: even a small write can wait long for a slow disk, and no frame must.</summary>
public static class DiskQueue
{
    static Task last = Task.CompletedTask;

    /// <summary>Whether work is done at once, as a host without a window wants it: there no player sees a frame wait.</summary>
    internal static bool IsImmediate { get; set; }

    public static void Add(Action work)
    {
        if (IsImmediate) Do(work);
        else last = last.ContinueWith(_ => Do(work), TaskScheduler.Default);
    }

    /// <summary>Waits until all is done.</summary>
    public static void Finish() => last.Wait();

    static void Do(Action work)
    {
        try
        {
            work();
        }
        catch (Exception failure)
        {
            EngineLog.Failure(nameof(DiskQueue), failure);
        }
    }

    /// <summary>What the last game has left to write goes to its own folder.</summary>
    [GameStart]
    internal static void Reset()
    {
        Finish();
        IsImmediate = false;
    }
}
