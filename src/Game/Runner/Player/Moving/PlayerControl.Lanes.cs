using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>Lane changes.</summary>
public sealed partial class PlayerControl
{
    /// <summary>The layer of side walls, which close the lane behind them.</summary>
    const int WallMask = 1 << 8;

    /// <summary>The reach of the wall test before a lane change, and during one.</summary>
    const float WallReach = 10, WallGap = 2;

    /// <summary>Within this distance of a lane's middle a lane change is over.</summary>
    internal const float InLane = 0.05f;

    /// <summary>The distance between two lanes.</summary>
    public float MaxShift = 1;

    /// <summary>The damping rate of a lane change, per second.</summary>
    public float shiftSpeed = 20;

    /// <summary>The lane that he is in or on his way to: -1, 0 or 1.</summary>
    public int curPath;

    /// <summary>How far he is to the right of the middle lane.</summary>
    public float curOffX;

    // The direction of the lane change in progress.
    int shiftDirect;

    float LaneOffset => MaxShift * curPath;

    /// <summary>Whether he is between two lanes.</summary>
    public bool IsActionShift() => MathF.Abs(curOffX - LaneOffset) >= InLane;

    /// <summary>Whether a jump, a slide, a flight or the water owns his animation.</summary>
    bool IsActing =>
        isJump || isSlide || LockShiftAction() || Master.gameMode is GameMode.HighJump or GameMode.MonkeyJump or GameMode.Fly or GameMode.CaiHong;

    internal void applyNormalShift()
    {
        if (m_gestureId is Gesture.left or Gesture.right) TakeSidestep();
        // A track bends, so the offset is applied even without a lane change.
        if (shiftDirect == 0 && !IsActionShift() && !IsOnTrack) return;
        ApproachLane();
        if (shiftDirect != 0 && IsWallBeside(shiftDirect, 0, WallGap)) BounceBack();
        PlaceBesideMiddleLane();
    }

    /// <summary>Steps the lane change on a path, which places the runner on its line in every frame. A gesture waits there until the lanes are
    /// unlocked.</summary>
    internal void applyShift()
    {
        if (m_gestureId is Gesture.left or Gesture.right && !isLockShift) TakeSidestep();
        ApproachLane();
        Owner.Position += Owner.Right * curOffX;
    }

    void TakeSidestep()
    {
        var side = m_gestureId == Gesture.right ? 1 : -1;
        m_gestureId = Gesture.none;
        if (isLockShift) return;
        if (IsWallBeside(side, 1, WallReach))
        {
            Bump(side);
            return;
        }
        Movement.Sidestep(side);
        if (curPath + side is < -1 or > 1 || curPath + side == dirtPath)
        {
            if (!IsActing) Bump(side);
            return;
        }
        (curPath, shiftDirect) = (curPath + side, side);
        FairyControl.self?.onPlayerShift();
        HunterControl.self?.AddHunterMode(IsActing ? HunterMode.None : side < 0 ? HunterMode.Left : HunterMode.Right);
    }

    internal void AnimateSidestep(int side)
    {
        if (IsActing) return;
        modeCtrl?.PlaySidestep(side);
        MusicManager.self?.PlayShift();
    }

    /// <summary>Bumps against the edge of the road.</summary>
    void Bump(int side)
    {
        modeCtrl?.PlayHit(side);
        HunterControl.self?.AddHunterMode(side < 0 ? HunterMode.HitLeft : HunterMode.HitRight);
    }

    void ApproachLane()
    {
        curOffX = Maths.Lerp(curOffX, LaneOffset, Clock.Delta * GetShiftSpeed());
        if (!IsActionShift()) (curOffX, shiftDirect) = (LaneOffset, 0);
    }

    void BounceBack()
    {
        modeCtrl?.PlayHit(shiftDirect);
        curPath -= shiftDirect;
        shiftDirect = -shiftDirect;
        HunterControl.self?.AddHunterMode(HunterMode.None);
    }

    bool IsWallBeside(int side, float above, float reach) =>
        Physics.Ray(Owner.Position + Maths.Up * above, Owner.Right * side, reach, out _, WallMask);

    /// <summary>Picks the lane nearest to a position; the runner then eases to its middle.</summary>
    void FindLane(Vector3 place)
    {
        curOffX = OffsetOf(place);
        curPath = Math.Clamp((int)MathF.Round(curOffX / MaxShift), -1, 1);
        shiftDirect = 0;
    }

    void PlaceBesideMiddleLane()
    {
        if (IsOnTrack) FindPlaceOnTrack();
        Owner.Position += RoadRight * (curOffX - OffsetOf(Owner.Position));
    }

    /// <summary>The right-hand direction of the road that he is on.</summary>
    Vector3 RoadRight => IsOnTrack ? trackInfo.Right : Owner.Right;

    /// <summary>The runner's position projected onto the middle lane, at height 0.</summary>
    internal Vector3 MiddleLane => (ride?.Point ?? Owner.Position - RoadRight * OffsetOf(Owner.Position)) with { Y = 0 };

    /// <summary>How far a place is to the right of the middle lane.</summary>
    float OffsetOf(Vector3 place) => Vector3.Dot(RoadRight, place - (IsOnTrack ? trackInfo.start : mapStartPoint));
}
