using System.Runtime.InteropServices;

namespace Scamper.Engine;

/// <summary>The solid colliders near one move of a controller, and which of their contacts have been reported.</summary>
internal sealed class SolidContacts
{
    struct Solid(Collider collider)
    {
        public readonly Collider Collider = collider;
        public bool IsOpen, IsTouched, IsReported;
        public SolidTouch Touch;
    }

    readonly List<Solid> solids = [];

    public void Clear() => solids.Clear();

    /// <summary>Adds a collider and returns its number.</summary>
    public int Add(Collider collider)
    {
        solids.Add(new(collider));
        return solids.Count - 1;
    }

    /// <summary>Whether a collider no longer blocks the controller.</summary>
    public bool IsOpen(int solid) => solids[solid].IsOpen;

    public void Open(int solid) => CollectionsMarshal.AsSpan(solids)[solid].IsOpen = true;

    public void Touch(int index, Vector3 point, Vector3 normal)
    {
        ref var solid = ref CollectionsMarshal.AsSpan(solids)[index];
        if (solid.IsTouched) return;
        solid.IsTouched = true;
        solid.Touch = new(solid.Collider, point, normal);
    }

    /// <summary>Takes the next contact that has not been reported yet.</summary>
    public bool TakeUnreported(out SolidTouch touch)
    {
        foreach (ref var solid in CollectionsMarshal.AsSpan(solids))
        {
            if (!solid.IsTouched || solid.IsReported) continue;
            solid.IsReported = true;
            touch = solid.Touch;
            // An earlier handler may have hidden the collider.
            if (IsSolid(solid.Collider)) return true;
        }
        touch = default;
        return false;
    }

    /// <summary>Opens the colliders that are no longer solid. False if there were none.</summary>
    public bool OpenSoftened()
    {
        var changed = false;
        foreach (ref var solid in CollectionsMarshal.AsSpan(solids))
        {
            if (solid.IsOpen || IsSolid(solid.Collider)) continue;
            solid.IsOpen = changed = true;
        }
        return changed;
    }

    static bool IsSolid(Collider collider) => collider.Live && !collider.IsTrigger;
}
