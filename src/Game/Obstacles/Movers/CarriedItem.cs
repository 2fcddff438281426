using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Game.Obstacles;

/// <summary>The item that a polyline obstacle holds or has thrown. It is leased, since it may go back to the pool by itself and be lent to others.</summary>
sealed class CarriedItem
{
    SpawnLease lease;
    bool isItemFall;
    Vector3 inertiaDir;

    // The downward speed, and the height of the item's origin above the bottom of its collider.
    float curStartSpeed, offset_y;

    public bool IsThere => lease.Object is not null;

    SceneObject? Item => SpawnManager.Instance?.Leased(lease);

    /// <summary>Takes an item from the pool, as new, and puts it into a holder. False if the pool has no such template.</summary>
    public bool Borrow(SpawnType kind, int number, SceneObject holder, bool isCollectable)
    {
        Putback();
        if (SpawnManager.Instance is not { } pool || pool.GetSpawnObject(kind, number) is not { } item) return false;
        lease = pool.LeaseOf(item);
        item.AttachTo(holder);
        item.LocalScale = Vector3.One;
        item.Active = true;
        item.Get<ObstacleComponent>()?.Init();
        item.Get<PickupSpawn>()?.Init(isCollectable);
        offset_y = item.GetBelow<Collider>(inactiveToo: true) switch
        {
            BoxCollider { IsTrigger: true } box => (box.Size.Y / 2 - box.Centre.Y) * box.Owner.Scale.Y,
            SphereCollider { IsTrigger: true } ball => (ball.Radius - ball.Centre.Y) * ball.Owner.Scale.Y,
            _ => 0,
        };
        return true;
    }

    public void LetGo(float downwardSpeed, Vector3 heading)
    {
        if (Item is not { } item) return;
        item.Parent = null;
        isItemFall = true;
        curStartSpeed = downwardSpeed;
        inertiaDir = heading;
    }

    /// <summary>Lets a thrown item fall by one frame, until it rests on the ground.</summary>
    /// <param name="drifts">Whether it goes along the throw at the runner's speed.</param>
    public void Fall(float gravity, bool drifts)
    {
        if (!isItemFall || Item is not { } item) return;
        var drop = (curStartSpeed + gravity * Clock.Delta / 2) * Clock.Delta;
        curStartSpeed += gravity * Clock.Delta;
        isItemFall = !Physics.Ray(item.Position - Maths.Up * offset_y, -Maths.Up, drop, out var hit, Layers.Mask("Ground"));
        var drift = drifts ? inertiaDir * ((PlayerControl.self?.curSpeed ?? 0) * Clock.Delta) : Vector3.Zero;
        item.Position = isItemFall ? item.Position - Maths.Up * drop + drift : hit.Point + Maths.Up * offset_y;
    }

    public void Putback()
    {
        var returned = lease;
        lease = default;
        isItemFall = false;
        SpawnManager.Instance?.Putback(returned);
    }
}
