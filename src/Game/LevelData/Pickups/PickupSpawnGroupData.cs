namespace Scamper.Game.LevelData;

/// <summary>A group of pickups.</summary>
public sealed class PickupSpawnGroupData : IDataSerializable
{
    public string? name;

    /// <summary>The obstacle container that the group follows.</summary>
    public int containerId;
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;

    /// <summary>0 along a curve, 1 at points placed by hand.</summary>
    public int spawnGroupType;
    public Vector3[]? position;

    /// <summary>What is collected: 0 an obstacle, 1 a collectible, 2 a prop, and its number in the object pool.</summary>
    public int spawnType, spawnID;
    public float fruitRate;
    public bool isAllFruit;
    public int minFruitIndex, maxFruitIndex;
    public bool isTriggerCreate;
    public Vector3[]? splinePointsPos;

    /// <summary>When the group appears: 0 at the usual distance, 1 at its own, 2 when the runner enters its volume.</summary>
    public int spawnGroupTriggerType;

    /// <summary>0 all at once, 1 one after another.</summary>
    public int spawnGroupShowType;

    /// <summary>0 in place, 1 falling evenly, 2 on a parabola.</summary>
    public int spawnGroupEffectType;
    public float distance, interval;
    public float startSpeed, height, time, shift, forward;
    public Vector3 colliderCenter, colliderSize;
    public bool isAutoAbsorb;
}

public sealed class PickupSpawnGroupFactory : DefaultDataSerializableFactory<PickupSpawnGroupData>;
