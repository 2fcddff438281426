namespace Scamper.Studio.Playing;

/// <summary>A player of the <see cref="Career"/>: for some days a beginner, and from then on as good as he gets.</summary>
public sealed record Learner(string Name, int BeginnerDays, Skill Practised)
{
    public static readonly Learner
        Middling = new("middling", 3, Skill.Middling),
        Good = new("good", 2, Skill.Good);

    public static readonly Learner[] All = [Middling, Good];
}
