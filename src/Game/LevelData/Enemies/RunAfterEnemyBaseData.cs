/*
 * Holds the settings stored for an enemy whose crossType is 2; missing keys leave backDistance at
 * 40 and 50 and meetSpeed at 20.
 */
namespace Scamper.Game.LevelData;

/// <summary>An enemy that runs after the runner.</summary>
public sealed class RunAfterEnemyBaseData : IDataSerializable
{
    public float stillDuration, stillDistance;
    public float moveSpeed, runSpeed;
    public float[]? backDistance = [40, 50];
    public float meetSpeed = 20;
    public bool isHurtAlongTrack;
}

public sealed class RunAfterEnemyFactory : DefaultDataSerializableFactory<RunAfterEnemyBaseData>;
