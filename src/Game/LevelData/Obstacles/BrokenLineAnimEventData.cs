namespace Scamper.Game.LevelData;

/// <summary>An entry in the clip sequence of a polyline obstacle.</summary>
public sealed class BrokenLineAnimEventData : IDataSerializable
{
    /// <summary>The next entry starts 0 when the clip has ended, 1 at the next corner.</summary>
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
