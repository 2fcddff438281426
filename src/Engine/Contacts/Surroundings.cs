using System.Runtime.InteropServices;

namespace Scamper.Engine;

/// <summary>The solid things near the way of a controller, as seen from where its foot is when the move begins.</summary>
internal sealed class Surroundings(CharacterController self)
{
    /// <summary>Closer than this, beyond the skin, counts as touching.</summary>
    public const float Contact = 0.05f;

    const float Tolerance = 1e-3f;

    /// <summary>What points further down than this is a ceiling.</summary>
    const float Overhead = -0.7f;

    struct Solid(Collider collider)
    {
        public readonly Collider Collider = collider;

        /// <summary>Set on what does not hold the controller in this move.</summary>
        public bool Open;

        public bool Touched, Told;
        public SolidTouch Touch;
    }

    readonly List<Collider> near = [];
    readonly List<Solid> solids = [];
    readonly List<Surface> surfaces = [];
    readonly List<Triangle> triangles = [];
    Vector3 origin;

    float Reach => self.Radius + self.Skin;

    /// <summary>Collects what a move can come to touch.</summary>
    public void Gather(Vector3 start, Vector3 displacement)
    {
        origin = start + self.Foot;
        near.Clear();
        solids.Clear();
        surfaces.Clear();
        var body = self.VolumeFrom(origin);
        var upright = self.StepHeight + self.Stair(displacement) + Contact;
        var room = body.Bounds.Swept(displacement).Grown(new(Contact, upright, Contact));
        ColliderTree.Find(new(room.Min + origin, room.Max + origin), near);
        body.Radius = self.Radius;
        foreach (var collider in CollectionsMarshal.AsSpan(near))
        {
            if (collider.IsTrigger || collider.BelongsTo(self.Owner) || self.BelongsTo(collider.Owner)) continue;
            if (Layers.AreApart(collider.Owner.Layer, self.Owner.Layer)) continue;
            solids.Add(new(collider));
            if (collider is MeshCollider mesh) AddMesh(mesh, room);
            else AddVolume(collider.VolumeFrom(origin), body);
        }
    }

    /// <summary>The highest floor at a place that is no more than a stair above the ground on which the controller stood last.</summary>
    public bool FindFloor(Vector3 foot, in Footing last, float stair, out float floor, out Vector3 normal)
    {
        floor = float.MinValue;
        normal = Maths.Up;
        float reach = Reach, level = self.Level;
        foreach (ref var surface in CollectionsMarshal.AsSpan(surfaces))
        {
            surface.Floor = float.MinValue;
            var (min, max) = surface.Bounds;
            if (foot.X < min.X - reach || foot.X > max.X + reach || foot.Z < min.Z - reach || foot.Z > max.Z + reach) continue;
            if (solids[surface.Solid].Open || !surface.Carries(foot, reach, level, out var height, out var contact, out var upwards)) continue;
            if (contact.Y > last.Place.Y + stair + last.Climb(contact - last.Place)) continue;
            surface.Floor = height - self.Radius;
            if (surface.Floor > floor) (floor, normal) = (surface.Floor, upwards);
        }
        return floor > float.MinValue;
    }

    /// <summary>The wall or ceiling that the body reaches deepest into, as the way out of it. False where nothing is in the way.</summary>
    /// <param name="last">Where the foot was before.</param>
    public bool FindWall(Vector3 foot, Vector3 last, out Vector3 wayOut)
    {
        wayOut = default;
        float reach = Reach, level = self.Level, deepest = Tolerance;
        var axis = self.Axis(foot);
        var room = axis.Bounds.Grown(new(reach + Contact));
        var all = CollectionsMarshal.AsSpan(surfaces);
        var wall = -1;
        for (var i = 0; i < all.Length; i++)
        {
            ref var surface = ref all[i];
            surface.Away = default;
            if (solids[surface.Solid].Open || !surface.Bounds.Touches(room) || surface.Shape.Normal.Y >= level) continue;
            // What the axis itself goes through he was put into: it lets him go.
            if (!axis.IsApartFrom(surface.Shape, out var point, out var way)) continue;
            var away = way.Normalized();
            var depth = reach + surface.Radius - way.Length();
            if (depth < -Contact || (surface.Radius == 0 ? Vector3.Dot(away, surface.Shape.Normal) < Tolerance : away.Y >= level)) continue;
            (surface.Away, surface.Contact) = (away, point + away * surface.Radius);
            if (depth <= deepest) continue;
            depth -= Excess(surface, self.Axis(last));
            if (depth <= deepest) continue;
            (wall, deepest) = (i, depth);
            wayOut = WayOut(away, depth);
        }
        if (wall < 0) return false;
        // Only this one was reached; others may stand behind it.
        Touch(all[wall].Solid, all[wall].Contact, all[wall].Away);
        return true;
    }

