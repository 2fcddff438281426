namespace Scamper.Engine;

/// <summary>A particle system of billboards: sparks, dust, splashes, stars. They fly out around the object's up axis and grow with its scale.</summary>
public sealed class Particles : Component
{
    internal static readonly ActiveList<Particles> All = new();

    /// <summary>Seconds of emission, from the end of <see cref="StartDelay"/>.</summary>
    public float Duration = 1;

    public float StartDelay;

    /// <summary>Begins again after each <see cref="Duration"/>, until it is stopped.</summary>
    public bool Looping;

    /// <summary>Plays whenever its object is switched on.</summary>
    public bool PlaysAtOnce = true;

    /// <summary>Switches the emission off and on; live particles go on.</summary>
    public bool Emitting = true;

    /// <summary>Particles a second.</summary>
    public float Rate = 10;

    /// <summary>Particles emitted at once at the start.</summary>
    public int Burst;

    /// <summary>Seconds that a particle lives; each has up to a quarter less.</summary>
    public float Lifetime = 1;

    public float Speed = 10;

    /// <summary>How far from the up direction they fly, in degrees; 180 is every way.</summary>
    public float Spread = 30;

    /// <summary>The radius of the emitting sphere.</summary>
    public float Radius;

    /// <summary>Pulls down, in units a second each second; a negative one lifts.</summary>
    public float Gravity;

    /// <summary>Turns each picture, in degrees a second, one way or the other.</summary>
    public float Spin;

    /// <summary>The size and colour of a particle at birth and at death.</summary>
    public float Size = 1, EndSize = 0.5f;

    public Colour Colour = Colour.White, EndColour = Colour.Clear;

    /// <summary>Whether particles are simulated in local space, and so follow the emitter.</summary>
    public bool TakesAlong;

    /// <summary>None is a soft ball of light.</summary>
    public Material? Material;

    readonly ParticleFlight flight;
    bool isStarted, hasBurst;
    float time, owed;

    public Particles() => flight = new(this);

    /// <summary>Whether it is emitting, waiting to emit, or has live particles.</summary>
    public bool IsPlaying => isStarted || flight.Count > 0;

    /// <summary>Seconds since it began to play, or since the start of the loop. Setting it to 0 restarts the emission.</summary>
    public float Time
    {
        get => time;
        set
        {
            time = value;
            owed = 0;
            hasBurst = value > StartDelay;
        }
    }

    /// <summary>Starts from the beginning, unless it is already emitting.</summary>
    public void Play()
    {
        if (isStarted) return;
        Time = 0;
        isStarted = true;
    }

    /// <summary>Stops the emission; live particles go on.</summary>
    public void Stop() => isStarted = false;

    /// <summary>Removes all live particles.</summary>
    public void Clear() => flight.Clear();

    /// <param name="right">The camera's right axis, for billboarding.</param>
    internal void Draw(Vector3 right, Vector3 up, in Place eye) => flight.Draw(right, up, eye);

    protected internal override void OnEnabled()
    {
        All.Add(this);
        if (PlaysAtOnce) Play();
    }

    protected internal override void OnDisabled()
    {
        All.Remove(this);
        Stop();
        Clear();
    }

    protected internal override void OnUpdate()
    {
        flight.Simulate(Clock.Delta);
        if (isStarted) Emit(Clock.Delta);
    }

    void Emit(float seconds)
    {
        time += seconds;
        if (time < StartDelay) return;
        if (!hasBurst)
        {
            hasBurst = true;
            if (Emitting) flight.Add(Burst);
        }
        if (Emitting)
        {
            owed += Rate * seconds;
            flight.Add((int)owed);
            owed -= (int)owed;
        }
        if (time < StartDelay + Duration) return;
        if (Looping)
        {
            time = StartDelay;
            hasBurst = false;
        }
        else isStarted = false;
    }

    [GameStart]
    internal static void Reset() => All.Clear();
}
