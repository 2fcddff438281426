namespace Scamper.Game.Obstacles;

/// <summary>Shows the wounds of a boss on his machine: each takes a part away, may start some smoke, and jolts the whole.</summary>
public sealed class BossWounds : Component
{
    /// <summary>The part that each wound takes away.</summary>
    public List<SceneObject> lost = [];

    /// <summary>The effect that each wound switches on.</summary>
    public List<SceneObject> marks = [];

    public TweenComponent? jolt;

    /// <summary>How many wounds show.</summary>
    public int Count { get; private set; }

    public void ShowNext()
    {
        if (Count < lost.Count) lost[Count].Active = false;
        if (Count < marks.Count) marks[Count].Active = true;
        Count++;
        jolt?.Restart();
    }
}
