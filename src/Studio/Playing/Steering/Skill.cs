namespace Scamper.Studio.Playing;

/// <summary>How well the bot plays.</summary>
/// <param name="Sight">How many seconds ahead he looks.</param>
/// <param name="Delay">How late his hand is at most, in seconds. He knows, and sets out earlier.</param>
/// <param name="Slips">The share of his gestures that turn out to be others.</param>
public sealed record Skill(float Sight, float Delay, float Slips)
{
    /// <summary>Holds a phone for the first time.</summary>
    public static readonly Skill Beginner = new(1, 0.4f, 0.2f);

    /// <summary>Has played for weeks.</summary>
    public static readonly Skill Good = new(2, 0.2f, 0.04f);

    /// <summary>Sees everything in time, and does what he wants to.</summary>
    public static readonly Skill Perfect = new(3, 0, 0);
}
