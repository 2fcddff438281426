namespace Scamper.Game.UIKit;

/// <summary>Moves an object along a curve through some points, at an even speed.</summary>
public sealed class Path_tween : Component
{
    const float CustomPathTime = 1, Linger = 2;

    public List<SceneObject> paths = [];
    public SceneObject targetObj = null!;

    /// <summary>Units a second.</summary>
    public float speed = 1;

    public void startPath() => targetObj.MoveAlongAt(StartOn(paths), speed);

    public void startPathDuration(float time) => targetObj.MoveAlong(StartOn(paths), time);

    public void startCustomPath(SceneObject[] path_custom) => StartCustomPathWithFun(path_custom, false);

    public void StartCustomPathWithFun(SceneObject[] path_custom, bool is_Disappeared) =>
        targetObj.MoveAlong(StartOn(path_custom), CustomPathTime).Then(() => destroyObj(is_Disappeared));

    public void destroyObj(bool isDisappeared)
    {
        if (isDisappeared) Owner.Destroy(Linger);
    }

    /// <summary>Puts the object on the first point, and returns the others.</summary>
    Vector3[] StartOn(IReadOnlyList<SceneObject> points)
    {
        if (points.Count > 1) targetObj.Position = points[0].Position;
        return [.. points.Skip(points.Count > 1 ? 1 : 0).Select(point => point.Position)];
    }
}
