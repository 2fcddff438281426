namespace Scamper.Engine;

/// <summary>Work on files, done in order by other threads: even a small write can wait long for a slow disk, and no frame must.</summary>
public static class DiskQueue
{
    static Task writing = Task.CompletedTask, flushing = Task.CompletedTask;

    /// <summary>Whether work is done at once, as a host without a window wants it: there no player sees a frame wait.</summary>
    internal static bool IsImmediate { get; set; }

    public static void Add(Action work) => writing = After(writing, work);

    /// <summary>Adds work that flushes a file. It has an order of its own, since a kill during a long flush would cost the saves behind it.</summary>
    public static void AddFlush(Action work) => flushing = After(flushing, work);

    /// <summary>Waits until all is done.</summary>
    public static void Finish() => Task.WaitAll(writing, flushing);

    static Task After(Task last, Action work)
    {
        if (!IsImmediate) return last.ContinueWith(_ => Do(work), TaskScheduler.Default);
        Do(work);
        return last;
    }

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
