using System.Runtime.InteropServices;

namespace Scamper.Engine;

/// <summary>What a ray has hit.</summary>
public readonly record struct RayHit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance)
{
    public SceneObject Object => Collider.Owner;

    /// <summary>The mesh, where the collider is one.</summary>
    public Mesh? Mesh => (Collider as MeshCollider)?.Mesh;
}

/// <summary>Ray casts and overlap queries. They see every earlier change, also one made in the same call.</summary>
public static class Physics
{
    /// <summary>An endless ray ends here.</summary>
    const float Farthest = 100_000;

    static readonly List<Collider> Near = [];

    /// <summary>The nearest collider along a ray. A ray that starts inside one does not hit it.</summary>
    /// <param name="layers">The mask of the layers that count.</param>
    /// <param name="triggers">Whether triggers count too.</param>
    /// <param name="ignored">An object that the ray passes through with all below it, such as the one that asks.</param>
    public static bool Ray(
        Vector3 from, Vector3 direction, float length, out RayHit hit, int layers = Layers.All, bool triggers = true, SceneObject? ignored = null)
    {
        length = MathF.Min(length, Farthest);
        var way = direction.Normalized() * length;
        hit = default;
        var nearest = float.MaxValue;
        foreach (var collider in Find(Bounds.Empty.With(from).With(from + way)))
        {
            if (!Counts(collider, layers, triggers) || collider.BelongsTo(ignored)) continue;
            if (!collider.Ray(from, way, out var impact) || impact.Time >= nearest) continue;
            nearest = impact.Time;
            hit = new(collider, from + way * nearest, impact.Normal, length * nearest);
        }
        return nearest <= 1;
    }

    /// <summary>Adds every collider that overlaps a sphere.</summary>
    public static void Overlap(Vector3 centre, float radius, List<Collider> found, int layers = Layers.All, bool triggers = true)
    {
        Volume ball = new() { Radius = radius };
        foreach (var collider in Find(new(centre - new Vector3(radius), centre + new Vector3(radius))))
            if (Counts(collider, layers, triggers) && collider.Overlaps(ball, centre)) found.Add(collider);
    }

    static ReadOnlySpan<Collider> Find(Bounds box)
    {
        Near.Clear();
        Broadphase.Find(box, Near);
        return CollectionsMarshal.AsSpan(Near);
    }

    static bool Counts(Collider collider, int layers, bool triggers) =>
        (layers & 1 << collider.Owner.Layer) != 0 && (triggers || !collider.IsTrigger);
}
