namespace Scamper.Game.Runner;

public enum SmoothShakeDirect { Center, Left, Right, Up, Down, Front, Back }

/// <summary>One push: which way, how fast, and how far from where the thing rests.</summary>
public sealed class SmoothShakeAttribute
{
    public SmoothShakeDirect shakeDirect;
    public float shakeSpeed, shakeOffset;
}

/// <summary>Pushes that follow one another, and how often they do.</summary>
public sealed class SmoothShakeInfo
{
    public List<SmoothShakeAttribute> shakeAttributes = [];
    public int loopTimer;
}
