namespace Scamper.Engine;

/// <summary>What makes a scene object do something. Override the callbacks that are needed; the others cost nothing.
/// Public fields, and properties marked with <see cref="AuthoredAttribute"/>, are what templates set and copies take over.</summary>
public abstract class Component : Living
{
    static int created;

    internal readonly int Serial = Interlocked.Increment(ref created);
    internal readonly CallbackTable Callbacks;

    /// <summary>The phases of the frame in whose call lists the component stands.</summary>
    internal Callbacks Listed;

    /// <summary>Kept by <see cref="ActiveList{T}"/>.</summary>
    internal int PlaceInList;

    internal bool HasRoutines, HasCalls;
    bool enabled = true, ending, wasCreated;

    protected Component() => Callbacks = CallbackTable.Of(GetType());

    /// <summary>The scene object that carries this component.</summary>
    public SceneObject Owner { get; private set; } = null!;

    /// <summary>The component's own switch. It works only while this is set and its object is active in the tree.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            Refresh();
        }
    }

    /// <summary>Whether the component works now: the enabled callback has run and the disabled one has not.</summary>
    public bool Running { get; private set; }

    internal bool HasStarted { get; private set; }

    /// <summary>Once, when the object is first active, even if the component itself is not enabled.</summary>
    protected internal virtual void OnCreated() { }

    protected internal virtual void OnEnabled() { }

    /// <summary>Once, before the component's first step or update.</summary>
    protected internal virtual void OnStarted() { }

    /// <summary>Every <see cref="Clock.FixedStep"/> seconds of game time.</summary>
    protected internal virtual void OnFixedStep() { }

    protected internal virtual void OnUpdate() { }

    /// <summary>After all updates, timed routines and clips of the frame.</summary>
    protected internal virtual void OnLateUpdate() { }

    /// <summary>Another collider has entered a trigger on this object, or a collider on this object has entered another trigger.
    /// Told once, until the two have parted.</summary>
    protected internal virtual void OnEntered(Collider other) { }

    /// <summary>The <see cref="CharacterController"/> or <see cref="ThrownBody"/> on this object touches something solid. A controller
    /// tells of each collider once a move, inside the call.</summary>
    protected internal virtual void OnTouched(SolidTouch touch) { }

    protected internal virtual void OnDisabled() { }

    protected internal virtual void OnDestroyed() { }

    /// <summary>The window was minimised or lost its focus (true), or came back (false).</summary>
    protected internal virtual void OnBackground(bool away) { }

    /// <summary>What this object shows has come into view of a camera. Reaches disabled components too, so that they can switch themselves on.</summary>
    protected internal virtual void OnSeen() { }

    /// <summary>What this object shows is out of view of every camera, or no longer shown.</summary>
    protected internal virtual void OnUnseen() { }

    public override void DestroyNow()
    {
        if (Gone) return;
        Leave();
        Owner.Parts.Remove(this);
    }

    public override string ToString() => $"{Owner}:{GetType().Name}";

    internal void Join(SceneObject owner)
    {
        Owner = owner;
        owner.Parts.Add(this);
        owner.WatchesVisibility |= Callbacks.PerFrame.HasFlag(Engine.Callbacks.Visibility);
    }

    /// <summary>Runs the callbacks that the component's switches call for. Changes made by a callback are settled by nested calls.</summary>
    internal void Refresh()
    {
        if (Gone || Owner is null) return;
        if (Owner.ActiveInTree && !wasCreated && !ending)
        {
            wasCreated = true;
            Call(static component => component.OnCreated());
        }
        var run = enabled && !ending && Owner.ActiveInTree;
        if (run == Running) return;
        Running = run;
        if (run)
        {
            Frame.Join(this);
            Call(static component => component.OnEnabled());
        }
        else Call(static component => component.OnDisabled());
    }

    internal void Start()
    {
        if (HasStarted || !Running) return;
        HasStarted = true;
        Call(static component => component.OnStarted());
    }

    /// <summary>Ends the component for good; its object still has to drop it.</summary>
    internal void Leave()
    {
        if (ending) return;
        ending = true;
        Refresh();
        if (wasCreated) Call(static component => component.OnDestroyed());
        Gone = true;
        // Routines end last, since the final callbacks may have started some.
        if (HasRoutines) Routine.EndAll(this);
        if (HasCalls) DelayedCall.EndAll(this);
        StaticInstances.Forget(this);
    }

    /// <summary>One failing callback is logged with its object; everything else goes on.</summary>
    internal void Call(Action<Component> callback)
    {
        try
        {
            callback(this);
        }
        catch (Exception failure)
        {
            EngineLog.Failure(this, failure);
        }
    }
}
