namespace Scamper.Game.Obstacles;

/// <summary>The time-based form of the mover: it returns offsets, for callers that move the part themselves.</summary>
public sealed partial class MoveObstacleAttribute
{
    // Seconds along the way, and for all of it.
    float moveTimer, Duration;

    public void Init(SceneObject tr, SceneObject child)
    {
        Self = tr;
        this.child = child;
        moveTimer = 0;
        A_B = false;
        TakeEnds();
        Duration = Speed > 0 ? Vector3.Distance(pointA, pointB) / Speed : 0;
    }

    /// <summary>Goes on by a frame. True once it has stopped at the far end.</summary>
    public bool UpdateLocalPos(out Vector3 localOffsetPos)
    {
        moveTimer = Math.Clamp(moveTimer + (A_B ? -Clock.Delta : Clock.Delta), 0, Duration);
        localOffsetPos = GetLocalPos(moveTimer);
        var isAtEnd = moveTimer == (A_B ? 0 : Duration);
        if (isAtEnd && isLoop) A_B = !A_B;
        return isAtEnd && !isLoop;
    }

    public Vector3 GetLocalPos(float moveTimer) => Duration > 0 ? child!.Rotation.Turn(PointB) * (moveTimer / Duration) : Vector3.Zero;
}
