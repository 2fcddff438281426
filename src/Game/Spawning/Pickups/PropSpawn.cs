namespace Scamper.Game.Spawning;

/// <summary>A power-up on the road, as the pool lends it. Another component on the same object gives it its effect.</summary>
public sealed class PropSpawn : Component
{
    public TypeProp propType;
    public int spawnID;
    public float showRate;

    bool isTriggered;

    public PropSpawnInfo Serialize() => new()
    {
        localPosition = Owner.LocalPosition,
        localRotation = Owner.LocalRotation,
        localScale = Owner.LocalScale,
        spawnID = spawnID,
        colliderRadius = Owner.Get<SphereCollider>()?.Radius ?? 1,
        showRate = showRate,
    };

    public void DeSerialize(PropSpawnInfo info)
    {
        Owner.SetLocalPose(info.localPosition, info.localRotation, info.localScale);
        if (Owner.Get<SphereCollider>() is { } ball) ball.Radius = info.colliderRadius;
        showRate = info.showRate;
        isTriggered = false;
    }

    /// <summary>Takes it off the road, once.</summary>
    public void GetProp()
    {
        if (isTriggered) return;
        isTriggered = true;
        SpawnManager.Instance?.PutbackSpawnObject(Owner);
    }
}
