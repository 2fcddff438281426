namespace Scamper.Engine;

/// <summary>An animation of one property. It runs on game time, from the frame after its start, also while its
/// target is switched off, and ends quietly when the target is destroyed. <see cref="Tweens"/> starts the usual ones.</summary>
public sealed class Tween
{
    static readonly List<Tween> All = [];

    readonly Living target;
    readonly string property;
    readonly Action<float> apply;
    readonly Action? begin;
    Action? done;
    Ease ease = Engine.Ease.OutQuad;
    float delay, waited;
    double time;
    int loops = 1, direction = 1, startedIn;
    bool thereAndBack, realTime, begun, overtaken, listed;

    /// <param name="property">The name of the animated property. Only the newest tween of a property on a target changes it; older ones just run out.</param>
    /// <param name="begin">Called when the delay is over, before the first change.</param>
    /// <param name="apply">Makes the change; takes how far it is, as a rule from 0 to 1.</param>
    internal Tween(Living target, string property, float duration, Action? begin, Action<float> apply)
    {
        this.target = target;
        this.property = property;
        this.begin = begin;
        this.apply = apply;
        Duration = duration;
        Play();
    }

    /// <summary>Seconds of one loop.</summary>
    public float Duration { get; private set; }

    /// <summary>Whether the tween is running, or waits for its delay.</summary>
    public bool Playing { get; private set; }

    public Tween Ease(Ease kind)
    {
        ease = kind;
        return this;
    }

    public Tween Delay(float seconds)
    {
        delay = seconds;
        return this;
    }

    /// <summary>Repeats the tween, for ever with -1. With thereAndBack every second loop runs backwards.</summary>
    public Tween Loop(int times, bool thereAndBack = false)
    {
        (loops, this.thereAndBack) = (times, thereAndBack);
        return this;
    }

    /// <summary>Called each time it has reached its end.</summary>
    public Tween Then(Action action)
    {
        done += action;
        return this;
    }

    /// <summary>Makes the tween ignore the time scale.</summary>
    public Tween InRealTime(bool on = true)
    {
        realTime = on;
        return this;
    }

    /// <summary>Goes on towards the end.</summary>
    public void Play() => Go(1);

    /// <summary>Goes back to the start, from wherever it is.</summary>
    public void PlayBackwards() => Go(-1);

    public void Pause() => Playing = false;

    /// <summary>Puts everything where it began, and waits there.</summary>
    public void Rewind()
    {
        Playing = false;
        time = 0;
        waited = 0;
        if (!begun || !target.Alive()) return;
        TakeOver();
        Apply();
    }

    /// <summary>Runs once more from the start, its delay included.</summary>
    public void Restart()
    {
        Rewind();
        Play();
    }

    /// <summary>Runs once more, with the place where everything is now as its start.</summary>
    public void RestartFromHere() => Renew(Duration).Play();

    /// <summary>Resets the tween to its state before its first run.</summary>
    internal Tween Renew(float duration)
    {
        Duration = duration;
        time = 0;
        waited = 0;
        begun = false;
        return this;
    }

    double Total => loops < 0 ? double.PositiveInfinity : (double)Duration * loops;

    void Go(int direction)
    {
        this.direction = direction;
        if (Playing) return;
        if (begun) TakeOver();
        Playing = true;
        startedIn = Clock.Frame;
        if (listed) return;
        listed = true;
        All.Add(this);
    }

    void Step()
    {
        if (!target.Alive())
        {
            Playing = false;
            return;
        }
        var seconds = realTime ? Clock.RealDelta : Clock.Delta;
        if (direction > 0 && waited < delay)
        {
            waited += seconds;
            if (waited < delay) return;
            seconds = waited - delay;
        }
        Begin();
        time = Math.Clamp(time + seconds * direction, 0, Total);
        // A margin keeps rounding from adding a frame.
        var ends = direction > 0 ? time >= Total - 1e-5 : time <= 1e-5;
        if (ends)
        {
            time = direction > 0 ? Total : 0;
            Playing = false;
        }
        Apply();
        if (ends && direction > 0) done?.Invoke();
    }

    void Begin()
    {
        if (begun) return;
        begun = true;
        TakeOver();
        begin?.Invoke();
    }

    /// <summary>Makes this the one tween that changes its property.</summary>
    void TakeOver()
    {
        overtaken = false;
        foreach (var other in All)
            if (other != this && other.target == target && other.property == property && other.begun) other.overtaken = true;
    }

    void Apply()
    {
        if (!overtaken) apply(ease.At(Share()));
    }

    /// <summary>How much of the current loop's time has passed.</summary>
    float Share()
    {
        var turns = Duration > 0 ? time / Duration : loops;
        var loop = Math.Floor(turns);
        if (loops > 0 && loop >= loops) loop = loops - 1;
        var share = (float)(turns - loop);
        return thereAndBack && loop % 2 == 1 ? 1 - share : share;
    }

    internal static void RunAll()
    {
        // Tweens that start during this loop are appended, and are first advanced in the next frame.
        var count = All.Count;
        for (var i = 0; i < count; i++)
        {
            var tween = All[i];
            if (!tween.Playing || tween.startedIn == Clock.Frame) continue;
            try
            {
                tween.Step();
            }
            catch (Exception failure)
            {
                tween.Playing = false;
                EngineLog.Failure(tween.target, failure);
            }
        }
        foreach (var tween in All) tween.listed = tween.Playing;
        All.RemoveAll(static tween => !tween.listed);
    }

    /// <summary>Ends all tweens of a target where they are.</summary>
    internal static void EndAll(Living target)
    {
        foreach (var tween in All)
            if (tween.target == target) tween.Playing = false;
    }

    [GameStart]
    internal static void Clear() => All.Clear();
}
