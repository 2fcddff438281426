using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Game.MapFlow;

/// <summary>Bonus roads, which lie beside the chain: the runner leaves for one and returns to where he was.</summary>
public sealed partial class MapManager
{
    public List<Template> CaiHongTansRoads = [], FIFARoads = [];

    SceneObject? caiHongRoad, fifaRoad;

    /// <summary>While this is set, nothing on the roads of the chain comes, goes or moves.</summary>
    public bool IsOnBonusRoad => caiHongRoad.Alive() || fifaRoad.Alive();

    /// <summary>Lays a rainbow that begins at the runner's feet.</summary>
    public void addCaiHongTrans()
    {
        if (PlayerControl.self is { } runner) caiHongRoad = LayBonusRoad(CaiHongTansRoads, runner.Owner.Position, runner.Owner.Rotation);
    }

    /// <summary>Lays a football road high above the runner, and puts him and the camera onto it.</summary>
    public void addFIFARoad()
    {
        const float Above = 500, Ahead = 30, Drop = 10;
        if (PlayerControl.self is not { Owner: var body } runner) return;
        var middle = runner.MiddleLane with { Y = runner.mapStartPoint.Y };
        fifaRoad = LayBonusRoad(FIFARoads, middle + body.Up * Above, body.Rotation);
        if (fifaRoad?.FindPath("Start") is not { } start) return;
        (runner.beforeCaiHongPos, runner.beforeCaiHongRot) = (middle, body.Angles);
        runner.StartOver(start.Position + start.Forward * Ahead + body.Up * Drop, start.Position, runner.curPath);
    }

    public void destroyFuliRoad()
    {
        foreach (var road in (ReadOnlySpan<SceneObject?>)[caiHongRoad, fifaRoad])
            if (road.Alive()) road.HideAndDestroy();
        caiHongRoad = fifaRoad = null;
    }

    static SceneObject? LayBonusRoad(List<Template> templates, Vector3 place, Quaternion heading)
    {
        if (templates.Count == 0) return null;
        var road = Dice.Pick(templates).CopyTo(AssetManager.initLocation);
        road.Rotation = heading;
        road.Position += place - (road.FindPath("Start") ?? road).Position;
        road.Active = true;
        road.Get<ObjectUtil>()?.ShowCoins();
        return road;
    }
}
