namespace Scamper.Engine;

/// <summary>Switches whole trees on and off, and destroys them. Callbacks run parents first and may switch, move or destroy anything,
/// themselves included.</summary>
internal static class Lifecycle
{
    static readonly Stack<List<Component>> Spare = new();

    /// <summary>Carries changed switches or new parents down the trees, then runs the callbacks that follow from them.</summary>
    public static void Refresh(params ReadOnlySpan<SceneObject> tops)
    {
        var affected = Spare.TryPop(out var spare) ? spare : [];
        foreach (var top in tops) Mark(top, affected);
        foreach (var component in affected)
        {
            if (!component.Owner.ActiveInTree && component.HasRoutines) Routine.EndAll(component);
            component.Refresh();
        }
        affected.Clear();
        Spare.Push(affected);
    }

    static void Mark(SceneObject at, List<Component> affected)
    {
        if (at.ShouldBeActive == at.ActiveInTree) return;
        at.ActiveInTree = at.ShouldBeActive;
        affected.AddRange(at.Parts);
        // Indexed, since enumerating the interface would allocate.
        for (var i = 0; i < at.Children.Count; i++) Mark(at.Children[i], affected);
    }

    public static void Destroy(SceneObject top)
    {
        if (top.Gone) return;
        top.Active = false;
        End(top);
        top.Leave();
    }

    static void End(SceneObject at)
    {
        // Callbacks may still add or take away neighbours, so the lists are emptied from the end.
        while (at.Children.Count + at.Parts.Count > 0)
            if (at.Children.Count > 0)
            {
                var child = at.Children[^1];
                End(child);
                child.Leave();
            }
            else
            {
                var last = at.Parts[^1];
                last.Leave();
                at.Parts.Remove(last);
            }
        at.Gone = true;
    }
}
