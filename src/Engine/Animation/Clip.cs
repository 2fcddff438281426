namespace Scamper.Engine;

/// <summary>An animation clip: tracks for named parts. Any object that has parts of these names can play it.</summary>
public sealed class Clip(string name, float length, WrapMode wrap = WrapMode.Default)
{
    public string Name { get; } = name;

    /// <summary>In seconds, at speed 1.</summary>
    public float Length { get; } = length;

    public WrapMode Wrap { get; } = wrap;

    internal List<ClipTrack> Tracks { get; } = [];

    /// <summary>In the order of their times.</summary>
    internal List<ClipEvent> Events { get; } = [];
}

/// <summary>Calls an operation by name on the object that plays the clip.</summary>
internal readonly record struct ClipEvent(float Time, string Operation);

/// <summary>The keys of one part. Each channel has one key, or several spread evenly over the clip; a channel without keys is left alone.</summary>
internal sealed class ClipTrack(string part)
{
    public string Part { get; } = part;

    /// <summary>Measured from where the part rests, so that models of other sizes can play the clip too.</summary>
    public Vector3[] Moves { get; init; } = [];

    public Quaternion[] Turns { get; init; } = [];
    public Vector3[] Scales { get; init; } = [];

    /// <summary>Where the part rests in the model that the clip was made for.</summary>
    public Vector3 Rest { get; init; }

    /// <summary>The pose at some share, 0 to 1, of the clip; what the clip leaves alone is taken from <paramref name="now"/>.</summary>
    internal Pose At(float share, Vector3 rest, in Pose now) => new(
        Moves.Length == 0 ? now.Position : rest + Between(Moves, share, Maths.Lerp),
        Turns.Length == 0 ? now.Rotation : Between(Turns, share, Maths.Lerp),
        Scales.Length == 0 ? now.Scale : Between(Scales, share, Maths.Lerp));

    static T Between<T>(T[] values, float share, Func<T, T, float, T> blend)
    {
        if (values.Length == 1) return values[0];
        var place = share * (values.Length - 1);
        var index = Math.Min((int)place, values.Length - 2);
        return blend(values[index], values[index + 1], place - index);
    }
}
