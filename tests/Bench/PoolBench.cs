using Scamper.Studio.Playing;

namespace Scamper.Bench;

/// <summary>How many obstacles and decorations the first five minutes of a run have to copy.</summary>
static class PoolBench
{
    const float Seconds = 300;

    public static void Run()
    {
        var (with, without) = (new PoolTrial().Play(Seconds).Copies, new PoolTrial { HasLists = false }.Play(Seconds).Copies);
        Figure.Plain("copies in five minutes, without the pool's lists", without);
        Figure.AtMost("  with them", with, without / 4);
    }
}
