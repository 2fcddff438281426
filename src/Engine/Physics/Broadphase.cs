using System.Runtime.InteropServices;
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Scamper.Engine;

/// <summary>The broad phase: a dynamic AABB tree of all live colliders. Changes are applied lazily before each query.</summary>
internal static class Broadphase
{
    static readonly List<Collider> Changed = [];
    static readonly List<IDynamicTreeProxy> Found = [];
    static DynamicTree tree = Empty();

    public static void Add(Collider collider)
    {
        collider.Entry.Surround(collider.WorldBounds, MarginOf(collider));
        tree.AddProxy(collider.Entry, false);
        TriggerPass.Notice(collider);
    }

    public static void Remove(Collider collider)
    {
        tree.RemoveProxy(collider.Entry);
        TriggerPass.Forget(collider);
        // The next query may never come, and the list would keep the collider and its mesh alive.
        if (collider.Entry.Changed) Changed.Remove(collider);
        collider.Entry.Changed = false;
    }

    public static void Change(Collider collider)
    {
        TriggerPass.Notice(collider);
        if (collider.Entry.Changed) return;
        collider.Entry.Changed = true;
        Changed.Add(collider);
    }

    /// <summary>Adds every collider whose bounds overlap a box.</summary>
    public static void Find(Bounds box, List<Collider> found)
    {
        TakeInChanges();
        Found.Clear();
        tree.Query(Found, new JBoundingBox(Volume.Jitter(box.Min), Volume.Jitter(box.Max)));
        foreach (var proxy in CollectionsMarshal.AsSpan(Found))
            if (((ColliderEntry)proxy).Collider is { Live: true } collider) found.Add(collider);
    }

    static void TakeInChanges()
    {
        MeshCollider.NoticeChanges();
        foreach (var collider in CollectionsMarshal.AsSpan(Changed))
        {
            collider.Entry.Changed = false;
            var bounds = collider.WorldBounds;
            if (collider.Entry.Holds(bounds)) continue;
            collider.Entry.Surround(bounds, MarginOf(collider));
            tree.Update(collider.Entry);
        }
        Changed.Clear();
    }

    /// <summary>The margin of a fat AABB: moves within it need no update. It also covers rounding far from the origin.</summary>
    static Vector3 MarginOf(Collider collider) => new(collider.SweptPath.Moves ? 2 : 0.25f);

    static DynamicTree Empty() => new(static (_, _) => false);

    [GameStart]
    internal static void Clear()
    {
        tree = Empty();
        Changed.Clear();
    }
}

/// <summary>A collider's proxy in the tree.</summary>
internal sealed class ColliderEntry(Collider collider) : IDynamicTreeProxy
{
    public readonly Collider Collider = collider;

    /// <summary>Whether the proxy is out of date.</summary>
    public bool Changed;

    public JBoundingBox WorldBoundingBox { get; private set; }
    public JVector Velocity => default;
    public int NodePtr { get; set; }
    public int SetIndex { get; set; } = -1;

    public void Surround(Bounds bounds, Vector3 margin) =>
        WorldBoundingBox = new(Volume.Jitter(bounds.Min - margin), Volume.Jitter(bounds.Max + margin));

    public bool Holds(Bounds bounds) =>
        JBoundingBox.Contains(WorldBoundingBox, new JBoundingBox(Volume.Jitter(bounds.Min), Volume.Jitter(bounds.Max)));
}
