namespace Scamper.Engine;

/// <summary>An upright capsule that walks: it slides along walls, climbs slopes and steps, and stays on the ground where that falls away.
/// What it stands in does not hold it, unless that is no higher than a step. Neither turns nor scales of its object change it.</summary>
public sealed class CharacterController : Collider
{
    /// <summary>Below this, rounding would let the capsule slip into what it leans on.</summary>
    const float ThinnestSkin = 0.04f;

    static readonly List<Collider> Moved = [];

    readonly NearbySurfaces nearby;
    Footing footing;
    int moves;

    public CharacterController() => nearby = new(this);

    [Authored] public Vector3 Centre { get; set => Set(ref field, value); } = new(0, 6, 0);
    [Authored] public float Radius { get; set => Set(ref field, value); } = 1.8f;

    /// <summary>From end to end, the round caps included.</summary>
    [Authored] public float Height { get; set => Set(ref field, value); } = 12;

    /// <summary>The gap that is kept to everything solid.</summary>
    [Authored] public float SkinWidth { get; set => Set(ref field, value); } = 0.08f;

    /// <summary>The highest edge that is walked over.</summary>
    public float StepHeight = 2;

    /// <summary>The steepest slope that is walked on, in degrees.</summary>
    public float SlopeLimit = 50;

    /// <summary>Whether it stood on something at the end of the last move.</summary>
    public bool Grounded => footing.Grounded;

    /// <summary>Whether it touched something beside it during the last move.</summary>
    public bool TouchedSide { get; private set; }

    internal override bool IsWalker => true;
    internal float Skin => MathF.Max(SkinWidth, ThinnestSkin);
    internal Vector3 Foot => Centre - new Vector3(0, Height / 2, 0);

    /// <summary>The least y of the normal of walkable ground.</summary>
    internal float LeastFloorNormalY => MathF.Cos(SlopeLimit * Maths.Radians);

    /// <summary>The greatest change of ground height over a displacement.</summary>
    internal float MaxRise(Vector3 way) => MathF.Max(StepHeight, (way with { Y = 0 }).Length() * MathF.Tan(SlopeLimit * Maths.Radians));

    /// <summary>The capsule's core segment.</summary>
    internal Volume Axis(Vector3 foot) => new() { Centre = foot + new Vector3(0, Height / 2, 0), Y = new(0, MathF.Max(0, Height / 2 - Radius), 0) };

    internal override Volume VolumeFrom(Vector3 origin) => Axis(Owner.Position - origin + Foot) with { Radius = Radius + Skin };

    /// <summary>Moves by a displacement, as far as solid things allow. While it stands and does not rise, the upright part only presses it to
    /// the ground: the level part alone says how far it gets, uphill and downhill. Each solid collider that it touches is reported inside the
    /// call (<see cref="Component.OnTouched"/>). Where that moves this object or switches it off, the rest of the move is dropped.</summary>
    public void Move(Vector3 displacement)
    {
        if (!Live) return;
        moves++;
        var start = Owner.Position;
        nearby.Gather(start, displacement);
        footing = footing with { Place = default };
        TouchedSide = false;

        var horizontal = displacement with { Y = 0 };
        // The move leaves the ground only if it climbs clearly faster than the slope underfoot does.
        var rises = displacement.Y > footing.Climb(displacement) + 0.05f * horizontal.Length() + 1e-4f;
        // Substeps are shorter than the radius, so that the capsule cannot tunnel.
        var longest = 0.75f * Radius;
        var steps = Math.Clamp((int)MathF.Ceiling((Grounded && !rises ? horizontal : displacement).Length() / longest), 1, 1000);
        var step = displacement / steps;
        if (!rises) step.Y = MathF.Max(step.Y, -longest);
        for (; steps > 0; steps--)
            if (!Substep(start, step, rises)) return;
        Owner.Position = start + footing.Place;
    }

    /// <summary>Puts the object somewhere else: it enters what it stands in there, and nothing between.</summary>
    public void Teleport(Vector3 position)
    {
        moves++;
        footing = default;
        Owner.Position = position;
        Moved.Clear();
        Owner.GetAllBelow(Moved);
        foreach (var collider in Moved) TriggerPass.Displace(collider);
    }

    /// <summary>One substep. False if a contact handler has moved or deactivated the object.</summary>
    bool Substep(Vector3 start, Vector3 step, bool rises)
    {
        var last = footing;
        do
        {
            footing = Resolve(last, step, rises);
            if (!ReportTouches(start + footing.Place)) return false;
            // Colliders that a handler has hidden or made triggers no longer block, so the substep is resolved again.
        } while (nearby.SolidContacts.OpenSoftened());
        TouchedSide |= footing.Beside;
        return true;
    }

    bool ReportTouches(Vector3 place)
    {
        var move = moves;
        while (nearby.SolidContacts.TakeUnreported(out var touch))
        {
            Owner.Position = place;
            var placed = Owner.Position;
            touch.TellTo(Owner);
            if (move != moves || !Live || Owner.Position != placed) return false;
        }
        return true;
    }

    /// <summary>Resolves one substep: snaps to the ground and pushes out of walls.</summary>
    Footing Resolve(in Footing last, Vector3 step, bool rises)
    {
        var maxRise = MaxRise(step);
        var place = last.Place + step;
        var height = place.Y;
        // The lowest floor that it snaps to: one that stood follows the ground downhill, one that falls lands only on what it reaches.
        var lowest = rises ? height : last.Grounded ? MathF.Min(height, last.Place.Y - maxRise - last.Climb(-step)) : height - NearbySurfaces.Contact;
        for (var tries = 0; tries < 8; tries++)
        {
            var stands = nearby.FindFloor(place, last, maxRise, out var floor, out var normal) && floor >= lowest;
            place.Y = stands ? floor : height;
            if (!nearby.FindWall(place, last.Place, out var wayOut))
            {
                nearby.TouchAll(place, stands);
                return new(place, stands, normal, nearby.IsWallBeside);
            }
            place += wayOut;
            if (wayOut.Y >= 0) continue;
            // Under a ceiling there may be no room to stand.
            if (stands) break;
            lowest = height = place.Y;
        }
        // The capsule is wedged in, so only the vertical motion is kept.
        return step.X == 0 && step.Z == 0 ? last with { Grounded = !rises, Beside = true } : Resolve(last, new(0, step.Y, 0), rises);
    }
}

/// <summary>A controller's position and ground contact.</summary>
/// <param name="Place">Relative to the start of the move.</param>
/// <param name="Normal">The ground's normal.</param>
internal readonly record struct Footing(Vector3 Place, bool Grounded, Vector3 Normal, bool Beside)
{
    /// <summary>How far the ground underfoot rises along a way, whose own rise does not count.</summary>
    public float Climb(Vector3 way) => Grounded ? MathF.Max(0, -(Normal.X * way.X + Normal.Z * way.Z) / Normal.Y) : 0;
}
