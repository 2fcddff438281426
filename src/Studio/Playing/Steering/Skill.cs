namespace Scamper.Studio.Playing;

/// <summary>How well the bot plays.</summary>
/// <param name="Sight">How many seconds ahead he looks.</param>
/// <param name="Delay">How late his hand is at most, in seconds. He knows, and sets out earlier.</param>
/// <param name="Slips">The share of his gestures that turn out to be others.</param>
public sealed record Skill(float Sight, float Delay, float Slips)
{
    /// <summary>Holds a phone for the first time.</summary>
    public static readonly Skill Beginner = new(1, 0.4f, 0.2f);

    /// <summary>Plays most days, and still errs.</summary>
    public static readonly Skill Middling = new(1.5f, 0.3f, 0.12f);

    /// <summary>A player with weeks of practice.</summary>
    public static readonly Skill Good = new(2, 0.2f, 0.04f);

    /// <summary>A player who sees everything in time and makes no mistakes.</summary>
    public static readonly Skill Perfect = new(3, 0, 0);
}
