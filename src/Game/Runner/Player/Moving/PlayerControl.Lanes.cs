using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>Three lanes, and the ways between them.</summary>
public sealed partial class PlayerControl
{
    /// <summary>Side walls, which close the lane behind them.</summary>
    const int WallMask = 1 << 8;

    /// <summary>How far a wall beside him is felt before he sets out, and how near he comes to it on his way.</summary>
    const float WallReach = 10, WallGap = 2;

    /// <summary>Nearer than this to a lane he is in it.</summary>
    const float InLane = 0.05f;

    /// <summary>From one lane to the next.</summary>
    public float MaxShift = 1;

    /// <summary>How fast he changes lanes: the share of the way still left that he covers, counted for a second.</summary>
    public float shiftSpeed = 20;

    /// <summary>The lane that he is in or on his way to: -1, 0 or 1.</summary>
    public int curPath;

    /// <summary>How far he is to the right of the middle lane.</summary>
    public float curOffX;

    // The side to which he is on his way after a gesture.
    int shiftDirect;

    float LaneOffset => MaxShift * curPath;

    /// <summary>Whether he is between two lanes.</summary>
    public bool IsActionShift() => MathF.Abs(curOffX - LaneOffset) >= InLane;

    /// <summary>Whether a jump, a slide, a flight or the water decides what he looks like.</summary>
    bool IsActing =>
        isJump || isSlide || LockShiftAction() || Master.gameMode is GameMode.HighJump or GameMode.MonkeyJump or GameMode.Fly or GameMode.CaiHong;

    internal void applyNormalShift()
    {
        if (m_gestureId is Gesture.left or Gesture.right) TakeSidestep();
        // A track turns below him even while he keeps to his lane.
        if (shiftDirect == 0 && !IsActionShift() && !IsOnTrack) return;
        ApproachLane();
        if (shiftDirect != 0 && IsWallBeside(shiftDirect, 0, WallGap)) BounceBack();
        PlaceBesideMiddleLane();
    }

    /// <summary>The same for one whom a path puts onto its own line in every frame. A gesture waits there until the lanes are open.</summary>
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

    /// <summary>There is no lane on that side.</summary>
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

    /// <summary>Counts him to the lane that is nearest to a place, and lets him find its middle from there.</summary>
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

    /// <summary>Across the road that he is on, to its right.</summary>
    Vector3 RoadRight => IsOnTrack ? trackInfo.Right : Owner.Right;

    /// <summary>The place beside him, or below him, in the middle lane. It has no height.</summary>
    internal Vector3 MiddleLane => (ride?.Point ?? Owner.Position - RoadRight * OffsetOf(Owner.Position)) with { Y = 0 };

    /// <summary>How far a place is to the right of the middle lane.</summary>
    float OffsetOf(Vector3 place) => Vector3.Dot(RoadRight, place - (IsOnTrack ? trackInfo.start : mapStartPoint));
}
