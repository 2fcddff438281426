using Scamper.Game.Bridge;
using Scamper.Game.Obstacles;

namespace Scamper.Studio.Playing;

/// <summary>Plans gestures past all obstacles of the next few seconds, by a search over time slots with one gesture each.</summary>
sealed class Foresight
{
    /// <summary>The length of a time slot, in seconds.</summary>
    public const float Moment = 0.1f;

    const int Moments = 30, Lanes = 3;

    /// <summary>How long a jump and a slide keep him busy, and how much of that helps him past an obstacle. On a path jumps are a little shorter.</summary>
    const int Jump = 10, Slide = 8, Useful = 7;

    static readonly Gesture[] Gestures = [Gesture.none, Gesture.left, Gesture.right, Gesture.up, Gesture.down];

    // The gesture that each lane needs in each time slice, and how far ahead each search state survives.
    readonly Demand[] road = new Demand[Moments * Lanes];
    readonly byte[] reached = new byte[Moments * Lanes * (Jump + Slide + 1)];

    /// <param name="Lane">-1, 0 or 1.</param>
    /// <param name="Feet">Moments left of a jump, or below 0 those of a slide.</param>
    readonly record struct State(int Lane, int Feet);

    /// <summary>Whether he can end a jump by a slide.</summary>
    public bool CanDive { get; set; }

    /// <summary>Seconds in which he can neither jump nor slide, as in a dash.</summary>
    public float FeetBusyFor { get; set; }

    public void Clear() => Array.Clear(road);

    /// <summary>Marks a lane as blocked between two times, in seconds from now.</summary>
    public void Expect(int lane, float from, float to, TriggerType asks)
    {
        var demand = Demands.Of(asks);
        if (FeetBusyFor > 0 && from < FeetBusyFor + Moment) demand = Demand.Leave;
        for (var moment = Math.Max(0, (int)(from / Moment)); moment < Moments && moment * Moment <= to; moment++) road[moment * Lanes + lane + 1] |= demand;
    }

    /// <summary>The gesture to make now.</summary>
    /// <param name="jumpTime">How long he has been in the air; below 0 he is not.</param>
    /// <param name="slideTime">The same for a slide.</param>
    /// <param name="wish">The gesture that he would like to make, if it does no harm.</param>
    public Gesture Choose(int lane, float jumpTime, float slideTime, Gesture wish)
    {
        Array.Clear(reached);
        var feet = jumpTime >= 0 ? Math.Max(1, Jump - (int)(jumpTime / Moment)) : slideTime >= 0 ? Math.Min(-1, (int)(slideTime / Moment) - Slide) : 0;
        var (best, choice) = (-1, Gesture.none);
        Try(wish);
        foreach (var gesture in Gestures) Try(gesture);
        return choice;

        void Try(Gesture gesture)
        {
            if (best < Moments && After(0, new(lane, feet), gesture) is var length && length > best) (best, choice) = (length, gesture);
        }
    }

    /// <summary>How many moments he gets through unhurt from a state on.</summary>
    int LengthFrom(int moment, State state)
    {
        if (moment == Moments) return Moments;
        ref var known = ref reached[(moment * Lanes + state.Lane + 1) * (Jump + Slide + 1) + state.Feet + Slide];
        if (known > 0) return known;
        var best = moment;
        foreach (var gesture in Gestures)
        {
            best = Math.Max(best, After(moment, state, gesture));
            if (best == Moments) break;
        }
        known = (byte)best;
        return best;
    }

    /// <summary>The same if he makes a gesture first. Between two lanes he is in both, but it is never too late to leave one.</summary>
    int After(int moment, State state, Gesture gesture)
    {
        if (Next(state, gesture) is not { } next || !Passes(moment, next) || moment > 0 && !Passes(moment, next with { Lane = state.Lane })) return moment;
        return LengthFrom(moment + 1, next with { Feet = next.Feet - Math.Sign(next.Feet) });
    }

    State? Next(State state, Gesture gesture) => gesture switch
    {
        Gesture.left => state.Lane > -1 ? state with { Lane = state.Lane - 1 } : null,
        Gesture.right => state.Lane < 1 ? state with { Lane = state.Lane + 1 } : null,
        Gesture.up => state.Feet <= 0 ? state with { Feet = Jump } : null,
        Gesture.down => state.Feet == 0 || state.Feet > 0 && CanDive ? state with { Feet = -Slide } : null,
        _ => state,
    };

    bool Passes(int moment, State state) => road[moment * Lanes + state.Lane + 1] switch
    {
        Demand.None => true,
        Demand.Jump => state.Feet > Jump - Useful,
        Demand.Slide => state.Feet < Useful - Slide,
        _ => false,
    };
}
