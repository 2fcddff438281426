namespace Scamper.Game.Core.Dormant;

/// <summary>One point of a path: an anchor that the path runs through, or a control point that bends it.</summary>
public sealed class ZeltoSplinePointVO
{
    public bool isControl;
    public Vector3 pos;
    public Quaternion quat;
    public Vector3 scale;

    /// <summary>For anchors only: the length of the polyline through the anchors up to this one, and the time at which the path arrives.</summary>
    public float distance, time;

    public ZeltoSplinePointVO() => isControl = true;

    public ZeltoSplinePointVO(SceneObject trans)
    {
        pos = trans.Position;
        quat = trans.Rotation;
        scale = trans.LocalScale;
    }

    public ZeltoSplinePointVO(ZeltoSplinePointVO other)
    {
        isControl = other.isControl;
        pos = other.pos;
        quat = other.quat;
        scale = other.scale;
        distance = other.distance;
        time = other.time;
    }
}
