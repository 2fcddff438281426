using System.Runtime.InteropServices;

namespace Scamper.Engine;

/// <summary>Sweeps all movers once a frame and reports trigger entries to both objects, in the order along the path. A pair is reported again only after it
/// has separated.</summary>
internal static class TriggerPass
{
    /// <summary>The distance at which a pair counts as separated.</summary>
    const float Gap = 0.05f;

    /// <summary>Two colliders that have met. Either may be the trigger, and either may have moved.</summary>
    /// <param name="Other">The mesh, where one of the two is a mesh.</param>
    /// <param name="Time">The time of impact, as a share of the frame's displacement.</param>
    /// <param name="Stays">Whether the frame ends while they still overlap.</param>
    readonly record struct Meeting(Collider One, Collider Other, float Time, bool Stays)
    {
        public bool Is(Collider a, Collider b) => (One == a && Other == b) || (One == b && Other == a);
        public bool Has(Collider one) => One == one || Other == one;
    }

    static readonly List<Collider> Movers = [], Near = [];
    static readonly List<Meeting> Inside = [], Met = [];
    static List<Collider> noticed = [], current = [];

    /// <summary>The collider is new, or has changed its place, size or kind.</summary>
    public static void Notice(Collider collider)
    {
        if (collider.SweptPath.Noticed) return;
        collider.SweptPath.Noticed = true;
        noticed.Add(collider);
    }

    /// <summary>The collider was teleported, so its displacement is not swept.</summary>
    public static void Displace(Collider collider)
    {
        Leave(collider);
        Notice(collider);
    }

    /// <summary>The collider has left the world.</summary>
    public static void Forget(Collider collider)
    {
        if (collider.SweptPath.Moves) Movers.Remove(collider);
        collider.SweptPath.Moves = false;
        Leave(collider);
        for (var i = Inside.Count - 1; i >= 0; i--)
            if (Inside[i].Has(collider)) Inside.RemoveAt(i);
    }

    /// <summary>Cancels the collider's pending entries.</summary>
    static void Leave(Collider collider)
    {
        collider.SweptPath.Cut();
        for (var i = 0; i < Met.Count; i++)
            if (Met[i].Has(collider)) Met[i] = default;
    }

    public static void Run()
    {
        // What changes in callbacks is for the next pass.
        (current, noticed) = (noticed, current);
        UpdatePaths();
        foreach (var collider in CollectionsMarshal.AsSpan(current))
            if (collider.Live) FindMeetings(collider);
        // Pairs are separated after the sweep, so that leaving a trigger does not count as entering it.
        SeparatePairs();
        foreach (var collider in CollectionsMarshal.AsSpan(current)) collider.SweptPath.Path = default;
        current.Clear();
        Tell();
    }

    static void UpdatePaths()
    {
        foreach (var collider in CollectionsMarshal.AsSpan(current))
        {
            var sweep = collider.SweptPath;
            sweep.Noticed = false;
            if (!collider.Live) continue;
            sweep.Follow(collider);
            if (sweep.Moves || (sweep.Path == Vector3.Zero && !collider.IsWalker)) continue;
            sweep.Moves = true;
            Movers.Add(collider);
        }
    }

    static void SeparatePairs()
    {
        for (var i = Inside.Count - 1; i >= 0; i--)
            if (!Overlap(Inside[i].One, Inside[i].Other)) Inside.RemoveAt(i);
    }

    static void FindMeetings(Collider collider)
    {
        if (!collider.SweptPath.Moves)
        {
            foreach (var mover in CollectionsMarshal.AsSpan(Movers)) Compare(collider, mover);
            return;
        }
        var bounds = collider.WorldBounds;
        Near.Clear();
        Broadphase.Find(bounds.Swept(-collider.SweptPath.Path), Near);
        foreach (var other in CollectionsMarshal.AsSpan(Near)) Compare(collider, other);
    }

    static void Compare(Collider one, Collider other)
    {
        if (!one.IsTrigger && !other.IsTrigger) return;
        if (!Hears(one.Owner) && !Hears(other.Owner)) return;
        if (!one.CanMeet(other) || IsAmong(Inside, one, other) || IsAmong(Met, one, other)) return;
        // A mesh is never the swept shape.
        if (one is MeshCollider) (one, other) = (other, one);
        var origin = one.Owner.Position;
        var path = one.SweptPath.Path - other.SweptPath.Path;
        var volume = one.VolumeFrom(origin);
        volume.Centre -= path;
        if (other.Meets(volume, path, origin, out var impact)) Met.Add(new(one, other, impact.Time, Overlap(one, other)));
    }

    static bool Hears(SceneObject target)
    {
        foreach (var component in CollectionsMarshal.AsSpan(target.Parts))
            if ((component.Callbacks.PerFrame & Callbacks.Entry) != 0) return true;
        return false;
    }

    static bool IsAmong(List<Meeting> meetings, Collider one, Collider other)
    {
        foreach (var meeting in CollectionsMarshal.AsSpan(meetings))
            if (meeting.Is(one, other)) return true;
        return false;
    }

    static bool Overlap(Collider one, Collider other)
    {
        var origin = one.Owner.Position;
        var volume = one.VolumeFrom(origin);
        volume.Radius += Gap;
        return other.Overlaps(volume, origin);
    }

    static void Tell()
    {
        Met.Sort(static (a, b) => a.Time != b.Time ? a.Time.CompareTo(b.Time) : a.Other.Serial.CompareTo(b.Other.Serial));
        for (var i = 0; i < Met.Count; i++)
        {
            var (one, other, _, stays) = Met[i];
            // Callbacks may have switched off either of them, or made the trigger solid.
            if (one is null || !one.Live || !other.Live || (!one.IsTrigger && !other.IsTrigger)) continue;
            if (stays) Inside.Add(Met[i]);
            var (trigger, entering) = other.IsTrigger ? (other, one) : (one, other);
            trigger.Owner.Tell(entering, Tell);
            entering.Owner.Tell(trigger, Tell);
        }
        Met.Clear();
    }

    /// <summary>Disabled components are told, too, so that they can switch themselves on. Once one has switched off the object, the rest is not told.</summary>
    static void Tell(Component component, Collider other)
    {
        if (component.Owner.ActiveInTree) component.OnEntered(other);
    }

    [GameStart]
    internal static void Clear()
    {
        foreach (var list in (ReadOnlySpan<List<Collider>>)[Movers, noticed, current]) list.Clear();
        Inside.Clear();
        Met.Clear();
    }
}
