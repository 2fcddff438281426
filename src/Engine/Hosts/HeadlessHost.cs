namespace Scamper.Engine;

/// <summary>Runs a game without a window, as fast as the machine can, and plays it. Positions are in canvas units from the
/// lower left corner, as <see cref="Pointer"/> has them; what is pressed takes effect in the next step.</summary>
public sealed class HeadlessHost
{
    public const float FrameTime = 1 / 60f;

    /// <summary>The calendar of every game without a window begins here, on an ordinary Wednesday.</summary>
    public static readonly DateTime FirstDay = new(2026, 6, 10, 12, 0, 0);

    double elapsed;

    /// <summary>Real time and the calendar follow the steps, and chance a seed, so that each game can be repeated on any machine.</summary>
    public HeadlessHost(GameSetup setup) => (setup with
    {
        Seed = setup.Seed ?? 1,
        PrepareDevice = () =>
        {
            Clock.Follow(() => elapsed);
            Clock.Calendar = () => FirstDay.AddSeconds(elapsed);
            DiskQueue.IsImmediate = true;
            setup.PrepareDevice?.Invoke();
        },
    }).Begin();

    /// <summary>Raised after every frame.</summary>
    public event Action? Stepped;

    /// <summary>False while the player has turned to another program.</summary>
    public bool HasFocus
    {
        get => !AppFocus.Away;
        set => AppFocus.Set(!value);
    }

    public void Step(int frames = 1, float seconds = FrameTime)
    {
        for (var i = 0; i < frames; i++)
        {
            elapsed += seconds;
            Scenes.FinishReading();
            Frame.Step(seconds);
            Stepped?.Invoke();
        }
    }

    /// <summary>Steps through some seconds of the game.</summary>
    public void Run(float seconds, float frameTime = FrameTime) => Step((int)MathF.Round(seconds / frameTime), frameTime);

    public void Press(Vector2 position, int finger = 0) => InputQueue.Report(InputReport.Kind.Press, finger, position);

    public void Move(Vector2 position, int finger = 0) => InputQueue.Report(InputReport.Kind.Move, finger, position);

    public void Release(Vector2 position, int finger = 0) => InputQueue.Report(InputReport.Kind.Release, finger, position);

    /// <summary>Touches down and lets go, in two steps.</summary>
    public void Tap(Vector2 position)
    {
        Press(position);
        Step();
        Release(position);
        Step();
    }

    /// <summary>Taps the middle of something that stands on a canvas.</summary>
    public void Tap(SceneObject target) => Tap(Canvas.PointerOn(target));

    /// <summary>Draws a finger over the screen, one step for each part of the way.</summary>
    public void Swipe(Vector2 from, Vector2 to, int steps = 4)
    {
        Press(from);
        Step();
        for (var i = 1; i <= steps; i++)
        {
            Move(from + (to - from) * i / steps);
            Step();
        }
        Release(to);
        Step();
    }

    public void KeyDown(Key key) => InputQueue.Report(InputReport.Kind.KeyDown, (int)key);

    public void KeyUp(Key key) => InputQueue.Report(InputReport.Kind.KeyUp, (int)key);

    /// <summary>Presses a key and lets it go, in two steps.</summary>
    public void Key(Key key)
    {
        KeyDown(key);
        Step();
        KeyUp(key);
        Step();
    }

    public void Type(string text)
    {
        foreach (var letter in text.EnumerateRunes()) InputQueue.Report(InputReport.Kind.Type, letter.Value);
    }
}
