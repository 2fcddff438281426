namespace Scamper.Game.Obstacles;

/// <summary>The flight of an obstacle that a riding runner has rammed.</summary>
public sealed partial class ObstacleComponent
{
    bool isHitFly;
    RammedFlight flight;

    /// <summary>Whether the obstacle is already flying away.</summary>
    public bool CheckHitFly() => isHitFly;

    public void OnHitFly() => (isHitFly, flight) = (true, RammedFlight.Start());

    void FlyOffRide()
    {
        if (flight.Step(Owner) <= ObstacleResult.FlightTime) return;
        isTriggered = false;
        Owner.Active = false;
    }
}
