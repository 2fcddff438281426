namespace Scamper.Game.Runner;

/// <summary>The jump or slide of one who runs, by himself or on a line. Its vertical speed changes evenly.</summary>
struct VerticalMotion
{
    /// <summary>A jump's bend where the ground ends it, and on a line, as shares of the gravity.</summary>
    public const float FreeBend = 0.25f, LineBend = 0.3f;

    /// <summary>Seconds during which ground contact does not end a jump.</summary>
    const float ShortestJump = 0.5f;

    /// <summary>The downward speeds of a dive out of a jump, and of a running character, whom it keeps on the ground.</summary>
    const float SlideFall = 100, GroundPress = 10;

    // The speed at first, half the downward acceleration, and the seconds after which a slide ends.
    float speed, bend, length;

    public bool IsJump { get; private set; }

    public bool IsSlide { get; private set; }

    /// <summary>Seconds since the jump or slide began.</summary>
    public float Time { get; private set; }

    /// <summary>Units a second, upwards.</summary>
    public readonly float Speed => speed - 2 * bend * Time;

    /// <summary>How far a jump has carried him above its start.</summary>
    public readonly float Height => (speed - bend * Time) * Time;

    /// <summary>Whether contact with the ground is a landing by now.</summary>
    public readonly bool CanLand => !IsJump || Time > ShortestJump;

    public void Jump(float speed, float bend) => this = new() { speed = speed, bend = bend, IsJump = true };

    public void Slide(float gravity, float length) => this = new() { speed = -SlideFall, bend = gravity * FreeBend, length = length, IsSlide = true };

    public void Land() => IsJump = false;

    public void Advance()
    {
        Time += Clock.Delta;
        IsSlide &= Time <= length;
    }

    /// <summary>Steps a jump, a slide or a fall where no line leads him.</summary>
    /// <param name="rise">His vertical speed so far.</param>
    /// <returns>His vertical speed from now on.</returns>
    public float Step(float rise, bool isOnGround, float gravity)
    {
        if (!IsJump && !IsSlide) return isOnGround ? -GroundPress : rise - gravity * Clock.Delta;
        Advance();
        return Speed;
    }
}
