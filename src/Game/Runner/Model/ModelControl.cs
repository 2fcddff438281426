namespace Scamper.Game.Runner;

/// <summary>Plays a character's clips in a run. One-shot clips keep the run loop out until they have ended.</summary>
[Order(FrameOrder.Clips)]
public sealed partial class ModelControl : Component
{
    /// <summary>The seconds of a short cross-fade.</summary>
    const float Blend = 0.08f;

    /// <summary>The instance created last, which is the runner's: his model is made after the chaser's.</summary>
    public static ModelControl? self;

    /// <summary>Divides the time for which a sidestep keeps the run clip out.</summary>
    public float aniSpeed = 1;

    /// <summary>Whether the run clip may play; false while another clip must play to its end.</summary>
    public bool canPlayRun = true;

    ClipPlayer ani = null!;
    // The action scheduled by After, and the seconds until it is due.
    Action<ModelControl>? next;
    float wait;

    // Whether a clip was started since the last sample.
    bool isFresh;

    // While he rides, the mount's gait wins over that of the ground, and the mount plays his clips with him.
    Gait groundGait = Gait.Land;
    Gait? mountGait;
    ClipPlayer? mountAni;

    /// <summary>The gait that his clips come from. Setting it changes that of the ground.</summary>
    internal Gait Gait
    {
        get => mountGait ?? groundGait;
        set => groundGait = value;
    }

    protected override void OnCreated()
    {
        self = this;
        ani = Owner.GetOrAdd<ClipPlayer>();
        // The shadow follows the model, which a clip may move away from the runner's position.
        if (Owner.GetAbove<ContactShadow>() is { } shadow) shadow.Of = Owner.GetBelow<ModelView>(inactiveToo: true)?.Part("Hips");
    }

    /// <summary>In a pause the clips hold their pose, and the scheduled action waits.</summary>
    protected override void OnUpdate()
    {
        ani.Enabled = !HeldInPause.IsHeld;
        if (!ani.Enabled || next is null || (wait -= Clock.Delta) > 1e-5f) return;
        var due = next;
        next = null;
        due(this);
    }

    /// <summary>Cancels the scheduled action, and lets the run clip play again.</summary>
    public void StopAllRoutines()
    {
        next = null;
        canPlayRun = true;
        isEndFling = false;
        isPlayHighJump = false;
    }

    /// <summary>Samples a clip that was started after this frame's animation update, so that its first pose shows at once.</summary>
    internal void ShowAtOnce()
    {
        if (isFresh) ani.Sample();
        isFresh = false;
    }

    void Play(string clip, float fade = 0)
    {
        isFresh |= !ani.IsPlaying(clip);
        ani.CrossFade(clip, fade);
        mountAni?.CrossFade(clip, fade);
    }

    void PlayFromStart(string clip, float fade = 0)
    {
        // A gait with one clip for everything goes on with it.
        if (clip == Gait.Run && ani.IsPlaying(clip)) return;
        ani[clip].Time = 0;
        mountAni?[clip].Time = 0;
        Play(clip, fade);
        isFresh = true;
    }

    /// <summary>Schedules one action; a later call replaces a waiting one.</summary>
    void After(float seconds, Action<ModelControl> then) => (wait, next) = (seconds, then);

    /// <summary>Shows a clip to its end, then lets the run go on.</summary>
    void PlayOut(string clip, float fade = 0)
    {
        PlayFromStart(clip, fade);
        canPlayRun = false;
        After(ani[clip].Length, static model => model.canPlayRun = true);
    }
}
