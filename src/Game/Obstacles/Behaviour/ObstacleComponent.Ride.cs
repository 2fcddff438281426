namespace Scamper.Game.Obstacles;

/// <summary>Rammed by a runner who rides, it flies up and away.</summary>
public sealed partial class ObstacleComponent
{
    bool isHitFly;
    RammedFlight flight;

    /// <summary>Whether it is on its way out already.</summary>
    public bool CheckHitFly() => isHitFly;

    public void OnHitFly() => (isHitFly, flight) = (true, RammedFlight.Start());

    void FlyOffRide()
    {
        if (flight.Step(Owner) <= ObstacleResult.FlightTime) return;
        isTriggered = false;
        Owner.Active = false;
    }
}
