namespace Scamper.Engine;

/// <summary>What a clip does at its end. Stored data refers to the members by name and by number.</summary>
public enum WrapMode
{
    /// <summary>What the clip itself says, and once where it says nothing.</summary>
    Default = 0,

    /// <summary>Ends, and counts as not playing from then on. The last pose stays.</summary>
    Once = 1,
    Clamp = 1,

    Loop = 2,

    /// <summary>There and back, again and again.</summary>
    PingPong = 4,

    /// <summary>Holds the last pose and goes on playing.</summary>
    ClampForever = 8,
}
