using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Rammed by a runner who rides, it flies up and away.</summary>
public sealed partial class ObstacleComponent
{
    const int Points = 100;

    bool isHitFly;
    float flyDir, flyRot, triggerEndTime;

    /// <summary>Whether it is on its way out already.</summary>
    public bool CheckHitFly() => isHitFly;

    public void OnHitFly()
    {
        isHitFly = true;
        triggerEndTime = 0;
        flyRot = Dice.Range(-10, 10) / 5f;
        flyDir = Dice.Range(5, 10);
        MobbleGameManager.getInstance().mInf?.PlayScoreAni();
        PlayerControl.self?.AddScore(Points);
    }

    void FlyOffRide()
    {
        const float Speed = 1000;
        if (PlayerControl.self is not { } runner) return;
        triggerEndTime += Clock.Delta;
        var way = Quaternion.CreateFromAxisAngle(runner.Owner.Right, -flyDir * Maths.Radians).Turn(runner.Owner.Forward);
        Owner.Position += way * (Clock.Delta * Speed * (triggerEndTime + 1));
        Owner.LocalRotation *= Quaternion.CreateFromAxisAngle(way, flyRot * Clock.Delta * Maths.Radians);
        if (triggerEndTime <= ObstacleResult.FlightTime) return;
        isTriggered = false;
        Owner.Active = false;
    }
}
