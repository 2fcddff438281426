/*
 * Holds the settings stored for crossType 4, with initial values that apply where keys are
 * missing.
 */
namespace Scamper.Game.LevelData;

/// <summary>An enemy that stands still.</summary>
public sealed class StaticEnemyBaseData : IDataSerializable
{
    public float[]? backDistance = [40, 50];
    public float meetSpeed = 20;
}

public sealed class StaticEnemyFactory : DefaultDataSerializableFactory<StaticEnemyBaseData>;
