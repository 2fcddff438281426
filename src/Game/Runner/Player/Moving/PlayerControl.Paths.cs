using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>Running along a line: the path of a template road, or the guide line of a segment road.</summary>
public sealed partial class PlayerControl
{
    Ride? ride;

    /// <summary>Puts him onto a path, or lets him run freely.</summary>
    public void SetSplineController(bool _isSpline, SplineController? _splineControl)
    {
        if (_isSpline && _splineControl.Alive()) Lead(new PathRide(_splineControl, Owner.Position), CharacterState.旧版道路引导线模式);
        else Lead(null, CharacterState.旧版道路普通模式);
    }

    void Lead(Ride? ride, CharacterState state)
    {
        // The velocity was not kept up while a path moved the runner.
        if (this.ride is not null) moveDirection = new(0, isJump ? JumpRise : 0, speed * speedMulti());
        (this.ride, characterState) = (ride, state);
    }

    /// <summary>Sets where the middle lane of a road begins. A runner slightly off his lane eases back to it instead of snapping.</summary>
    public void AdjustPlayerPos(Vector3 pos)
    {
        mapStartPoint = pos;
        curOffX = Vector3.Dot(Owner.Right, Owner.Position - pos);
        if (MathF.Abs(curOffX - LaneOffset) <= MaxShift) return;
        curOffX = LaneOffset;
        PlaceBesideMiddleLane();
    }

    void SplineRun(Ride ride)
    {
        ride.Advance((Movement.OwnPace ?? ride.Pace ?? speed * speedMulti()) * Clock.Delta);
        Owner.SetPose(ride.Point + Maths.Up * controller.SkinWidth, Maths.Lerp(Owner.Rotation, ride.Rotation, Clock.Delta * ride.TurnRate));
        Movement.StepOnLine();
    }

    internal void StepOnLine()
    {
        applyShift();
        applyJump();
        applySlide();
    }
}
