using System.Runtime.InteropServices;

namespace Scamper.Engine;

/// <summary>A simple rigid body under gravity and forces. Solid colliders stop it and are reported (<see cref="Component.OnTouched"/>), also where
/// other code moves it into them between two steps.</summary>
public sealed class ThrownBody : Component
{
    /// <summary>The skin between the body and what it rests on.</summary>
    const float Gap = 0.05f;

    readonly List<Collider> near = [];
    Vector3 force, last;
    Collider? touched;

    public float Mass = 1;
    public float Gravity = 98;

    /// <summary>While this is set nothing moves the object but other code.</summary>
    public bool IsKinematic;

    public Vector3 Velocity;

    /// <summary>Pushes for one fixed step.</summary>
    public void Push(Vector3 force) => this.force += force;

    protected internal override void OnEnabled() => last = Owner.Position;

    protected internal override void OnFixedStep()
    {
        if (!IsKinematic)
        {
            Velocity += (force / Mass - new Vector3(0, Gravity, 0)) * Clock.FixedStep;
            Fly(Owner.Position + Velocity * Clock.FixedStep);
        }
        force = default;
        last = Owner.Position;
    }

    void Fly(Vector3 target)
    {
        var path = target - last;
        var first = FindObstacle(path, out var impact);
        if (first is null || impact.Normal == Vector3.Zero) Owner.Position = target;
        else
        {
            Owner.Position = last + path * impact.Time + impact.Normal * Gap;
            Velocity -= impact.Normal * MathF.Min(0, Vector3.Dot(Velocity, impact.Normal));
        }
        if (first is not null && first != touched) new SolidTouch(first, last + impact.Point, impact.Normal).TellTo(Owner);
        touched = first;
    }

    Collider? FindObstacle(Vector3 path, out Impact first)
    {
        first = new(float.MaxValue, default, default);
        if (Owner.GetBelow<Collider>() is not { IsTrigger: false } own) return null;
        Collider? found = null;
        var body = own.VolumeFrom(Owner.Position);
        near.Clear();
        var room = body.Bounds.Swept(path);
        Broadphase.Find(new(room.Min + last, room.Max + last), near);
        foreach (var collider in CollectionsMarshal.AsSpan(near))
        {
            if (collider.IsTrigger || collider.BelongsTo(Owner) || !own.CanMeet(collider)) continue;
            if (!collider.Meets(body, path, last, out var impact) || impact.Time >= first.Time) continue;
            (found, first) = (collider, impact);
        }
        return found;
    }
}
