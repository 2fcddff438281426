namespace Scamper.Game.Runner;

public enum SmoothShakeDirect { Center, Left, Right, Up, Down, Front, Back }

/// <summary>One step of a shake: its direction, its speed, and its offset from the rest position.</summary>
public sealed class SmoothShakeAttribute
{
    public SmoothShakeDirect shakeDirect;
    public float shakeSpeed, shakeOffset;
}

/// <summary>A shake: its steps, and how often they are repeated.</summary>
public sealed class SmoothShakeInfo
{
    public List<SmoothShakeAttribute> shakeAttributes = [];
    public int loopTimer;
}
