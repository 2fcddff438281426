namespace Scamper.Engine;

/// <summary>Plays clips, one at a time, on the parts below its object. Clips come from the models below and from <see cref="Clips"/>.
/// <para>To play the clip that already plays goes on with it; to play another stops that one and empties the queue.</para></summary>
public sealed class ClipPlayer : Component
{
    public const float UsualFade = 0.3f;

    static readonly List<ClipPlayer> Busy = [];
    static readonly HashSet<string> KnownMissing = [];

    /// <summary>Files with further clips, as several models share them.</summary>
    public List<Model> Clips = [];

    /// <summary>The clip that plays by itself whenever the object is switched on and nothing else plays.</summary>
    public string? Default;

    /// <summary>Whether the clips ignore the time scale.</summary>
    public bool InRealTime;

    readonly Dictionary<string, ClipState> states = [];
    readonly List<(ClipState Clip, float Fade)> queue = [];
    ClipState? current;
    float fadeTime, fadeLength;
    int startedIn;
    bool isBusy;

    /// <summary>Raised with the name of each clip that has ended. The next queued clip has begun by then; a listener may play another.</summary>
    public event Action<string>? Ended;

    /// <summary>The state of a clip; also of a missing one, which has no length and never plays.</summary>
    public ClipState this[string name]
    {
        get
        {
            if (states.TryGetValue(name, out var state)) return state;
            var clip = Find(name);
            if (clip is null && KnownMissing.Add($"{Owner.Name}:{name}")) EngineLog.Warning($"{Owner} has no clip \"{name}\"");
            return states[name] = new(Owner, name, clip);
        }
    }

    /// <summary>The states of all clips.</summary>
    public IEnumerable<ClipState> States => Files().SelectMany(model => model.Clips).Select(clip => this[clip.Name]).Distinct();

    /// <summary>The clip that plays, if any.</summary>
    public string? Current => current?.Name;

    public bool IsAnyPlaying => current is not null;

    public bool IsPlaying(string name) => current?.Name == name;

    public bool Has(string name) => states.TryGetValue(name, out var state) ? state.Exists : Find(name) is not null;

    /// <summary>Plays the clip from its set time on, or goes on with it.</summary>
    public void Play(string name) => CrossFade(name, 0);

    /// <summary>Plays the clip, blending from the present pose over some seconds.</summary>
    public void CrossFade(string name, float fade = UsualFade)
    {
        var state = this[name];
        if (!state.Exists || state == current) return;
        queue.Clear();
        Start(state, fade);
    }

    /// <summary>Queues the clip behind the others; a looping or holding clip never ends. A clip is queued only once.</summary>
    public void PlayQueued(string name) => CrossFadeQueued(name, 0);

    /// <summary>Queues the clip, and blends into it from the last pose.</summary>
    public void CrossFadeQueued(string name, float fade = UsualFade)
    {
        var state = this[name];
        if (!state.Exists) return;
        if (current is null) Start(state, fade);
        else if (!queue.Exists(entry => entry.Clip == state)) queue.Add((state, fade));
    }

    /// <summary>Stops everything. The pose stays; the clip begins anew when it is played again.</summary>
    public void Stop()
    {
        queue.Clear();
        if (current is not null) current.Time = 0;
        current = null;
    }

    /// <summary>Stops one clip; the next queued one begins.</summary>
    public void Stop(string name)
    {
        queue.RemoveAll(entry => entry.Clip.Name == name);
        if (IsPlaying(name)) End();
    }

    /// <summary>Shows the present pose of the clip that plays now, without waiting for the frame's step of all clips.</summary>
    public void Sample() => current?.Sample(fadeTime < fadeLength ? fadeTime / fadeLength : 1);

    protected internal override void OnEnabled()
    {
        if (current is not null) Schedule();
        else if (Default is { Length: > 0 }) Play(Default);
    }

    /// <summary>Binds clips and parts again after a model below has changed. The playing clip goes on where it can.</summary>
    internal void Rebind()
    {
        foreach (var state in states.Values) state.Use(Find(state.Name));
        if (current is { Exists: false }) Stop();
        if (current is null && Running && Default is { Length: > 0 }) Play(Default);
    }

    /// <summary>Advances all clip players by one frame.</summary>
    internal static void StepAll()
    {
        // Players that start during this loop are appended, and are first advanced in the next frame.
        var count = Busy.Count;
        for (var i = 0; i < count; i++) Busy[i].Step();
        foreach (var player in Busy) player.isBusy = player.Running && player.current is not null;
        Busy.RemoveAll(static player => !player.isBusy);
    }

    void Step()
    {
        if (!Running || current is null) return;
        var playing = current;
        // The frame in which a clip starts shows its first pose, so that it ends together with a wait for its length.
        var step = startedIn == Clock.Frame ? 0 : InRealTime ? Clock.RealDelta : Clock.Delta;
        var from = playing.Time;
        playing.Advance(step);
        fadeTime += step;
        Sample();
        playing.CallEvents(from, playing.AtEnd ? float.PositiveInfinity : playing.Time);
        // An event's receiver may have rewound the clip or started another.
        if (current != playing || !playing.AtEnd) return;
        End();
        if (Ended is not null) TellOfEnd(playing.Name);
    }

    void TellOfEnd(string clip) => Call(_ => Ended!(clip));

    void Start(ClipState state, float fade)
    {
        if (current is not null) current.Time = 0;
        current = state;
        fadeTime = 0;
        fadeLength = fade;
        if (fade > 0) state.KeepPose();
        startedIn = Clock.Frame;
        Schedule();
    }

    void End()
    {
        current!.Time = 0;
        current = null;
        if (queue.Count == 0) return;
        var (next, fade) = queue[0];
        queue.RemoveAt(0);
        Start(next, fade);
    }

    void Schedule()
    {
        if (isBusy) return;
        isBusy = true;
        Busy.Add(this);
    }

    Clip? Find(string name) => Files().Select(model => model.FindClip(name)).FirstOrDefault(clip => clip is not null);

    /// <summary>A model's own clips go before shared ones.</summary>
    IEnumerable<Model> Files() => Owner.GetAllBelow<ModelView>(inactiveToo: true).Select(view => view.Model).OfType<Model>().Concat(Clips);

    [GameStart]
    internal static void Clear()
    {
        Busy.Clear();
        KnownMissing.Clear();
    }
}
