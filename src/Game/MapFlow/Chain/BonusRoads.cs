using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Game.MapFlow;

/// <summary>The bonus roads that are laid. They lie beside the chain: the runner leaves for one and returns to where he was.</summary>
public sealed class BonusRoads(MapManager manager)
{
    SceneObject? caiHongRoad, fifaRoad;

    public bool IsAnyLaid => caiHongRoad.Alive() || fifaRoad.Alive();

    /// <summary>Lays a rainbow that begins at the runner's feet.</summary>
    public void addCaiHongTrans()
    {
        if (PlayerControl.self is { Owner: var runner }) caiHongRoad = Lay(manager.CaiHongTansRoads, runner.Position, runner.Rotation);
    }

    /// <summary>Lays a football road high above the runner, and puts him and the camera onto it.</summary>
    public void addFIFARoad()
    {
        const float Above = 500, Ahead = 30, Drop = 10;
        if (PlayerControl.self is not { Owner: var body } runner) return;
        var middle = runner.Course.MiddleLane with { Y = runner.Course.mapStartPoint.Y };
        fifaRoad = Lay(manager.FIFARoads, middle + body.Up * Above, body.Rotation);
        if (fifaRoad?.FindPath("Start") is not { } start) return;
        runner.Detours.beforeCaiHongPos = middle;
        runner.Detours.beforeCaiHongRot = body.Angles;
        runner.Detours.StartOver(start.Position + start.Forward * Ahead + body.Up * Drop, start.Position, runner.Lanes.curPath);
    }

    public void destroyFuliRoad()
    {
        if (caiHongRoad.Alive()) caiHongRoad.HideAndDestroy();
        if (fifaRoad.Alive()) fifaRoad.HideAndDestroy();
        caiHongRoad = null;
        fifaRoad = null;
    }

    static SceneObject? Lay(List<Template> templates, Vector3 place, Quaternion heading)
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
