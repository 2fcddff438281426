using Scamper.Game.Bridge;

namespace Scamper.Game.Obstacles;

/// <summary>The root of a weapon. It falls onto the road and lies there.</summary>
public sealed class WeaponMove : ThrownThing
{
    public WeaponMove() => force = 300;

    protected override string Ignored => "Dead_bomb";

    protected override void OnUpdate()
    {
        if (Master.gameState == GameState.Die) Owner.Destroy();
        base.OnUpdate();
    }

    /// <summary>The collider is solid only for the fall: it must not stop the runner.</summary>
    internal override void Land()
    {
        base.Land();
        Owner.Get<Collider>()?.Enabled = false;
    }
}
