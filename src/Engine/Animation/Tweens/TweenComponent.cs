namespace Scamper.Engine;

/// <summary>What a tween of a template changes.</summary>
public enum TweenKind { Position, Scale, Angles, Alpha, Colour }

/// <summary>A tween that a template sets up, written as <c>Tween</c>. It changes its own object.</summary>
[AlsoCalled("Tween")]
public sealed class TweenComponent : Component
{
    public TweenKind Changes;

    /// <summary>One number, three, or a colour. Without a start it begins where the object is.</summary>
    public TweenValue? From;

    public TweenValue To;

    /// <summary>Seconds before the first loop, and of each loop.</summary>
    public float Delay, Duration = 1;

    /// <summary>-1 runs for ever.</summary>
    public int Loops = 1;

    /// <summary>Goes every second loop backwards.</summary>
    public bool ThereAndBack;

    public Ease Ease = Ease.OutQuad;

    /// <summary>Whether the tween ignores the time scale.</summary>
    public bool InRealTime;

    /// <summary>Runs from the start each time it is enabled.</summary>
    public bool Auto = true;

    /// <summary>The operation called at its end.</summary>
    public Handler? Done;

    TweenValue? start;
    Vector4 end;
    Tween? tween;
    bool isReady;

    /// <summary>Raised when the tween ends.</summary>
    public event Action? Ended;

    public bool Playing => tween is { Playing: true };

    protected internal override void OnEnabled()
    {
        if (Auto) Restart();
    }

    protected internal override void OnDisabled() => Pause();

    /// <summary>Goes on towards the end.</summary>
    public void Play() => Current.Play();

    /// <summary>Goes back to the start from wherever it is.</summary>
    public void PlayBackwards() => Current.PlayBackwards();

    public void Pause() => tween?.Pause();

    /// <summary>Puts everything where it began, and waits there.</summary>
    public void Rewind()
    {
        if (start is { } value) Write(value);
        tween?.Pause();
        isReady = false;
    }

    /// <summary>Runs once more from the start, its delay included, with the values that the fields have now.</summary>
    public void Restart()
    {
        Rewind();
        Play();
    }

    Tween Current => isReady ? tween! : Prepare();

    /// <summary>Creates the tween on first use. The fields are read again at every restart.</summary>
    Tween Prepare()
    {
        isReady = true;
        start ??= From ?? Read();
        end = To.Numbers;
        Write(start.Value);
        tween ??= new Tween(Owner, Changes.ToString(), Duration, null, Apply).Then(End);
        return tween.Renew(Duration).Delay(Delay).Loop(Loops, ThereAndBack).Ease(Ease).InRealTime(InRealTime);
    }

    void Apply(float share)
    {
        var from = start!.Value.Numbers;
        Write(new(from + (end - from) * share));
    }

    void End()
    {
        Done?.Call(Owner);
        Ended?.Invoke();
    }

    TweenValue Read() => Changes switch
    {
        TweenKind.Position => new(Owner.LocalPosition),
        TweenKind.Scale => new(Owner.LocalScale),
        TweenKind.Angles => new(Owner.LocalAngles),
        TweenKind.Alpha => new(new Vector3(Owner.Get<Widget>()?.Alpha ?? 1)),
        _ => new(Owner.Get<Widget>()?.Colour ?? Colour.White),
    };

    void Write(TweenValue value)
    {
        var numbers = value.Numbers;
        var vector = new Vector3(numbers.X, numbers.Y, numbers.Z);
        switch (Changes)
        {
            case TweenKind.Position: Owner.LocalPosition = vector; break;
            case TweenKind.Scale: Owner.LocalScale = vector; break;
            case TweenKind.Angles: Owner.LocalAngles = vector; break;
            case TweenKind.Alpha when Owner.Get<Widget>() is { } widget: widget.Alpha = numbers.X; break;
            case TweenKind.Colour when Owner.Get<Widget>() is { } widget: widget.Colour = new(numbers.X, numbers.Y, numbers.Z, numbers.W); break;
        }
    }
}

/// <summary>Where a tween starts or ends: a place, a scale, angles, an alpha or a colour.</summary>
public readonly record struct TweenValue(Vector4 Numbers)
{
    public TweenValue(Colour colour) : this(new Vector4(colour.R, colour.G, colour.B, colour.A)) { }

    public TweenValue(Vector3 vector) : this(new Vector4(vector, 0)) { }

    public static TweenValue Parse(string text) => text.StartsWith('#') ? new(Colour.Parse(text)) : new(Values.Parse<Vector3>(text));
}
