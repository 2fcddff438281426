namespace Scamper.Game;

/// <summary>Led by the path of a hand-built road, at the pace of the path.</summary>
public sealed partial class PlayerControl
{
    PathRide? ride;

    /// <summary>Puts him onto a path, or lets him run freely.</summary>
    public void SetSplineController(bool _isSpline, SplineController? _splineControl)
    {
        if (_isSpline) EndFlights();
        // A path has moved him without it.
        if (ride is not null) moveDirection = new(0, isJump ? JumpRise : 0, speed * speedMulti());
        ride = _isSpline && _splineControl.Alive() ? new(_splineControl, Owner.Position) : null;
        characterState = ride is null ? CharacterState.旧版道路普通模式 : CharacterState.旧版道路引导线模式;
    }

    /// <summary>Takes a place as the one where the middle lane of a road begins. Whoever comes a little off his own lane is led back to it, not thrown.</summary>
    public void AdjustPlayerPos(Vector3 pos)
    {
        mapStartPoint = pos;
        curOffX = Vector3.Dot(Owner.Right, Owner.Position - pos);
        if (MathF.Abs(curOffX - LaneOffset) <= MaxShift) return;
        curOffX = LaneOffset;
        PlaceBesideMiddleLane();
    }

    void SplineRun()
    {
        ride!.Step(Clock.Delta);
        Owner.SetPose(ride.Point, Maths.Lerp(Owner.Rotation, ride.Rotation, Clock.Delta * speed));
        applyShift();
        applyJump();
        applySlide();
    }
}
