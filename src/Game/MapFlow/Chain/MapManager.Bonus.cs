using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>The templates of the <see cref="BonusRoads"/>, and the calls that lay and remove them.</summary>
public sealed partial class MapManager
{
    public List<Template> CaiHongTansRoads = [], FIFARoads = [];

    readonly BonusRoads bonusRoads = new();

    /// <summary>While this is set, nothing on the roads of the chain comes, goes or moves.</summary>
    public bool IsOnBonusRoad => bonusRoads.IsAnyLaid;

    public void addCaiHongTrans()
    {
        if (PlayerControl.self is { } runner) bonusRoads.LayRainbow(CaiHongTansRoads, runner.Owner);
    }

    public void addFIFARoad()
    {
        if (PlayerControl.self is { } runner) bonusRoads.LayFootballRoad(FIFARoads, runner);
    }

    public void destroyFuliRoad() => bonusRoads.Destroy();
}
