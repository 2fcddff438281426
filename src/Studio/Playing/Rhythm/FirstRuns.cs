using Scamper.Game;

namespace Scamper.Studio.Playing;

/// <summary>A beginner's first runs in the whole game, lessons included. He declines every revive.</summary>
public static class FirstRuns
{
    const float FrameTime = 1 / 30f;

    /// <summary>The seconds that each run lasts.</summary>
    public static List<double> Play(int seed, int runs)
    {
        using var sandbox = new Sandbox();
        var round = new Round(sandbox.Start(folder => Launch.Setup(folder), seed)).ToMenu(withLessons: true).ToHub();
        return [.. Enumerable.Range(0, runs).Select(_ =>
        {
            round.Start();
            var start = Clock.Real;
            round.Play(Skill.Beginner, frameTime: FrameTime);
            var seconds = Clock.Real - start;
            round.GiveUp().Again();
            return seconds;
        })];
    }
}
