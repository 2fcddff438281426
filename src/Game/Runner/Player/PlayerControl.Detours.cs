using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>Puts him onto other roads, and back.</summary>
public sealed partial class PlayerControl
{
    /// <summary>He returns from a bonus road this far ahead of where he left, so that he does not enter its gate again.</summary>
    const float ReturnAhead = 50;

    /// <summary>The place in the middle lane, and the heading, at which he left for a bonus road.</summary>
    public Vector3 beforeCaiHongPos, beforeCaiHongRot;

    /// <summary>Puts him on his feet at a place in a lane of a straight road, with the camera behind him.</summary>
    /// <param name="roadStart">A point of the road's middle lane.</param>
    internal void StartOver(Vector3 place, Vector3 roadStart, int lane = 0)
    {
        EndMoves();
        controller.Teleport(place);
        Course.mapStartPoint = roadStart;
        preLocation = place;
        Contacts.Forget();
        Lanes.Enter(lane);
        Course.PlaceBesideMiddleLane();
        modeCtrl?.ResetPlayRun();
        CameraFollow.self?.Init();
    }

    internal void ReturnFromDetour(Vector3 place, Vector3 roadStart, int lane)
    {
        StartOver(place, roadStart, lane);
        SetInvincible(invincibility.afterRevive);
    }

    public void EndCaiHong() => End(GameMode.CaiHong);

    public void EndFIFA() => ReturnFromBonusRoad();

    internal void ReturnFromBonusRoad()
    {
        EndMoves();
        SetInvincible(invincibility.afterRevive);
        Owner.Rotation = Maths.Euler(beforeCaiHongRot);
        controller.Teleport(beforeCaiHongPos + Owner.Forward * ReturnAhead + Maths.Up * controller.SkinWidth);
        Course.mapStartPoint = beforeCaiHongPos;
        preLocation = Owner.Position;
        CameraFollow.self?.Init();
    }
}
