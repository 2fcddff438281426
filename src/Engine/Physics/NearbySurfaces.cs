using System.Runtime.InteropServices;

namespace Scamper.Engine;

/// <summary>The floors, walls and ceilings near one move of a controller, relative to its foot at the start.</summary>
internal sealed class NearbySurfaces(CharacterController self)
{
    /// <summary>Closer than this, beyond the skin, counts as touching.</summary>
    public const float Contact = 0.05f;

    const float Tolerance = 1e-3f;

    /// <summary>A contact normal whose y is below this belongs to a ceiling.</summary>
    const float Overhead = -0.7f;

    readonly List<Collider> near = [];
    readonly List<Surface> surfaces = [];
    readonly List<Triangle> triangles = [];
    Vector3 origin;

    public SolidContacts SolidContacts { get; } = new();

    /// <summary>Whether the last tested position touches a wall.</summary>
    public bool IsWallBeside { get; private set; }

    float Reach => self.Radius + self.Skin;

    /// <summary>Collects what a move can come to touch.</summary>
    public void Gather(Vector3 start, Vector3 displacement)
    {
        origin = start + self.Foot;
        near.Clear();
        surfaces.Clear();
        SolidContacts.Clear();
        var body = self.VolumeFrom(origin);
        var upright = self.StepHeight + self.MaxRise(displacement) + Contact;
        var room = body.Bounds.Swept(displacement).Grown(new(Contact, upright, Contact));
        Broadphase.Find(new(room.Min + origin, room.Max + origin), near);
        foreach (var collider in CollectionsMarshal.AsSpan(near))
        {
            if (collider.IsTrigger || !self.CanMeet(collider)) continue;
            var solid = SolidContacts.Add(collider);
            if (collider is MeshCollider mesh) AddMesh(solid, mesh, room);
            else AddVolume(solid, collider.VolumeFrom(origin), body with { Radius = self.Radius });
        }
    }

    /// <summary>The highest floor at a place that is no more than the given rise above the ground on which the controller stood last.</summary>
    public bool FindFloor(Vector3 foot, in Footing last, float maxRise, out float floor, out Vector3 normal)
    {
        floor = float.MinValue;
        normal = Maths.Up;
        float reach = Reach, leastNormalY = self.LeastFloorNormalY;
        foreach (ref var surface in CollectionsMarshal.AsSpan(surfaces))
        {
            surface.Floor = float.MinValue;
            var (min, max) = surface.Bounds;
            if (foot.X < min.X - reach || foot.X > max.X + reach || foot.Z < min.Z - reach || foot.Z > max.Z + reach) continue;
            if (SolidContacts.IsOpen(surface.Solid) || !surface.Carries(foot, reach, leastNormalY, out var height, out var contact, out var upwards)) continue;
            if (contact.Y > last.Place.Y + maxRise + last.Climb(contact - last.Place)) continue;
            surface.Floor = height - self.Radius;
            if (surface.Floor > floor) (floor, normal) = (surface.Floor, upwards);
        }
        return floor > float.MinValue;
    }

    /// <summary>Finds the deepest penetration of a wall or ceiling, as the vector that resolves it. False if there is none.</summary>
    /// <param name="last">Where the foot was before.</param>
    public bool FindWall(Vector3 foot, Vector3 last, out Vector3 wayOut)
    {
        wayOut = default;
        IsWallBeside = false;
        float reach = Reach, leastNormalY = self.LeastFloorNormalY, deepest = Tolerance;
        var axis = self.Axis(foot);
        var room = axis.Bounds.Grown(new(reach + Contact));
        var all = CollectionsMarshal.AsSpan(surfaces);
        var wall = -1;
        for (var i = 0; i < all.Length; i++)
        {
            ref var surface = ref all[i];
            surface.Away = default;
            if (SolidContacts.IsOpen(surface.Solid) || !surface.Bounds.Touches(room) || surface.Shape.Normal.Y >= leastNormalY) continue;
            var (away, depth) = Penetration(surface, axis, out surface.Contact);
            if (depth < -Contact) continue;
            surface.Away = away;
            if (!surface.Blocks(away, leastNormalY)) continue;
            IsWallBeside |= away.Y > Overhead;
            if (depth <= deepest) continue;
            depth -= ToleratedDepth(surface, self.Axis(last));
            if (depth <= deepest) continue;
            (wall, deepest) = (i, depth);
            wayOut = WayOut(away, depth);
        }
        if (wall < 0) return false;
        // Only this one was reached; others may stand behind it.
        Touch(all[wall], all[wall].Contact, all[wall].Away);
        return true;
    }

    /// <summary>Records all contacts of the last tested position.</summary>
    public void TouchAll(Vector3 foot, bool stands)
    {
        foreach (ref var surface in CollectionsMarshal.AsSpan(surfaces))
        {
            if (stands && surface.Floor > foot.Y - Contact) Touch(surface, foot, Maths.Up);
            if (surface.Away != default) Touch(surface, surface.Contact, surface.Away);
        }
    }

    void Touch(in Surface surface, Vector3 point, Vector3 normal) => SolidContacts.Touch(surface.Solid, origin + point, normal);

    /// <summary>The penetration of the capsule around an axis into a surface: its direction and depth.</summary>
    (Vector3 Away, float Depth) Penetration(in Surface surface, in Volume axis, out Vector3 contact)
    {
        // An axis that crosses the surface was teleported there, so the separating direction is unknown.
        if (!axis.IsApartFrom(surface.Shape, out contact, out var way)) return (-surface.Shape.Normal, Reach);
        var away = way.Normalized();
        contact += away * surface.Radius;
        return (away, Reach + surface.Radius - way.Length());
    }

    /// <summary>The penetration that existed before the move, less a little. It is tolerated, so that a controller placed inside a wall, or entering from
    /// behind, is not flung out.</summary>
    float ToleratedDepth(in Surface surface, in Volume axis)
    {
        var (away, depth) = Penetration(surface, axis, out _);
        return surface.Radius > 0 || surface.Blocks(away, self.LeastFloorNormalY) ? MathF.Max(0, depth - Contact) : float.MaxValue;
    }

    /// <summary>The depenetration vector: down from a ceiling, sideways from a wall.</summary>
    Vector3 WayOut(Vector3 away, float depth)
    {
        if (away.Y <= Overhead) return new(0, depth / away.Y, 0);
        var side = away with { Y = 0 };
        return side.Normalized() * MathF.Min(depth / MathF.Max(side.Length(), Tolerance), Reach);
    }

    void AddMesh(int solid, MeshCollider mesh, Bounds room)
    {
        triangles.Clear();
        mesh.Find(room, origin, triangles);
        foreach (var triangle in CollectionsMarshal.AsSpan(triangles)) surfaces.Add(new(solid, triangle));
    }

    void AddVolume(int solid, in Volume volume, in Volume body)
    {
        var first = surfaces.Count;
        Surface.AddAll(solid, volume, surfaces);
        if (!volume.Overlaps(body)) return;

        // The controller starts inside this collider. One no higher than a step lifts it; any other does not block.
        SolidContacts.Touch(solid, origin, default);
        foreach (ref var surface in CollectionsMarshal.AsSpan(surfaces)[first..])
            if (surface.Carries(default, Reach, self.LeastFloorNormalY, out _, out var contact, out _) && contact.Y <= self.StepHeight) return;
        SolidContacts.Open(solid);
    }
}
