using Scamper.Game.LevelData;
using Scamper.Game.Obstacles;
using Scamper.Game.Spawning;

namespace Scamper.Game.Runner;

/// <summary>Whether a recorder belongs to one obstacle plan or to the whole road.</summary>
public enum CameraRecorderType { 仅适用当前障碍方案, 适用于所有障碍方案 }

/// <summary>A trigger that replaces the follow camera's settings, or restores them. It works once each time that its road is laid.</summary>
public sealed class CameraParameterRecorder : Component
{
    public CameraRecorderType type;
    public float distance = 10, height = 5, shiftAngle;
    public float rotationDamping = 3, distanceDamping = 10, heightDamping = 3;

    /// <summary>Sends the camera back. Only the dampings count then.</summary>
    public bool restoreParam;

    bool isActived;

    protected override void OnEnabled() => isActived = false;

    /// <summary>A recorder that belongs to an obstacle is triggered by that obstacle instead.</summary>
    protected override void OnEntered(Collider other)
    {
        if (isActived || !other.IsRunnerBody()) return;
        if (Owner.Get<ObstacleComponent>() is not null || Owner.Get<BuildComponent>() is not null) return;
        isActived = true;
        UpdateCameraParameter();
    }

    /// <summary>Called by the obstacle that the record belongs to.</summary>
    public void TriggerResult() => UpdateCameraParameter();

    public void UpdateCameraParameter()
    {
        if (restoreParam) RestoreCameraParam();
        else CameraFollow.self?.ReplaceCameraParam(ToParam());
    }

    public void RestoreCameraParam() => CameraFollow.self?.RestoreCameraParam(ToParam());

    CameraParam ToParam() => new()
    {
        distance = distance, height = height, shiftAngle = shiftAngle,
        rotationDamping = rotationDamping, distanceDamping = distanceDamping, heightDamping = heightDamping,
    };

    public CameraParameterRecorderData Serialize() => new()
    {
        name = Owner.Name, localPosition = Owner.LocalPosition, localRotation = Owner.LocalRotation, localScale = Owner.LocalScale,
        type = (int)type, distance = distance, height = height, shiftAngle = shiftAngle,
        rotationDamping = rotationDamping, distanceDamping = distanceDamping, heightDamping = heightDamping, restoreParam = restoreParam,
    };

    public void Deserialize(CameraParameterRecorderData data)
    {
        Owner.Name = data.name ?? "";
        Owner.SetLocalPose(data.localPosition, data.localRotation, data.localScale);
        type = (CameraRecorderType)data.type;
        ReadSettings(data);
    }

    /// <summary>Takes only what the camera is to do. An obstacle that carries a recorder keeps its own name and place.</summary>
    public void ReadSettings(CameraParameterRecorderData data)
    {
        restoreParam = data.restoreParam;
        distance = data.distance;
        height = data.height;
        shiftAngle = data.shiftAngle;
        rotationDamping = data.rotationDamping;
        distanceDamping = data.distanceDamping;
        heightDamping = data.heightDamping;
    }
}
