namespace Scamper.Game.Activities;

/// <summary>Plays clips, one at a time, on the cut-out parts of a panel. A part that only some clips show has the scale 0 in its template.</summary>
public sealed class CutoutPlayer : Component
{
    public List<CutoutClip> clips = [];

    /// <summary>The clip that plays once each time that the object is switched on.</summary>
    public string? Default;

    (SceneObject Part, Vector3 Position, Quaternion Rotation, Vector3 Scale)[]? restPoses;
    CutoutClip? clip;
    Action? ended;
    bool loops;
    float time;

    /// <summary>The name of the clip that plays, if any.</summary>
    public string? Current => clip?.name;

    public CutoutClip? Find(string name) => clips.Find(each => each.name == name);

    public void Loop(string name) => Start(name, true, null);

    /// <param name="done">Is not called if another clip starts or the object is switched off before the end.</param>
    public void PlayOnce(string name, Action? done = null) => Start(name, false, done);

    protected override void OnEnabled()
    {
        if (Default is not null) PlayOnce(Default);
    }

    protected override void OnDisabled()
    {
        clip = null;
        ended = null;
    }

    protected override void OnUpdate()
    {
        if (clip is null) return;
        time += Clock.Delta;
        if (loops) time %= clip.length;
        Sample(clip, Math.Min(1, time / clip.length));
        if (time < clip.length) return;
        var done = ended;
        clip = null;
        ended = null;
        done?.Invoke();
    }

    /// <summary>A missing clip is logged and ends at once, so that nothing waits for it for ever.</summary>
    void Start(string name, bool looping, Action? done)
    {
        clip = Find(name);
        loops = looping;
        ended = done;
        time = 0;
        if (clip is not null)
        {
            Sample(clip, 0);
            return;
        }
        EngineLog.Warning($"{Owner} has no clip \"{name}\"");
        done?.Invoke();
    }

    void Sample(CutoutClip playing, float share)
    {
        restPoses ??=
        [
            .. clips.SelectMany(each => each.tracks).Select(track => track.part).Distinct()
                .Select(part => (part, part.LocalPosition, part.LocalRotation, part.LocalScale)),
        ];
        foreach (var (part, position, rotation, scale) in restPoses) part.SetLocalPose(position, rotation, scale);
        foreach (var track in playing.tracks) track.Apply(share);
        foreach (var pose in restPoses) pose.Part.Active = pose.Part.LocalScale.X > 0;
    }
}
