using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Describes an obstacle that an author has placed in a scene.</summary>
public sealed partial class ObstacleComponentFieldInfo
{
    public static ObstacleComponentFieldInfo CreateObstacleComponentInfo(ObstacleComponent obstacle)
    {
        var info = new ObstacleComponentFieldInfo();
        info.SetStaticObstacleInfo(obstacle);
        if (obstacle.type == ObstacleType.两点移动) info.SetMoveObstacleInfo(obstacle.moveObstacleAttribute);
        obstacle.triggerData.Serialize(info, obstacle.triggerResult);
        return info;
    }

    void SetStaticObstacleInfo(ObstacleComponent obstacle)
    {
        var at = obstacle.Owner;
        (obstacleID, localPosition, localRotation, localScale) = (obstacle.obstacleID, at.LocalPosition, at.LocalRotation, at.LocalScale);
        (random, randomRate, cameraShakeID, isRender) = (obstacle.random, obstacle.randomRate, obstacle.cameraShakeID, obstacle.isRender);
        (resurrentType, resurrectPos) = (obstacle.resurrentType, obstacle.resurrectionPoint?.LocalPosition ?? default);
        (animType, animClip, activeAnimClip, idleAnimNames) = (obstacle.animType, obstacle.animClip, obstacle.activeAnimClip, obstacle.idleAnimNames);
        (activeAnimDis, standDelay) = (obstacle.activeAnimDis, obstacle.standDelay);
        (minRandomTime, maxRandomTime) = (obstacle.minRandomTime, obstacle.maxRandomTime);
        (isActiveTargetEffect, particleType, activeParticleDis) = (obstacle.isActiveTargetEffect, obstacle.particleType, obstacle.activeParticleDis);
        cameraParamType = obstacle.cameraParamType;
        cameraParameterRecorderData = at.Get<CameraParameterRecorder>()?.Serialize();
        (skillProtected, useOwnShowDistance, showDistance) = (obstacle.skillProtected, obstacle.useOwnShowDistance, obstacle.showDistance);
    }

    void SetMoveObstacleInfo(MoveObstacleAttribute mover)
    {
        (spaceType, moveStart, moveEnd, PointB) = (mover.spaceType, mover.pointA, mover.pointB, mover.PointB);
        (moveSpeed, rotationSmooth, isLoop, activeType) = (mover.Speed, mover.RoationSmooth, mover.isLoop, mover.activeType);
        switch (activeType)
        {
            case ActiveType.关键帧激活: keyframeAttribute = mover.keyframeAttribute; break;
            case ActiveType.触发器激活: triggerTargetInfo = mover.triggerTarget is { } volume ? TriggerTargetInfo.Of(volume) : null; break;
            default: (activeDistance, openDistanceMode) = (mover.ActiveDistance, mover.openDistanceMode); break;
        }
    }
}
