using Scamper.Game;

namespace Scamper.Studio;

/// <summary>Plays as a good player does: looks a few seconds ahead, and finds moves that lead past everything.</summary>
sealed class Foresight(IReadOnlyList<Danger> dangers, float speed)
{
    /// <summary>Seconds between two decisions, and how many of them are thought through.</summary>
    const float Moment = 0.1f;
    const int Moments = 30;

    /// <summary>How long a jump and a slide last, in such moments.</summary>
    const int Jump = 10, Slide = 7;

    /// <summary>In bends he comes down this much sooner.</summary>
    const int Landing = 2;

    static readonly Gesture[] Moves = [Gesture.none, Gesture.left, Gesture.right, Gesture.up, Gesture.down];

    readonly HashSet<State> lost = [];
    float slideTime, pause;
    int horizon;

    /// <param name="When">Moments from now.</param>
    /// <param name="Jump">Moments left in the air.</param>
    /// <param name="Slide">Moments left on the ground.</param>
    readonly record struct State(int When, int Lane, int Jump, int Slide);

    /// <summary>Makes the move that is due in this frame, if any.</summary>
    /// <param name="place">How far along the road the runner is.</param>
    public void Play(PlayerControl runner, float place)
    {
        slideTime = runner.isSlide ? slideTime + Clock.Delta : 0;
        if ((pause -= Clock.Delta) > 0) return;
        var move = Choose(place, new(0, runner.curPath, runner.isJump ? Left(Jump, runner.doingJumpTime) : 0, runner.isSlide ? Left(Slide, slideTime) : 0));
        if (move == Gesture.none) return;
        runner.SetGestureId(move);
        pause = Moment;
    }

    static int Left(int moments, float time) => Math.Max(1, moments - (int)(time / Moment));

    /// <summary>The best move now; none where nothing needs to be done, or nothing helps. Whoever can't get through at least gets far.</summary>
    Gesture Choose(float place, State now)
    {
        for (horizon = Moments; horizon > 0; horizon /= 2)
        {
            lost.Clear();
            foreach (var move in Moves)
                if (After(now, move) is { } next && IsSafe(now, next, place) && Survives(next, place)) return move;
        }
        return Gesture.none;
    }

    bool Survives(State state, float place)
    {
        if (state.When >= horizon) return true;
        if (lost.Contains(state)) return false;
        foreach (var move in Moves)
            if (After(state, move) is { } next && IsSafe(state, next, place) && Survives(next, place)) return true;
        lost.Add(state);
        return false;
    }

    static State? After(State state, Gesture move)
    {
        var next = new State(state.When + 1, state.Lane, Math.Max(0, state.Jump - 1), Math.Max(0, state.Slide - 1));
        return move switch
        {
            Gesture.left => state.Lane > -1 ? next with { Lane = state.Lane - 1 } : null,
            Gesture.right => state.Lane < 1 ? next with { Lane = state.Lane + 1 } : null,
            Gesture.up => state.Jump == 0 ? next with { Jump = Jump - 1, Slide = 0 } : null,
            Gesture.down => state.Slide == 0 ? next with { Jump = 0, Slide = Slide - 1 } : null,
            _ => next,
        };
    }

    /// <summary>Whether he gets through a moment unhurt. Between two lanes he is in both.</summary>
    bool IsSafe(State state, State next, float place)
    {
        var (from, to) = (place + state.When * Moment * speed, place + next.When * Moment * speed);
        foreach (var danger in dangers)
        {
            if (danger.To < from || danger.From > to) continue;
            var isEntered = danger.Lane == next.Lane && (danger.From >= from || state.Lane != next.Lane) || danger.Lane == state.Lane && danger.From >= from;
            if (isEntered && !(danger.Asks == TriggerType.上跳 && next.Jump > Landing) && !(danger.Asks == TriggerType.下滑 && next.Slide > 0)) return false;
        }
        return true;
    }
}
