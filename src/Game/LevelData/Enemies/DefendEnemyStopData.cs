/*
 * Holds the plain settings of one stopping place, stored field by field; keys missing from a file
 * leave zero or false.
 */
namespace Scamper.Game.LevelData;

/// <summary>A place where defending enemies stop.</summary>
public sealed class DefendEnemyStopData : IDataSerializable
{
    public int maxEnemyCount;
    public Vector3 localPosition;
    public bool justStopPlayer;
    public float distance, stopPlayerTime;
    public bool isPauseEnemy;
}

public sealed class DefendEnemyStopFactory : DefaultDataSerializableFactory<DefendEnemyStopData>;
