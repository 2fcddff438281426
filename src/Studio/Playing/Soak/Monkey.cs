namespace Scamper.Studio.Playing;

/// <summary>Random input, repeatable by its seed: taps on what is visible, swipes, keys, Escape and the loss of the focus.</summary>
public sealed class Monkey
{
    const int RememberedActions = 12;

    /// <summary>The frames that can pass between two actions. 0 is among them, since some faults need two actions in one frame.</summary>
    static readonly int[] Pauses = [0, 0, 1, 2, 5, 10, 15, 20, 30, 45];

    static readonly Key[] Keys =
        [Key.Left, Key.Right, Key.Left, Key.Right, Key.Up, Key.Down, Key.Up, Key.Down, Key.Space, Key.Enter, Key.Enter, Key.P, Key.Escape];
    static readonly Vector2[] Swipes = [new(-200, 0), new(200, 0), new(0, 200), new(0, -200)];

    readonly HeadlessHost host;
    readonly Random random;
    readonly float frameTime;
    readonly Queue<string> actions = [];

    Monkey(HeadlessHost host, int seed)
    {
        (this.host, random) = (host, new(seed));
        frameTime = seed % 4 == 3 ? 1 / 15f : HeadlessHost.FrameTime;
    }

    /// <summary>Plays a case for some seconds of real time in the game.</summary>
    /// <returns>The first failure with the last actions before it, or null.</returns>
    public static string? Run(MonkeyCase row, int seed, float seconds)
    {
        using var sandbox = new Sandbox();
        var host = sandbox.Start(row.Setup, seed);
        row.WayIn(host);
        var (monkey, watchdog, end) = (new Monkey(host, seed), new Watchdog(seconds), Clock.Real + seconds);
        while (Clock.Real < end && Application.ExitCode is null)
        {
            monkey.Act();
            row.Steer(host);
            if ((sandbox.Errors.FirstOrDefault() ?? watchdog.Check() ?? row.MustHold()) is { } fault)
                return $"{row.Name}, seed {seed}, after {Clock.Real:F1} s: {fault}\n  {string.Join("\n  ", monkey.actions)}";
        }
        return null;
    }

    void Act()
    {
        var action = random.Next(100) switch
        {
            < 35 => TapSomething(),
            < 40 => Tap(Anywhere(), "the screen"),
            < 52 => Swipe(),
            < 99 => PressKey(),
            _ => LoseFocus(),
        };
        actions.Enqueue($"{Clock.Real:F2} s: {action}");
        if (actions.Count > RememberedActions) actions.Dequeue();
        host.Step(Any(Pauses), frameTime);
    }

    string TapSomething()
    {
        if (Touchable.AllReachable() is not { Count: > 0 } reachable) return PressKey();
        var target = Any(reachable).Owner;
        return Tap(Canvas.PointerOn(target), target.ToString());
    }

    /// <summary>The release takes effect in the next frame, together with whatever he does next without a pause.</summary>
    string Tap(Vector2 position, string what)
    {
        host.Press(position);
        host.Step(random.Next(8) == 0 ? 40 : 1, frameTime);
        host.Release(position);
        return $"tap {what} at {position:F0}";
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

    string LoseFocus()
    {
        host.HasFocus = false;
        host.Step(Any(Pauses), frameTime);
        host.HasFocus = true;
        return "lose the focus";
    }

    Vector2 Anywhere() => Canvas.ScreenSize * new Vector2(random.NextSingle(), random.NextSingle());

    T Any<T>(IReadOnlyList<T> choices) => choices[random.Next(choices.Count)];
}
