using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>Draws the player's eye to the HUD's magnet button.</summary>
public sealed class MagnetHint : RoadTrigger
{
    protected override void Meet(PlayerControl runner) => MobbleGameManager.Meta?.ShowMagnetHint();
}

/// <summary>Draws the player's eye to the HUD's shield button when any collider enters.</summary>
public sealed class HelmetHint : Component
{
    protected override void OnEntered(Collider other) => MobbleGameManager.Meta?.ShowHelmetHint();
}

/// <summary>Ends the shield's hint when any collider enters.</summary>
public sealed class StopHelmetHint : Component
{
    protected override void OnEntered(Collider other) => MobbleGameManager.Meta?.StopHelmetHint();
}
