using Scamper.Phone;

namespace Scamper.Studio.Playing;

/// <summary>What came of a monkey's play.</summary>
/// <param name="Phone">The name of the phone that he played on, or "" without one.</param>
/// <param name="Seconds">Real time in the game, over all its starts.</param>
/// <param name="Fault">The first failure with the last actions before it, or null.</param>
public sealed record MonkeyReport(string Phone, double Seconds, string? Fault);

/// <summary>Random input, repeatable by its seed: taps on what is visible, swipes and keys. Meanwhile the phone changes the manner in which it
/// answers, and the window loses the focus in any frame.</summary>
public sealed class Monkey
{
    const int RememberedActions = 12;

    /// <summary>The average number of frames between two losses of the focus, and of those that one lasts.</summary>
    const int FramesInFocus = 1200, FramesAway = 30;

    /// <summary>The frames of a long press.</summary>
    const int LongPress = 40;

    /// <summary>The frames that can pass between two actions. 0 is among them, since some faults need two actions in one frame.</summary>
    static readonly int[] Pauses = [0, 0, 1, 2, 5, 10, 15, 20, 30, 45];

    static readonly Key[] Keys =
        [Key.Left, Key.Right, Key.Left, Key.Right, Key.Up, Key.Down, Key.Up, Key.Down, Key.Space, Key.Enter, Key.Enter, Key.P, Key.Escape];
    static readonly Vector2[] Swipes = [new(-200, 0), new(200, 0), new(0, 200), new(0, -200)];

    /// <summary>A seed decides how fast the machine seems to be.</summary>
    static readonly float[] FrameTimes = [HeadlessHost.FrameTime, HeadlessHost.FrameTime, 1 / 30f, 1 / 15f];

    static readonly float[] Delays = [0, 0.1f, 1, 6];

    /// <summary>Paid at once, failed, or decided by the player.</summary>
    static readonly string?[] PaymentResults = ["1", "2", null, null];

    readonly HeadlessHost host;
    readonly Random random;
    readonly float frameTime;
    readonly Queue<string> actions;

    Monkey(HeadlessHost host, Random random, float frameTime, Queue<string> actions)
    {
        this.host = host;
        this.random = random;
        this.frameTime = frameTime;
        this.actions = actions;
        host.Stepped += TurnAwayOrBack;
    }

    /// <summary>Plays a case for some seconds of real time in the game. After an exit the game starts again with what it has saved.</summary>
    public static MonkeyReport Run(MonkeyCase row, int seed, float seconds)
    {
        using var sandbox = new Sandbox();
        var random = new Random(seed);
        var frameTime = FrameTimes[seed % FrameTimes.Length];
        var actions = new Queue<string>();
        var played = 0.0;
        string? fault = null;
        for (var start = 0; played < seconds && fault is null; start++)
        {
            var host = sandbox.Start(row.Setup, seed + start, TimeSpan.FromSeconds(played));
            fault = new Monkey(host, random, frameTime, actions).Play(row, sandbox.Errors, seconds, seconds - played);
            if (fault is not null) fault = $"{row.Name}, seed {seed}, after {Clock.Real:F1} s of start {start + 1}: {fault}\n  {string.Join("\n  ", actions)}";
            played += Clock.Real;
        }
        return new(VirtualPhone.Current?.Profile.Name ?? "", played, fault);
    }

    /// <summary>Plays until the time is up or the game has quit.</summary>
    /// <returns>What went wrong, or null.</returns>
    string? Play(MonkeyCase row, List<string> errors, float allSeconds, double secondsLeft)
    {
        var watchdog = new Watchdog(allSeconds);
        try
        {
            row.WayIn(host);
            while (Clock.Real < secondsLeft && Application.ExitCode is null)
            {
                Act();
                row.Steer(host);
                if ((errors.FirstOrDefault() ?? watchdog.Check() ?? row.MustHold()) is { } fault) return fault;
            }
            return null;
        }
        catch (InvalidOperationException stuck)
        {
            return errors.FirstOrDefault() ?? stuck.Message;
        }
    }

    void Act()
    {
        // A window without the focus hears nothing.
        if (host.HasFocus)
            Note(random.Next(100) switch
            {
                < 35 => TapSomething(),
                < 38 => Tap(Anywhere(), "the screen"),
                // A runner who was revived at a rope waits for this.
                < 42 => Press(Anywhere(), LongPress, "hold the screen"),
                < 52 => Swipe(),
                < 99 => PressKey(),
                _ => ChangeAnswers(),
            });
        host.Step(Any(Pauses), frameTime);
    }

    void Note(string action)
    {
        actions.Enqueue($"{Clock.Real:F2} s: {action}");
        if (actions.Count > RememberedActions) actions.Dequeue();
    }

    string TapSomething()
    {
        if (Touchable.AllReachable() is not { Count: > 0 } reachable) return PressKey();
        var target = Any(reachable).Owner;
        return Tap(Canvas.PointerOn(target), target.ToString());
    }

    string Tap(Vector2 position, string what) => Press(position, random.Next(8) == 0 ? LongPress : 1, $"tap {what}");

    /// <summary>The release takes effect in the next frame, together with whatever he does next without a pause.</summary>
    string Press(Vector2 position, int frames, string what)
    {
        host.Press(position);
        host.Step(frames, frameTime);
        host.Release(position);
        return $"{what} at {position:F0}";
    }

    string Swipe()
    {
        var (from, way) = (Anywhere(), Any(Swipes));
        host.Swipe(from, from + way);
        return $"swipe {way} from {from:F0}";
    }

    string PressKey()
    {
        var key = Any(Keys);
        host.KeyDown(key);
        host.KeyUp(key);
        return $"key {key}";
    }

    /// <summary>From now on the phone answers requests, and above all payments, at once, late, twice or never.</summary>
    string ChangeAnswers()
    {
        if (VirtualPhone.Current is not { } phone) return PressKey();
        var answers = phone.Profile.Answers with
        {
            Delay = Any(Delays), Twice = random.Next(3) == 0, Never = random.Next(3) == 0, ResultCode = Any(PaymentResults),
        };
        phone.Profile = phone.Profile with { Answers = answers };
        return $"answers from now on: {answers}";
    }

    void TurnAwayOrBack()
    {
        if (random.Next(host.HasFocus ? FramesInFocus : FramesAway) > 0) return;
        host.HasFocus = !host.HasFocus;
        Note(host.HasFocus ? "the focus comes back" : "the focus is lost");
    }

    Vector2 Anywhere() => Canvas.ScreenSize * new Vector2(random.NextSingle(), random.NextSingle());

    T Any<T>(IReadOnlyList<T> choices) => choices[random.Next(choices.Count)];
}
