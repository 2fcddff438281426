using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>The football detour of an endless run: a second chain from a level order of its own, high above the run's, which waits meanwhile.</summary>
public sealed class StadiumDetour(MapManager manager)
{
    const float Height = 5000;

    /// <summary>The runner is dropped from this height, and onto a road of the detour so far behind its start.</summary>
    const float Drop = 30, Lead = 50;

    /// <summary>Where the runner left, and returns to.</summary>
    sealed record Departure(Vector3 Position, Quaternion Rotation, Vector3 MapStart, int Lane);

    /// <summary>Whether the next detour has balls to kick, and not one to dribble.</summary>
    public bool isHitBallMode;

    Departure? departure;
    float tmpPlayerSpeed;

    /// <summary>The detour's roads; none while the runner is not in one.</summary>
    public MapChain? Roads { get; private set; }

    MapRandom worldCupMapRandom => (isHitBallMode ? manager.hitBallMapRandom : manager.dribbleMapRandom)!;

    /// <summary>Sets the speed that the runner gets back after the detour.</summary>
    public void SetTempPlayerSpeed(float speed) => tmpPlayerSpeed = speed;

    public void EnterWorldCupScene()
    {
        if (manager.IsWorldCupMode || PlayerControl.self is not { Owner: var body } runner) return;
        worldCupMapRandom.ResetMapRandom();
        if (TakeRoad() is not { Row: { } row } first) return;
        departure = new(body.Position with { Y = runner.Course.mapStartPoint.Y + Drop }, body.Rotation, runner.Course.mapStartPoint, runner.Lanes.curPath);
        Roads = new(manager);
        if (!isHitBallMode) runner.Footballer.CreateFootball();
        first.Road.SetPose(body.Position + body.Up * Height, body.Rotation);
        first.Road.Get<IRoad>()!.Open(row);
        Roads.BeginOn(first);
        Roads.Lay(TakeRoad());
        runner.curSpeed = row.speed;
        DropAtStart(runner, Roads);
        runner.KeepCloseToGround(true);
        MusicManager.self?.PlayWorldCupBackMusic();
    }

    /// <summary>Advances the detour's chain. Once its order is through, nothing more is laid.</summary>
    public void ChangeWorldCupMap()
    {
        Roads!.Advance();
        Roads.Lay(TakeRoad());
    }

    ChainRoad? TakeRoad() => manager.Chooser.AddNextMapConfig(worldCupMapRandom) is { loop: 0 } row
        ? ChainRoad.Of(AssetManager.self!.GetNormalMapById(row.sceneID, row.mapID), row)
        : null;

    /// <summary>Lets the runner try the present road of the detour again.</summary>
    public void ResetWorldCupScene()
    {
        if (Roads is not { Present: { Row: { } row } present }) return;
        var road = present.Road.Get<MapNode>()!;
        road.HideObstacles();
        road.ShowObstacles(row.obstacleID);
        DropAtStart(PlayerControl.self!, Roads);
        if (RunState.Revive()) RunState.Resume();
    }

    static void DropAtStart(PlayerControl runner, MapChain chain)
    {
        var start = chain.Present!.Road.Get<MapNode>()!.StartPoint!;
        runner.Detours.StartOver(start.Position + start.Forward * Lead + start.Up * Drop, start.Position);
    }

    public void EndWorldCupScene()
    {
        if (departure is not { } left || PlayerControl.self is not { } runner) return;
        Leave();
        runner.Owner.Rotation = left.Rotation;
        runner.curSpeed = tmpPlayerSpeed;
        runner.Footballer.DestroyFootball();
        runner.KeepCloseToGround(false);
        runner.Detours.ReturnFromDetour(left.Position, left.MapStart, left.Lane);
        MusicManager.self?.PlayBackgroundMusic();
        // The pause menu can have opened in the white flash.
        if (Master.gameState == GameState.Pause) MusicManager.self?.PauseBackMusic();
    }

    /// <summary>Takes the detour's roads out. The run's chain is as it was.</summary>
    public void Leave()
    {
        var roads = Roads;
        Roads = null;
        departure = null;
        roads?.Clear();
    }
}
