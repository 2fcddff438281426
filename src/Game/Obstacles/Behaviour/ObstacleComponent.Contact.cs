using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>The obstacle's reaction to a contact.</summary>
public sealed partial class ObstacleComponent
{
    // The flight of an obstacle that a riding runner has rammed.
    bool isHitFly;
    RammedFlight flight;

    /// <summary>Applies the result of the runner's contact.</summary>
    public void GetObstacle(PlayerControl player)
    {
        if (isTriggered) return;
        result?.Touch(player);
        Sounds.OnTouched();
        if (particleType != ParticleType.碰撞触发) return;
        isTriggered = true;
        PlayEffect(particle);
    }

    /// <summary>Whether the obstacle is already flying away.</summary>
    public bool CheckHitFly() => isHitFly;

    public void OnHitFly()
    {
        isHitFly = true;
        flight = RammedFlight.Start();
    }

    void StepRammedFlight()
    {
        if (flight.Step(Owner) <= ObstacleResult.FlightTime) return;
        isTriggered = false;
        Owner.Active = false;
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
