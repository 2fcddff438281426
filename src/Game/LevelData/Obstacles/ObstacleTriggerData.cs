/*
 * Stores a box volume, its delayed actions and the camera settings that those actions refer to by
 * name.
 */
namespace Scamper.Game.LevelData;

/// <summary>A volume in which several things happen one after another.</summary>
public sealed class ObstacleTriggerData : IDataSerializable
{
    public int containerId;
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public Vector3 colCenter, colSize;
    [DataSerializable(factory = typeof(ExecuteConfigDataFactory), visible = false)] public ExecuteConfigData[]? executeConfigs = [];
    /// <summary>
    /// Null in a new record, whereas executeConfigs starts as an empty array, so this one needs a
    /// null check.
    /// </summary>
    [DataSerializable(factory = typeof(CameraParamDataFactory), visible = false)] public CameraParamData[]? cameraParams;
}

public sealed class ObstacleTriggerDataFactory : DefaultDataSerializableFactory<ObstacleTriggerData>;
