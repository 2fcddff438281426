namespace Scamper.Game.Spawning;

/// <summary>What can be taken from the pool by its kind and number.</summary>
public abstract class SpawnBase : Component
{
    public SpawnType type;
    public int spawnID = 1;
    public float duration;

    /// <summary>The chance that it is shown.</summary>
    public float showRate = 1;
}
