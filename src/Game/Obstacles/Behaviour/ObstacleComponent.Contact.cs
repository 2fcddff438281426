using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>The obstacle's reaction to a contact.</summary>
public sealed partial class ObstacleComponent
{
    /// <summary>Applies the result of the runner's contact.</summary>
    public void GetObstacle(PlayerControl player)
    {
        if (isTriggered) return;
        result?.Touch(player);
        if (audioType == ObstacleAudioType.碰撞触发)
        {
            InitAudio();
            PlaySound();
        }
        if (particleType != ParticleType.碰撞触发) return;
        isTriggered = true;
        PlayEffect(particle);
    }

    /// <summary>Applies the obstacle's camera settings, if it has any.</summary>
    internal void MoveCamera()
    {
        if (cameraParamType == CameraParamType.替换相机参数加自动恢复) Owner.Get<CameraParameterRecorder>()?.TriggerResult();
    }

    /// <summary>Whether it hurts the runner.</summary>
    public bool CheckPlayerHurt() => triggerResult is TriggerResult.角色受伤 or TriggerResult.不销毁加角色受伤 or TriggerResult.复活销毁加角色受伤;

    /// <summary>Whether the runner's skills can harm it.</summary>
    public bool CanUseSkill() => !skillProtected && !isHitFly && CheckPlayerHurt();
}
