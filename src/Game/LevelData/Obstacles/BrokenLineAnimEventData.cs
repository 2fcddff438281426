namespace Scamper.Game.LevelData;

/// <summary>What an obstacle does at a corner of its way.</summary>
public sealed class BrokenLineAnimEventData : IDataSerializable
{
    /// <summary>0 when its clip has ended, 1 at the corner.</summary>
    public int type;
    public string? animName;
    public float animSpeed;
    public bool loop;

    /// <summary>The speed from this corner on.</summary>
    public float moveSpeed;

    /// <summary>Whether the event happens only once.</summary>
    public bool isExpend;
}

public sealed class BrokenLineAnimEventFactory : DefaultDataSerializableFactory<BrokenLineAnimEventData>;
