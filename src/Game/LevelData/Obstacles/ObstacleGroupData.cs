/*
 * Gathers all that one plan places on a segment into separate arrays, any of which may be null.
 * RecordFields passes them in declaration order, each with an instance of the factory that its
 * attribute names.
 */
namespace Scamper.Game.LevelData;

/// <summary>One obstacle plan of a segment.</summary>
public sealed class ObstacleGroupData : IDataSerializable
{
    [DataSerializable(factory = typeof(ObstacleComponentFieldInfoFactory), visible = false)] public ObstacleComponentFieldInfoData[]? obstacleInfoList;
    /// <summary>
    /// An obstacle in obstacleInfoList belongs to the entry here with the same containerId.
    /// </summary>
    [DataSerializable(factory = typeof(ObstacleContainerFieldInfoFactory), visible = false)] public ObstacleContainerFieldInfoData[]? obstacleContainerList;
    [DataSerializable(factory = typeof(PropSpawnInfoFactory), visible = false)] public PropSpawnInfoData[]? propSpawnInfos;
    [DataSerializable(factory = typeof(PickupSpawnGroupFactory), visible = false)] public PickupSpawnGroupData[]? pickupGroups;
    [DataSerializable(factory = typeof(CameraParameterRecorderFactory), visible = false)] public CameraParameterRecorderData[]? cameraParameterRecord;
}

public sealed class ObstacleGroupFactory : DefaultDataSerializableFactory<ObstacleGroupData>;
