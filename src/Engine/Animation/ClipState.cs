namespace Scamper.Engine;

/// <summary>The playback state of one clip in one player. It can be changed whether the clip plays or not. A missing clip has length 0 and never
/// plays.</summary>
public sealed class ClipState
{
    /// <summary>Keeps rounding from adding a frame to the length of the clip.</summary>
    const double Margin = 1e-5;

    readonly SceneObject top;
    double time;
    Clip? clip;
    Joint[]? joints;

    /// <summary>A part that the clip moves, and the pose out of which a cross-fade leads it.</summary>
    struct Joint
    {
        public ClipTrack Track;
        public SceneObject Part;
        public Vector3 Rest;
        public Pose Before;
    }

    internal ClipState(SceneObject top, string name, Clip? clip)
    {
        this.top = top;
        Name = name;
        this.clip = clip;
    }

    public string Name { get; }

    /// <summary>Seconds into the clip. That of a looping clip grows past its length.</summary>
    public float Time
    {
        get => (float)time;
        set => time = value;
    }

    /// <summary>1 as a rule; 0 holds the pose, and the clip counts as playing.</summary>
    public float Speed { get; set; } = 1;

    public WrapMode Wrap { get; set; }

    public float Length => clip?.Length ?? 0;

    /// <summary>The time in clip lengths.</summary>
    public float NormalisedTime
    {
        get => Length > 0 ? Time / Length : 0;
        set => Time = value * Length;
    }

    internal bool Exists => clip is not null;

    internal bool AtEnd => Mode is WrapMode.Default or WrapMode.Once && Speed != 0 && (Speed > 0 ? time >= Length - Margin : time <= Margin);

    WrapMode Mode => Wrap == WrapMode.Default ? clip!.Wrap : Wrap;

    internal void Advance(float seconds) => time += (double)seconds * Speed;

    internal void Use(Clip? found)
    {
        clip = found;
        joints = null;
    }

    /// <summary>Puts all parts where the clip has them now, or on the way there from where the fade found them.</summary>
    internal void Sample(float fade)
    {
        joints ??= FindJoints();
        var share = Share();
        foreach (ref var joint in joints.AsSpan())
        {
            if (!joint.Part.Alive()) continue;
            var pose = joint.Track.At(share, joint.Rest, Pose.Of(joint.Part));
            (fade < 1 ? Pose.Lerp(joint.Before, pose, fade) : pose).ApplyTo(joint.Part);
        }
    }

    /// <summary>Remembers the present pose as the one that a fade begins with.</summary>
    internal void KeepPose()
    {
        joints ??= FindJoints();
        foreach (ref var joint in joints.AsSpan()) joint.Before = Pose.Of(joint.Part);
    }

    /// <summary>Calls the events from one time up to, not including, another; every pass of a loop brings them again.</summary>
    internal void CallEvents(float from, float to)
    {
        if (clip!.Events.Count == 0) return;
        var repeats = Length > 0 && Mode is WrapMode.Loop or WrapMode.PingPong;
        var pass = repeats ? (int)MathF.Floor(from / Length) : 0;
        do
        {
            var isWayBack = Mode == WrapMode.PingPong && pass % 2 != 0;
            foreach (var call in clip.Events)
            {
                var due = pass * Length + (isWayBack ? Length - call.Time : call.Time);
                if (due >= from && due < to) top.Send(call.Operation);
            }
        } while (repeats && ++pass * Length < to);
    }

    float Share()
    {
        if (Length <= 0) return 0;
        var share = Time / Length;
        return Mode switch
        {
            WrapMode.Loop => share - MathF.Floor(share),
            WrapMode.PingPong => 1 - MathF.Abs(1 - (share - 2 * MathF.Floor(share / 2))),
            _ => Math.Clamp(share, 0, 1),
        };
    }

    Joint[] FindJoints()
    {
        var found = new List<Joint>();
        foreach (var track in clip!.Tracks)
            if (FindPart(top, track.Part) is { } part)
                found.Add(new() { Track = track, Part = part, Rest = part.Parent?.GetAbove<ModelView>()?.Model?.FindPart(track.Part)?.Position ?? track.Rest });
        return [.. found];
    }

    /// <summary>Skips subtrees that have a clip player of their own.</summary>
    static SceneObject? FindPart(SceneObject above, string name)
    {
        foreach (var child in above.Children)
        {
            if (child.Name == name) return child;
            if (child.Get<ClipPlayer>() is null && FindPart(child, name) is { } found) return found;
        }
        return null;
    }
}
