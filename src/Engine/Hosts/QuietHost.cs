namespace Scamper.Engine;

/// <summary>Runs a game without a window, as fast as the machine can.</summary>
public sealed class QuietHost
{
    public const float FrameTime = 1 / 60f;

    public QuietHost(GameSetup setup) => setup.Begin();

    public void Step(int frames = 1, float seconds = FrameTime)
    {
        for (var i = 0; i < frames; i++) Frame.Step(seconds);
    }

    /// <summary>Steps through some seconds of the game.</summary>
    public void Run(float seconds, float frameTime = FrameTime) => Step((int)MathF.Round(seconds / frameTime), frameTime);
}
