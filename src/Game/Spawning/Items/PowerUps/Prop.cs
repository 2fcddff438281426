using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>Hands the meta-game a power-up to start.</summary>
public sealed class Prop : RoadItem
{
    public PropType type;

    protected override void GiveTo(PlayerControl runner) => MobbleGameManager.Meta?.GetProp(type);
}
