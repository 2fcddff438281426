using Scamper.Game.MapFlow;

namespace Scamper.Game.Spawning;

/// <summary>The curve through a coin creator's control points. It differs from a road's path in two rules: it is open unless asked otherwise,
/// and its last point keeps its own rotation.</summary>
public sealed class SpawnSplineController
{
    public float Duration = 10;
    public eOrientationMode OrientationMode;
    public bool AutoClose;

    /// <summary>The control points, while they exist as objects.</summary>
    public SceneObject[] mTransforms = [];

    SplineInterpolator? mSplineInterp;

    public void Setup(bool isRot, SplineInterpolator interp)
    {
        mSplineInterp = interp;
        SetupSplineInterpolator(interp, mTransforms);
        interp.StartInterpolation(isRot);
    }

    public void SetupSplineInterpolator(SplineInterpolator interp, SceneObject[] trans) =>
        interp.SetNodes(trans, Duration, AutoClose, OrientationMode, lastKeepsRotation: true);

    public Vector3 getPointAtTime(float time) => mSplineInterp!.GetHermiteAtTime(time);

    public Quaternion GetQuaternionAtTime(float time) => mSplineInterp!.GetQuaternionAtTime(time);

    public Vector3 getPoint(float percent) => getPointAtTime(Duration * percent);

    public Quaternion getQuaternion(float percent) => GetQuaternionAtTime(Duration * percent);
}
