using Scamper.Game.MapFlow;

namespace Scamper.Studio.Playing;

/// <summary>A run as a list of what happened when. Times are seconds from the start.</summary>
/// <param name="Country">The one in which it began.</param>
/// <param name="IsFirstRound">Whether the level order gave its easy rows.</param>
public sealed record RunRecord(int Country, int Seed, bool IsFirstRound)
{
    public List<Visit> Visits { get; init; } = [];
    public List<Spell> Spells { get; init; } = [];
    public List<Encounter> Encounters { get; init; } = [];

    public double Length => Spells[^1].End;

    /// <summary>The times on foot without anything to avoid.</summary>
    public IEnumerable<Spell> Gaps()
    {
        var rows = Encounters.ToLookup(row => row.Spell, row => row.Time);
        foreach (var (index, spell) in Spells.Index().Where(each => each.Item.IsOnFoot))
        {
            var start = spell.Start;
            foreach (var end in rows[index].Append(spell.End))
            {
                yield return new(null, start, end);
                start = end;
            }
        }
    }

    /// <summary>The road on which the runner was at a time.</summary>
    public Visit VisitAt(double time) => Visits.FindLast(visit => visit.Start <= time) ?? Visits[0];
}

/// <summary>A road of a run.</summary>
/// <param name="Plan">The obstacle plan; none for a road that the level order did not name.</param>
public sealed record Visit(string Road, int? Plan, float Speed, double Start)
{
    /// <summary>Whether it leads from one country to the next.</summary>
    public bool IsBetween => Id >= 90;

    /// <summary>Whether it belongs to a country's own roads, and not to a fight or to the way between two countries.</summary>
    public bool IsOrdinary => Id < 80;

    int Id => Road.Split('_') is [_, _, var id] ? int.Parse(id) : 0;

    public int Country => RoadName.SceneOf(Road);

    public override string ToString() => Plan is null ? Road : $"{Road} plan {Plan}";
}

/// <summary>A time in which the runner moved in one way.</summary>
/// <param name="Way">None on foot; otherwise a word for the ride, the flight or the fight.</param>
public sealed record Spell(string? Way, double Start, double End)
{
    public bool IsOnFoot => Way is null;

    public double Seconds => End - Start;
}

/// <summary>Everything that the runner passed on foot at one moment.</summary>
/// <param name="Visit">The index of the road.</param>
/// <param name="Spell">The index of the time on foot.</param>
/// <param name="Lanes">What each lane asked of him.</param>
/// <param name="Obstacles">Their names.</param>
public sealed record Encounter(double Time, int Visit, int Spell, Demand[] Lanes, List<string> Obstacles);
