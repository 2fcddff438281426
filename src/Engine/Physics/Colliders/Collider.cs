namespace Scamper.Engine;

/// <summary>What can be touched. A solid collider holds a <see cref="CharacterController"/>; a trigger lets everything through and
/// tells both objects of who comes in (<see cref="Component.OnEntered"/>).</summary>
public abstract class Collider : Component, ITracksPose
{
    internal readonly ColliderEntry Entry;
    internal readonly SweptPath SweptPath = new();

    protected Collider() => Entry = new(this);

    [Authored]
    public bool IsTrigger
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Change();
        }
    }

    /// <summary>Switched-off objects leave at once, even while their callbacks still run.</summary>
    internal bool Live => Running && Owner.ActiveInTree;

    /// <summary>The collider's shape relative to a nearby origin, since only such differences are exact far out.</summary>
    internal abstract Volume VolumeFrom(Vector3 origin);

    /// <summary>Whether the collider always counts as moving. Any other does so once it has moved.</summary>
    internal virtual bool IsWalker => false;

    internal virtual Bounds WorldBounds => VolumeFrom(default).Bounds;

    internal virtual bool Ray(Vector3 from, Vector3 way, out Impact impact) => VolumeFrom(from).Ray(default, way, out impact);

    /// <param name="mover">As seen from the same origin.</param>
    internal virtual bool Overlaps(in Volume mover, Vector3 origin) => VolumeFrom(origin).Overlaps(mover);

    internal virtual bool Meets(in Volume mover, Vector3 path, Vector3 origin, out Impact impact) => mover.Meets(VolumeFrom(origin), path, out impact);

    /// <summary>Whether the two can collide at all. Colliders on a canvas never meet those of the world.</summary>
    internal bool CanMeet(Collider other) =>
        Owner.OnCanvas == other.Owner.OnCanvas && !BelongsTo(other.Owner) && !other.BelongsTo(Owner);

    /// <summary>An object touches neither its own parts nor what it is part of.</summary>
    internal bool BelongsTo(SceneObject? other)
    {
        if (other is null) return false;
        for (var at = Owner; at is not null; at = at.Parent)
            if (at == other) return true;
        return false;
    }

    protected internal override void OnEnabled()
    {
        Owner.Track(this);
        Broadphase.Add(this);
    }

    protected internal override void OnDisabled()
    {
        Owner.Untrack(this);
        Broadphase.Remove(this);
    }

    void ITracksPose.Moved() => Change();

    /// <summary>Marks the collider's pose, size or kind as changed.</summary>
    protected void Change()
    {
        if (Running) Broadphase.Change(this);
    }

    /// <summary>A point of the object's own space, relative to a nearby origin.</summary>
    private protected Vector3 PointFrom(Vector3 origin, Vector3 local)
    {
        ref readonly var world = ref Owner.World;
        return world.Translation - origin + Vector3.TransformNormal(local, world);
    }

    protected void Set<T>(ref T value, T to)
    {
        value = to;
        Change();
    }
}
