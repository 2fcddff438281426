namespace Scamper.Engine;

/// <summary>The components called in one phase of the frame, in their order. One that joins while they are called has its first turn when the phase
/// comes again.</summary>
internal sealed class CallList(Callbacks phase, Action<Component> call)
{
    static readonly Comparison<Component> ByOrder = static (a, b) =>
        a.Callbacks.Order != b.Callbacks.Order ? a.Callbacks.Order.CompareTo(b.Callbacks.Order) : a.Serial.CompareTo(b.Serial);

    readonly List<Component> members = [], joining = [];

    public void Add(Component component)
    {
        if ((component.Listed & phase) != 0) return;
        component.Listed |= phase;
        joining.Add(component);
    }

    public void Run()
    {
        // A start callback may create further objects, which must start in the same pass.
        do
        {
            TakeInJoining();
            RunMembers();
        } while (phase == Callbacks.Start && joining.Count > 0);
    }

    void RunMembers()
    {
        var kept = 0;
        for (var i = 0; i < members.Count; i++)
        {
            var component = members[i];
            // A component that was disabled and enabled again before its start must still start first.
            if (component.Running && (component.HasStarted || phase == Callbacks.Start)) component.Call(call);
            if (component.Running && phase != Callbacks.Start) members[kept++] = component;
            else component.Listed &= ~phase;
        }
        members.RemoveRange(kept, members.Count - kept);
    }

    /// <summary>Merges the newcomers into the sorted members, from the back, so that no second list is needed.</summary>
    void TakeInJoining()
    {
        if (joining.Count == 0) return;
        joining.Sort(ByOrder);
        var next = members.Count - 1;
        var newcomer = joining.Count - 1;
        members.AddRange(joining);
        for (var place = members.Count - 1; newcomer >= 0; place--)
            members[place] = next >= 0 && ByOrder(members[next], joining[newcomer]) > 0 ? members[next--] : joining[newcomer--];
        joining.Clear();
    }

    public void Clear()
    {
        members.Clear();
        joining.Clear();
    }
}
