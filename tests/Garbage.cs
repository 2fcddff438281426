namespace Scamper.Tests;

/// <summary>Memory that is left to clean up, which would stop a running game for a moment.</summary>
static class Garbage
{
    /// <summary>Fails unless something that happens again and again comes to leave none. As long as .NET still improves the code
    /// it has just loaded, for seconds on a busy machine, that leaves a little itself.</summary>
    public static void Ends(Action round)
    {
        var left = 0L;
        Assert.True(SpinWait.SpinUntil(() => (left = After(round)) == 0, TestGame.LongestWait), $"{left} bytes are left each time");
    }

    static long After(Action round)
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        round();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
