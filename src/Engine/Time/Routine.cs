using System.Runtime.CompilerServices;

namespace Scamper.Engine;

/// <summary>A timed routine: a method of a component that yields waits. It runs at once up to its first wait, inside the
/// starting call, and ends for good when its object is switched off. Neither a pause nor a disabled component holds it.</summary>
public sealed class Routine
{
    static readonly List<Routine> All = [];

    readonly Component owner;
    readonly string name;
    readonly IEnumerator<Wait> body;
    Wait wait;
    int waitingSince;
    double reached;

    Routine(Component owner, string name, IEnumerator<Wait> body)
    {
        this.owner = owner;
        this.name = name;
        this.body = body;
    }

    public bool Ended { get; private set; }

    /// <summary>Whether any routine is running.</summary>
    internal static bool AnyRuns => All.Count > 0;

    public void Stop() => Ended = true;

    internal static Routine Start(Component owner, string name, IEnumerator<Wait> body)
    {
        var routine = new Routine(owner, name, body) { reached = Clock.ExactTime };
        if (!owner.Alive() || !owner.Owner.ActiveInTree)
        {
            EngineLog.Warning($"{owner}: \"{name}\" cannot start on an object that is switched off");
            routine.Ended = true;
            return routine;
        }
        owner.HasRoutines = true;
        All.Add(routine);
        routine.Resume();
        return routine;
    }

    internal static void RunAll()
    {
        // Routines that start during this loop are appended, and are first resumed in the next frame.
        var count = All.Count;
        for (var i = 0; i < count; i++)
            while (!All[i].Ended && All[i].IsDue()) All[i].Resume();
        All.RemoveAll(static routine => routine.Ended);
    }

    internal static void End(Component owner, string name)
    {
        foreach (var routine in All)
            if (routine.owner == owner && routine.name == name) routine.Ended = true;
    }

    internal static void EndAll(Component owner)
    {
        owner.HasRoutines = false;
        foreach (var routine in All)
            if (routine.owner == owner) routine.Ended = true;
    }

    bool IsDue()
    {
        if (wait.What == Wait.Kind.Seconds && wait.Length > 0)
        {
            // The next wait counts from the moment that was due, not from the frame that came after it.
            if (reached + wait.Length > Clock.ExactTime + 1e-6) return false;
            reached += wait.Length;
            return true;
        }
        if (waitingSince == Clock.Frame) return false;
        reached = Clock.ExactTime;
        return wait.What switch
        {
            Wait.Kind.Condition => IsMet(),
            Wait.Kind.Routine => ((Routine)wait.On!).Ended,
            _ => true,
        };
    }

    bool IsMet()
    {
        try
        {
            return ((Func<bool>)wait.On!)();
        }
        catch (Exception failure)
        {
            Fail(failure);
            return false;
        }
    }

    void Resume()
    {
        try
        {
            if (body.MoveNext())
            {
                wait = body.Current;
                waitingSince = Clock.Frame;
            }
            else Ended = true;
        }
        catch (Exception failure)
        {
            Fail(failure);
        }
    }

    void Fail(Exception failure)
    {
        Ended = true;
        EngineLog.Failure(owner, failure);
    }

    [GameStart]
    internal static void Clear() => All.Clear();
}

public static class RoutineExtensions
{
    /// <summary>Starts a routine, as in <c>this.StartRoutine(Spin(3))</c>; it can be stopped by its method's name.</summary>
    public static Routine StartRoutine(this Component owner, IEnumerator<Wait> body, [CallerArgumentExpression(nameof(body))] string name = "")
    {
        var call = name.IndexOf('(');
        return Routine.Start(owner, call < 0 ? name : name[(name.LastIndexOf('.', call) + 1)..call], body);
    }

    /// <summary>Stops every routine of that name that this component runs.</summary>
    public static void StopRoutine(this Component owner, string name) => Routine.End(owner, name);

    /// <summary>Stops all routines of this component, the running one too; what it starts afterwards lives.</summary>
    public static void StopAllRoutines(this Component owner) => Routine.EndAll(owner);
}
