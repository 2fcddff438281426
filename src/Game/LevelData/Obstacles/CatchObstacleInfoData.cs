namespace Scamper.Game.LevelData;

/// <summary>Where an obstacle holds what it has caught; the rotation is in degrees.</summary>
public sealed class CatchObstacleInfoData : IDataSerializable
{
    public Vector3 localPosition, localRotation, localScale;
}

public sealed class CatchObstacleInfoFactory : DefaultDataSerializableFactory<CatchObstacleInfoData>;
