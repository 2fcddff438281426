using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>Ropes, water and bonus roads.</summary>
public sealed partial class PlayerControl
{
    /// <summary>He returns from a bonus road this far ahead of where he left, so that he does not enter its gate again.</summary>
    const float ReturnAhead = 50;

    public PlayerRopeFlap ropeFlap = new();

    public Swimming swimming = new();

    /// <summary>The place in the middle lane, and the heading, at which he left for a bonus road.</summary>
    public Vector3 beforeCaiHongPos, beforeCaiHongRot;

    public bool IsSwimming => swimming.IsOn;

    /// <summary>Leaps off the edge of a rope road. From now on the rope moves him.</summary>
    public void StartRopeJump()
    {
        Begin<RopeSwinging>(GameMode.RopeFlap);
        modeCtrl?.playJump();
    }

    public void StartSwimRoadMode() => swimming.Start(this);

    public void ExitSwimRoadMode() => swimming.Exit(this);

    /// <summary>Whether he is on his way into the water or out of it.</summary>
    public bool LockShiftAction() => modeCtrl?.IsSwimAnimHold() == true;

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
