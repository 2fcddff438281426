using System.Runtime.InteropServices;

namespace Scamper.Engine;

/// <summary>Finds out, once a frame, who has entered which trigger, whatever moved them, and tells both objects in the order of the way.
/// Nobody is told again of a pair before it has parted.</summary>
internal static class TriggerPass
{
    /// <summary>A pair has parted only when there is this much between the two.</summary>
    const float Gap = 0.05f;

    /// <param name="Time">The share of the frame's way after which the two met.</param>
    /// <param name="Stays">Whether the frame ends while they still overlap.</param>
    readonly record struct Meeting(Collider Trigger, Collider Other, float Time, bool Stays)
    {
        public bool Is(Collider a, Collider b) => (Trigger == a && Other == b) || (Trigger == b && Other == a);
        public bool Has(Collider one) => Trigger == one || Other == one;
    }

    static readonly List<Collider> Movers = [], Near = [];
    static readonly List<Meeting> Inside = [], Met = [];
    static List<Collider> noticed = [], current = [];

    /// <summary>The collider is new, or has changed its place, size or kind.</summary>
    public static void Notice(Collider collider)
    {
        if (collider.Trail.Noticed) return;
        collider.Trail.Noticed = true;
        noticed.Add(collider);
    }

    /// <summary>The collider has left the world: whatever it was about to enter, it does not.</summary>
    public static void Forget(Collider collider)
    {
        if (collider.Trail.Moves) Movers.Remove(collider);
        collider.Trail.Moves = false;
        Leave(collider);
        for (var i = Inside.Count - 1; i >= 0; i--)
            if (Inside[i].Has(collider)) Inside.RemoveAt(i);
    }

    /// <summary>The collider is no longer on the way on which it was seen.</summary>
    public static void Leave(Collider collider)
    {
        collider.Trail.Cut();
        for (var i = 0; i < Met.Count; i++)
            if (Met[i].Has(collider)) Met[i] = default;
    }

    public static void Run()
    {
        // What changes in callbacks is for the next pass.
        (current, noticed) = (noticed, current);
        FollowTrails();
        foreach (var collider in CollectionsMarshal.AsSpan(current))
            if (collider.Live) LookAround(collider);
        // Only now: who leaves a trigger in this frame does not enter it on the way.
        PartPairs();
        foreach (var collider in CollectionsMarshal.AsSpan(current)) collider.Trail.Path = default;
        current.Clear();
        Tell();
    }

    static void FollowTrails()
    {
        foreach (var collider in CollectionsMarshal.AsSpan(current))
        {
            var trail = collider.Trail;
            trail.Noticed = false;
            if (!collider.Live) continue;
            trail.Follow(collider);
            if (trail.Moves || (trail.Path == Vector3.Zero && !collider.IsWalker)) continue;
            trail.Moves = true;
            Movers.Add(collider);
        }
    }

    static void PartPairs()
    {
        for (var i = Inside.Count - 1; i >= 0; i--)
            if (!Overlap(Inside[i].Trigger, Inside[i].Other)) Inside.RemoveAt(i);
    }

    static void LookAround(Collider collider)
    {
        if (!collider.Trail.Moves)
        {
            foreach (var mover in CollectionsMarshal.AsSpan(Movers)) Compare(collider, mover);
            return;
        }
        var bounds = collider.WorldBounds;
        Near.Clear();
        ColliderTree.Find(bounds.With(new Bounds(bounds.Min - collider.Trail.Path, bounds.Max - collider.Trail.Path)), Near);
        foreach (var other in CollectionsMarshal.AsSpan(Near)) Compare(collider, other);
    }

    static void Compare(Collider one, Collider other)
    {
        if (!one.IsTrigger && !other.IsTrigger) return;
        if (!Hears(one.Owner) && !Hears(other.Owner)) return;
        if (one == other || one.BelongsTo(other.Owner) || other.BelongsTo(one.Owner) || Layers.AreApart(one.Owner.Layer, other.Owner.Layer)) return;
        if (IsAmong(Inside, one, other) || IsAmong(Met, one, other)) return;
        // A mesh is met by other shapes; it does not go and meet them.
        var (mover, met) = one is MeshCollider ? (other, one) : (one, other);
        var origin = mover.Owner.Position;
        var path = mover.Trail.Path - met.Trail.Path;
        var volume = mover.VolumeFrom(origin);
        volume.Centre -= path;
        if (!met.Meets(volume, path, origin, out var impact)) return;
        var (trigger, entering) = met.IsTrigger ? (met, mover) : (mover, met);
        Met.Add(new(trigger, entering, impact.Time, Overlap(mover, met)));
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
        var (mover, met) = one is MeshCollider ? (other, one) : (one, other);
        var origin = mover.Owner.Position;
        var volume = mover.VolumeFrom(origin);
        volume.Radius += Gap;
        return met.Overlaps(volume, origin);
    }

    static void Tell()
    {
        Met.Sort(static (a, b) => a.Time != b.Time ? a.Time.CompareTo(b.Time) : a.Trigger.Serial.CompareTo(b.Trigger.Serial));
        for (var i = 0; i < Met.Count; i++)
        {
            var (trigger, other, _, stays) = Met[i];
            // Callbacks may have switched off either of them, or made the trigger solid.
            if (trigger is null || !trigger.Live || !other.Live || (!trigger.IsTrigger && !other.IsTrigger)) continue;
            if (stays) Inside.Add(Met[i]);
            trigger.Owner.Tell(other, static (component, other) => component.OnEntered(other));
            other.Owner.Tell(trigger, static (component, trigger) => component.OnEntered(trigger));
        }
        Met.Clear();
    }

    [GameStart]
    internal static void Clear()
    {
        foreach (var list in (ReadOnlySpan<List<Collider>>)[Movers, noticed, current]) list.Clear();
        Inside.Clear();
        Met.Clear();
    }
}
