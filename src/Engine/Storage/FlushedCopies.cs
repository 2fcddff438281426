namespace Scamper.Engine;

/// <summary>Copies of the settings that outlive a power cut. On some file systems a cut empties, or takes back, whatever was written in the last half
/// minute and not flushed.</summary>
internal sealed class FlushedCopies
{
    // The seconds from one copy to the next.
    const double Interval = 10;

    // They are written in turn and in place: one of them is always whole, and a flush does not secure a new name.
    readonly string[] files = [Settings.MainFile + ".copy-1", Settings.MainFile + ".copy-2"];

    int oldest;
    double due;
    byte[]? save;
    TaskCompletionSource? hastened;

    /// <summary>The copies that are whole.</summary>
    public IEnumerable<SavedSettings> Read()
    {
        var copies = Array.ConvertAll(files, SavedSettings.ReadSpare);
        oldest = copies[0]?.Number > (copies[1]?.Number ?? -1) ? 1 : 0;
        return copies.OfType<SavedSettings>();
    }

    /// <summary>Has a save copied as soon as the next copy is due.</summary>
    public void Offer(byte[] newest) => save = newest;

    /// <summary>Makes the next copy due at once.</summary>
    /// <returns>Done when it has been written, or has failed.</returns>
    public Task Hasten() => (hastened ??= new()).Task;

    /// <summary>Begins a copy that is due.</summary>
    public void Step()
    {
        if (hastened is not null || save is not null && Clock.Real >= due) Copy(save, hastened);
    }

    void Copy(byte[]? bytes, TaskCompletionSource? waiting)
    {
        DiskQueue.AddFlush(() =>
        {
            if (bytes is not null) Write(bytes);
            waiting?.SetResult();
        });
        due = Clock.Real + Interval;
        save = null;
        hastened = null;
    }

    void Write(byte[] bytes)
    {
        try
        {
            using (var file = File.Create(files[oldest], 1))
            {
                file.Write(bytes);
                file.Flush(flushToDisk: true);
            }
            oldest = 1 - oldest;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            EngineLog.ErrorOnce($"The settings could not be copied to the disk: {failure.Message}");
        }
    }
}
