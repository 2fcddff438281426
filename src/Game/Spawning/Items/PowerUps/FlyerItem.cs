using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>Starts a flight on the kite that lasts as long as the start flight.</summary>
public sealed class FlyerItem : RoadItem
{
    public const float Speed = 50, Gravity = 30, TimeAlone = 10;

    public bool isRandom = true;

    protected override bool IsPresent() => !isRandom || IsDrawn();

    protected override void GiveTo(PlayerControl runner)
    {
        Sparkle(runner);
        // The meta-game starts a flight of its own, which the kite then replaces.
        MobbleGameManager.Meta?.StartFlyer();
        runner.StartFly(Speed, Gravity, MobbleGameManager.Meta?.GetPropTime(PropType.StartFlyer) ?? TimeAlone, 1);
        MapManager.Instance?.CheckNextMapForFly();
        MusicManager.self?.PlayFly();
    }
}
