namespace Scamper.Game.Spawning;

/// <summary>Base of all objects that the pool lends by kind and number.</summary>
public abstract class SpawnBase : Component
{
    public SpawnType type;
    public int spawnID = 1;
    public float duration;

    /// <summary>The chance that it is shown.</summary>
    public float showRate = 1;
}
