using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Sends a throw-away copy of something flying ahead of the runner, pays for the kick, and removes the copy after a second.</summary>
public sealed class KickFlyaway : Component
{
    const float Lifetime = 1;

    RammedFlight flight;

    /// <summary>Sends a copy of a solid thing flying. The copy neither hurts nor moves by itself.</summary>
    public static void SendCopyOf(SceneObject thing)
    {
        var copy = thing.Copy(thing.Parent);
        foreach (var part in copy.GetAllBelow<Component>(inactiveToo: true))
            if (part is Collider or Hazard) part.DestroyNow();
        copy.Add<OnDisableDestroy>();
        copy.Add<KickFlyaway>();
    }

    protected override void OnStarted()
    {
        flight = RammedFlight.Start();
        Owner.GetBelow<ClipPlayer>().TryPlay("KickAway");
    }

    protected override void OnUpdate()
    {
        if (flight.Step(Owner) > Lifetime) Owner.Destroy();
    }
}
