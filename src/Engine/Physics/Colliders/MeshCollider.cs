using System.Runtime.InteropServices;

namespace Scamper.Engine;

/// <summary>A one-sided triangle mesh collider: only front faces block or stop a ray.</summary>
public sealed class MeshCollider : Collider
{
    // All running mesh colliders. No callback runs while the list is enumerated.
    static readonly ActiveList<MeshCollider> All = new();
    static readonly List<Triangle> Near = [];
    static int noticed;

    // The mesh's version that the broad phase knows.
    int version;

    /// <summary>Can be replaced, or changed in place, at any time.</summary>
    [Authored]
    public Mesh? Mesh
    {
        get;
        set
        {
            field = value;
            TakeVersion();
        }
    }

    internal override Bounds WorldBounds
    {
        get
        {
            var bounds = Mesh?.Bounds ?? Bounds.Empty;
            return bounds.IsEmpty ? new(Owner.Position, Owner.Position) : bounds.Transformed(Owner.World);
        }
    }

    /// <summary>The mesh's bounding box, which stands in for the mesh when it moves.</summary>
    internal override Volume VolumeFrom(Vector3 origin)
    {
        var bounds = Mesh?.Bounds ?? Bounds.Empty;
        return bounds.IsEmpty ? new() { Centre = Owner.Position - origin } : Volume.Box(bounds.Transformed(PlaceFrom(origin)));
    }

    internal override bool Ray(Vector3 from, Vector3 way, out Impact impact)
    {
        impact = new(float.MaxValue, default, default);
        foreach (var triangle in Find(Bounds.Empty.With(Vector3.Zero).With(way), from))
            if (triangle.Ray(default, way, out var time) && time < impact.Time) impact = new(time, way * time, triangle.Normal);
        return impact.Time <= 1;
    }

    internal override bool Overlaps(in Volume mover, Vector3 origin)
    {
        foreach (var triangle in Find(mover.Bounds, origin))
            if (mover.Overlaps(triangle)) return true;
        return false;
    }

    internal override bool Meets(in Volume mover, Vector3 path, Vector3 origin, out Impact impact)
    {
        impact = new(float.MaxValue, default, default);
        foreach (var triangle in Find(mover.Bounds.Swept(path), origin))
            if (mover.Meets(triangle, path, out var met) && met.Time < impact.Time) impact = met;
        return impact.Time <= 1;
    }

    /// <summary>Adds the triangles that reach into a box, both as seen from an origin nearby.</summary>
    internal void Find(Bounds box, Vector3 origin, List<Triangle> found)
    {
        var place = PlaceFrom(origin);
        if (Mesh is not null && Matrix4x4.Invert(place, out var inverse)) TriangleBvh.Of(Mesh).Find(box.Transformed(inverse), place, found);
    }

    ReadOnlySpan<Triangle> Find(Bounds box, Vector3 origin)
    {
        Near.Clear();
        Find(box, origin, Near);
        return CollectionsMarshal.AsSpan(Near);
    }

    Matrix4x4 PlaceFrom(Vector3 origin)
    {
        var place = Owner.World;
        place.Translation -= origin;
        return place;
    }

    protected internal override void OnEnabled()
    {
        All.Add(this);
        TakeVersion();
        base.OnEnabled();
    }

    protected internal override void OnDisabled()
    {
        All.Remove(this);
        base.OnDisabled();
    }

    /// <summary>Updates the colliders whose meshes were changed in place.</summary>
    internal static void NoticeChanges()
    {
        if (noticed == Mesh.Changes) return;
        noticed = Mesh.Changes;
        foreach (var collider in All)
            if (collider.Mesh is { } mesh && mesh.Version != collider.version) collider.TakeVersion();
    }

    void TakeVersion()
    {
        version = Mesh?.Version ?? 0;
        Change();
    }

    [GameStart]
    internal static void Clear() => All.Clear();
}