    /// <summary>Notes all that is touched at the place that was looked at last.</summary>
    /// <param name="beside">Whether a wall is among it.</param>
    public void TouchAll(Vector3 foot, bool stands, out bool beside)
    {
        beside = false;
        foreach (ref var surface in CollectionsMarshal.AsSpan(surfaces))
        {
            if (stands && surface.Floor > foot.Y - Contact) Touch(surface.Solid, foot, Maths.Up);
            if (surface.Away == default) continue;
            Touch(surface.Solid, surface.Contact, surface.Away);
            beside |= surface.Away.Y > Overhead;
        }
    }

    /// <summary>How deep the body was in a wall before, but for a little by which it is let out again. Nobody is thrown out of a wall
    /// that he was put into, or that he comes through from behind.</summary>
    float Excess(in Surface surface, in Volume axis)
    {
        if (!axis.IsApartFrom(surface.Shape, out _, out var way) || Vector3.Dot(way, surface.Shape.Normal) < 0) return float.MaxValue;
        return MathF.Max(0, Reach + surface.Radius - way.Length() - Contact);
    }

    /// <summary>Down from a ceiling, and sideways from a wall.</summary>
    Vector3 WayOut(Vector3 away, float depth)
    {
        if (away.Y <= Overhead) return new(0, depth / away.Y, 0);
        var side = away with { Y = 0 };
        return side.Normalized() * MathF.Min(depth / MathF.Max(side.Length(), Tolerance), Reach);
    }

    /// <summary>The next solid thing that was touched and not yet told of.</summary>
    public bool TakeNews(out SolidTouch touch)
    {
        foreach (ref var solid in CollectionsMarshal.AsSpan(solids))
        {
            if (!solid.Touched || solid.Told) continue;
            solid.Told = true;
            touch = solid.Touch;
            // Those who were told before may have hidden it.
            if (IsSolid(solid.Collider)) return true;
        }
        touch = default;
        return false;
    }

    /// <summary>Lets go of what is no longer solid. False where all is as it was.</summary>
    public bool Soften()
    {
        var changed = false;
        foreach (ref var solid in CollectionsMarshal.AsSpan(solids))
        {
            if (solid.Open || IsSolid(solid.Collider)) continue;
            solid.Open = changed = true;
        }
        return changed;
    }

    static bool IsSolid(Collider collider) => collider.Live && !collider.IsTrigger;

    void Touch(int place, Vector3 point, Vector3 normal)
    {
        ref var solid = ref CollectionsMarshal.AsSpan(solids)[place];
        if (solid.Touched) return;
        solid.Touched = true;
        solid.Touch = new(solid.Collider, origin + point, normal);
    }

    void AddMesh(MeshCollider mesh, Bounds room)
    {
        triangles.Clear();
        mesh.Find(room, origin, triangles);
        foreach (var triangle in CollectionsMarshal.AsSpan(triangles)) surfaces.Add(new(solids.Count - 1, triangle));
    }

    void AddVolume(Volume volume, in Volume body)
    {
        var first = surfaces.Count;
        if (volume.Radius > 0) surfaces.Add(new(solids.Count - 1, new(volume.Centre - volume.Y, volume.Centre + volume.Y, volume.Centre + volume.Y), volume.Radius));
        else
        {
            AddFaces(volume.Centre, volume.X, volume.Y, volume.Z);
            AddFaces(volume.Centre, volume.Y, volume.Z, volume.X);
            AddFaces(volume.Centre, volume.Z, volume.X, volume.Y);
        }
        if (!volume.Overlaps(body)) return;

        // He stands in it. What is no higher than a step lifts him; all else lets him go.
        Touch(solids.Count - 1, default, default);
        foreach (ref var surface in CollectionsMarshal.AsSpan(surfaces)[first..])
            if (surface.Carries(default, Reach, self.Level, out _, out var contact, out _) && contact.Y <= self.StepHeight) return;
        CollectionsMarshal.AsSpan(solids)[^1].Open = true;
    }

    /// <summary>The two sides of a box that a half edge points at, both looking outwards.</summary>
    void AddFaces(Vector3 centre, Vector3 outwards, Vector3 along, Vector3 across)
    {
        if (Vector3.Dot(Vector3.Cross(along, across), outwards) < 0) across = -across;
        AddFace(centre + outwards, along, across);
        AddFace(centre - outwards, across, along);
    }

    void AddFace(Vector3 middle, Vector3 along, Vector3 across)
    {
        Vector3 a = middle - along - across, b = middle + along - across, c = middle + along + across, d = middle - along + across;
        AddHalf(new(a, b, c));
        AddHalf(new(a, c, d));
    }

    void AddHalf(Triangle half)
    {
        if (half.Normal != Vector3.Zero) surfaces.Add(new(solids.Count - 1, half));
    }
}
