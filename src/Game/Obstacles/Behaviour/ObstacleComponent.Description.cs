using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Converts between the obstacle and its description in a road.</summary>
public sealed partial class ObstacleComponent
{
    /// <summary>The activation distance that a stored value of 1 stands for.</summary>
    const float UsualActiveDistance = 35;

    public void Deserialize(ObstacleComponentFieldInfo info)
    {
        // A rotation or a scale that was never stored counts as identity.
        Owner.SetLocalPose(info.localPosition, info.localRotation.OrIdentity());
        Owner.LocalScale = info.localScale == Vector3.Zero ? Vector3.One : info.localScale;
        Mover?.Deserialize(info, Owner);
        if (IsScripted) return;
        triggerData.Deserialize(info, triggerResult);
        random = info.random;
        randomRate = info.randomRate;
        cameraShakeID = info.cameraShakeID;
        isRender = info.isRender;
        resurrentType = info.resurrentType;
        if (resurrectionPoint.Alive()) resurrectionPoint.LocalPosition = info.resurrectPos;
        animType = info.animType;
        animClip = info.animClip;
        activeAnimClip = info.activeAnimClip;
        idleAnimNames = info.idleAnimNames;
        standDelay = info.standDelay;
        minRandomTime = info.minRandomTime;
        maxRandomTime = info.maxRandomTime;
        activeAnimDis = info.activeAnimDis == 1 ? UsualActiveDistance : info.activeAnimDis;
        isActiveTargetEffect = info.isActiveTargetEffect;
        activeParticleDis = info.activeParticleDis;
        cameraParamType = info.cameraParamType;
        if (cameraParamType == CameraParamType.替换相机参数加自动恢复 && info.cameraParameterRecorderData is { } camera)
            Owner.GetOrAdd<CameraParameterRecorder>().ReadSettings(camera);
        skillProtected = info.skillProtected;
        useOwnShowDistance = info.useOwnShowDistance;
        showDistance = info.showDistance;
    }

    public ObstacleComponentFieldInfo Serialized() => ObstacleComponentFieldInfo.CreateObstacleComponentInfo(this);
}
