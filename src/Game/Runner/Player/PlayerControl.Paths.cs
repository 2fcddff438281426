namespace Scamper.Game;

/// <summary>Led by the path of a hand-built road, at the pace of the path.</summary>
public sealed partial class PlayerControl
{
    SplineController? splineCtrl;

    // Seconds along the path; below 0 he still comes to its first point.
    float splineTime;

    /// <summary>Puts him onto a path at the place nearest to him, or lets him run freely.</summary>
    public void SetSplineController(bool _isSpline, SplineController? _splineControl)
    {
        characterState = _isSpline ? CharacterState.旧版道路引导线模式 : CharacterState.旧版道路普通模式;
        splineCtrl = _splineControl;
        splineTime = 0;
        if (_isSpline) EndFlights();
        if (splineCtrl is null) return;
        splineCtrl.Setup();
        var (start, pace) = PathStart();
        if (pace != Vector3.Zero) splineTime = Vector3.Dot(Owner.Position - start, pace) / pace.LengthSquared();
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
        if (splineCtrl is null) return;
        splineTime += Clock.Delta;
        var (start, pace) = PathStart();
        Owner.SetPose(
            splineTime < 0 ? start + pace * splineTime : splineCtrl.GetPointAtTime(splineTime),
            Maths.Lerp(Owner.Rotation, splineCtrl.GetQuaternionAtTime(MathF.Max(splineTime, 0)), Clock.Delta * speed));
        applyShift();
        applyJump();
        applySlide();
    }

    /// <summary>The first point of the path, and how one sets out from there: units a second.</summary>
    (Vector3 Start, Vector3 Pace) PathStart()
    {
        const float Moment = 0.05f;
        var start = splineCtrl!.GetPointAtTime(0);
        return (start, (splineCtrl.GetPointAtTime(Moment) - start) / Moment);
    }
}
