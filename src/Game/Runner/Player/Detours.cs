using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>Puts the runner onto other roads, and back.</summary>
public sealed class Detours(PlayerControl runner)
{
    /// <summary>He returns from a bonus road this far ahead of where he left, so that he does not enter its gate again.</summary>
    const float ReturnAhead = 50;

    /// <summary>The place in the middle lane, and the heading, at which he left for a bonus road.</summary>
    public Vector3 beforeCaiHongPos, beforeCaiHongRot;

    /// <summary>Puts him on his feet at a place in a lane of a straight road, with the camera behind him.</summary>
    /// <param name="roadStart">A point of the road's middle lane.</param>
    internal void StartOver(Vector3 place, Vector3 roadStart, int lane = 0)
    {
        runner.EndMoves();
        runner.Teleport(place);
        runner.Course.mapStartPoint = roadStart;
        runner.Odometer.preLocation = place;
        runner.Contacts.Forget();
        runner.Lanes.Enter(lane);
        runner.Course.PlaceBesideMiddleLane();
        runner.modeCtrl?.ResetPlayRun();
        CameraFollow.self?.Init();
    }

    internal void ReturnFromDetour(Vector3 place, Vector3 roadStart, int lane)
    {
        StartOver(place, roadStart, lane);
        runner.SetInvincible(runner.invincibility.afterRevive);
    }

    public void EndCaiHong() => runner.End(GameMode.CaiHong);

    public void EndFIFA() => ReturnFromBonusRoad();

    internal void ReturnFromBonusRoad()
    {
        var body = runner.Owner;
        runner.EndMoves();
        runner.SetInvincible(runner.invincibility.afterRevive);
        body.Rotation = Maths.Euler(beforeCaiHongRot);
        runner.Teleport(beforeCaiHongPos + body.Forward * ReturnAhead + Maths.Up * runner.SkinWidth);
        runner.Course.mapStartPoint = beforeCaiHongPos;
        runner.Odometer.preLocation = body.Position;
        CameraFollow.self?.Init();
    }
}
