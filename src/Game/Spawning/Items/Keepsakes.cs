using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>The token of the winter party: a snowman, or another model during the new-year party.</summary>
public sealed class SnowManItem : RoadItem
{
    public ModelView? look;
    public Model? NewYearIcon;

    protected override void OnStarted()
    {
        if (DataController.instance is { isOpenNewYearParty: true }) look?.Show(NewYearIcon);
    }

    protected override void GiveTo(PlayerControl runner)
    {
        EngineLog.Info("接到雪人");
        runner.effects.createAwardSpard();
        MobbleGameManager.Meta?.PlayerGetSnowMan();
        MusicManager.self?.PlayGetSnowMan();
    }
}

/// <summary>A watering can for the player's tree.</summary>
public sealed class WaterItem : RoadItem
{
    protected override void GiveTo(PlayerControl runner)
    {
        EngineLog.Info("接到水壶");
        runner.effects.createAwardSpard();
        MobbleGameManager.Meta?.PlayerGetWater();
        MusicManager.self?.PlayGetWater();
    }
}

/// <summary>A bag of fertiliser for the player's tree.</summary>
public sealed class FertilizeItem : RoadItem
{
    protected override void GiveTo(PlayerControl runner)
    {
        EngineLog.Info("接到化肥");
        runner.effects.createAwardSpard();
        MobbleGameManager.Meta?.PlayerGetFertilize();
        MusicManager.self?.PlayGetFertilize();
    }
}
