namespace Scamper.Engine;

/// <summary>Throws many small pictures: sparks, dust, splashes, stars. They fly out around the object's up direction and grow with its scale.</summary>
public sealed partial class Particles : Component
{
    internal static readonly ActiveList<Particles> All = new();

    /// <summary>Seconds for which it throws, from the end of <see cref="StartDelay"/>.</summary>
    public float Duration = 1;

    public float StartDelay;

    /// <summary>Begins again after each <see cref="Duration"/>, until it is stopped.</summary>
    public bool Looping;

    /// <summary>Plays whenever its object is switched on.</summary>
    public bool PlaysAtOnce = true;

    /// <summary>Switches the throwing off and on; what flies goes on.</summary>
    public bool Emitting = true;

    /// <summary>Particles a second.</summary>
    public float Rate = 10;

    /// <summary>Particles thrown at once at the beginning.</summary>
    public int Burst;

    /// <summary>Seconds that a particle lives; each has up to a quarter less.</summary>
    public float Lifetime = 1;

    public float Speed = 10;

    /// <summary>How far from the up direction they fly, in degrees; 180 is every way.</summary>
    public float Spread = 30;

    /// <summary>They start anywhere in a ball of this radius.</summary>
    public float Radius;

    /// <summary>Pulls down, in units a second each second; a negative one lifts.</summary>
    public float Gravity;

    /// <summary>Turns each picture, in degrees a second, one way or the other.</summary>
    public float Spin;

    /// <summary>The size and colour of a young particle, and of one about to vanish.</summary>
    public float Size = 1, EndSize = 0.5f;

    public Colour Colour = Colour.White, EndColour = Colour.Clear;

    /// <summary>Takes its particles along as it moves; otherwise they stay behind.</summary>
    public bool TakesAlong;

    /// <summary>None is a soft ball of light.</summary>
    public Material? Material;

    bool throwing, hasBurst;
    float time, owed;

    /// <summary>Whether it throws or waits to throw, or something that it threw still flies.</summary>
    public bool IsPlaying => throwing || count > 0;

    /// <summary>Seconds since it began to play; a looping one starts anew with each round. Setting it back to 0 makes it throw all again.</summary>
    public float Time
    {
        get => time;
        set => (time, owed, hasBurst) = (value, 0, value > StartDelay);
    }

    /// <summary>Starts from the beginning, unless it is throwing already.</summary>
    public void Play()
    {
        if (throwing) return;
        Time = 0;
        throwing = true;
    }

    /// <summary>Throws no more. What flies lives to its end.</summary>
    public void Stop() => throwing = false;

    /// <summary>Removes all that flies.</summary>
    public void Clear() => count = 0;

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
        Fly(Clock.Delta);
        if (throwing) Throw(Clock.Delta);
    }

    void Throw(float seconds)
    {
        time += seconds;
        if (time < StartDelay) return;
        if (!hasBurst)
        {
            hasBurst = true;
            if (Emitting) Add(Burst);
        }
        if (Emitting)
        {
            owed += Rate * seconds;
            Add((int)owed);
            owed -= (int)owed;
        }
        if (time < StartDelay + Duration) return;
        if (Looping) (time, hasBurst) = (StartDelay, false);
        else throwing = false;
    }
}
