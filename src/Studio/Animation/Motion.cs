namespace Scamper.Studio;

/// <summary>A clip as it is described: poses at moments, and smooth ways between them.</summary>
/// <param name="Name">What the game plays it by.</param>
/// <param name="Seconds">Its length. The game waits for it, so it steers how long an action takes.</param>
public sealed record Motion(string Name, float Seconds, params (float At, Pose Pose)[] Keys)
{
    /// <summary>A loop flows from its last pose back into the first.</summary>
    public bool Loops { get; init; }

    /// <summary>Whether it stays in its last pose and counts as playing, so that it is not started again.</summary>
    public bool Holds { get; init; }

    /// <summary>Another motion that goes on below this one, as running does below a look back.</summary>
    public Motion? Over { get; init; }

    /// <summary>Whether the ground gives way, as water does.</summary>
    public bool Sinks { get; init; }

    /// <summary>How hard the air of running pushes loose parts back: 1 at full speed.</summary>
    public float Wind { get; init; }

    /// <summary>The same with a pose on top, as another character's way of holding himself.</summary>
    public Motion In(Pose manner) => this with { Keys = [.. Keys.Select(key => (key.At, key.Pose.With(manner)))] };

    public Bend At(string part, float time) => Over is null ? Own(part, time) : Own(part, time) + Over.At(part, time);

    /// <summary>The same with left and right exchanged.</summary>
    public Motion Mirrored(string name) => this with { Name = name, Keys = [.. Keys.Select(key => (key.At, key.Pose.Mirrored()))] };

    Bend Own(string part, float time)
    {
        if (Loops) time -= MathF.Floor(time / Seconds) * Seconds;
        var next = Array.FindIndex(Keys, key => key.At > time);
        if (next < 0) next = Keys.Length;
        var (a, b) = (Key(next - 1), Key(next));
        if (b.At <= a.At) return b.Pose[part];
        var t = Math.Clamp((time - a.At) / (b.At - a.At), 0, 1);
        var (before, after) = (Key(next - 2), Key(next + 1));
        var (p, q, r, s) = (before.Pose[part], a.Pose[part], b.Pose[part], after.Pose[part]);
        Span<float> times = [before.At, a.At, b.At, after.At];
        return new(
            Flow(times, t, p.Move, q.Move, r.Move, s.Move),
            Flow(times, t, p.Angles, q.Angles, r.Angles, s.Angles),
            Flow(times, t, p.Stretch, q.Stretch, r.Stretch, s.Stretch),
            Flow(times, t, p.Growth, q.Growth, r.Growth, s.Growth));
    }

    /// <summary>Keys before the first and after the last: the loop's own, or a pause.</summary>
    (float At, Pose Pose) Key(int index)
    {
        if (index >= 0 && index < Keys.Length) return Keys[index];
        if (!Loops) return index < 0 ? (Keys[0].At + index, Keys[0].Pose) : (Seconds + 1 + index - Keys.Length, Keys[^1].Pose);
        var (at, pose) = Keys[(index + Keys.Length) % Keys.Length];
        return (at + (index < 0 ? -Seconds : Seconds), pose);
    }

    static Vector3 Flow(ReadOnlySpan<float> times, float t, Vector3 p, Vector3 q, Vector3 r, Vector3 s) =>
        new(Flow(times, t, p.X, q.X, r.X, s.X), Flow(times, t, p.Y, q.Y, r.Y, s.Y), Flow(times, t, p.Z, q.Z, r.Z, s.Z));

    /// <summary>Monotone cubic interpolation from q to r: it eases where the motion reverses, and runs through where it goes on.</summary>
    static float Flow(ReadOnlySpan<float> times, float t, float p, float q, float r, float s)
    {
        var length = times[2] - times[1];
        var here = (r - q) / length;
        // Two keys at one time are a cut: the movement goes straight into it and out of it.
        var before = times[1] > times[0] ? (q - p) / (times[1] - times[0]) : here;
        var after = times[3] > times[2] ? (s - r) / (times[3] - times[2]) : here;
        float ease = t * t * (3 - 2 * t), rest = 1 - t;
        return q + (r - q) * ease + t * rest * length * (rest * Through(before, here) - t * Through(here, after));
    }

    static float Through(float before, float after) => before * after <= 0 ? 0 : 2 * before * after / (before + after);
}
