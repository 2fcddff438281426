namespace Scamper.Game.Football;

/// <summary>One corner of the goal: where the ball crosses the keeper's reach, how he dives there, and where a saved ball goes.</summary>
public sealed class CatchBallData
{
    /// <summary>How far the dive leads to the keeper's right, and twice the height of its arc.</summary>
    public Vector2 offset;

    public SceneObject catchBallPoint = null!;

    /// <summary>The keeper's dive, and the one in which the ball takes him along.</summary>
    public string catchBallAnimName = "", hitFaceAnimName = "";

    /// <summary>The seconds into the dive at which his hands meet the ball.</summary>
    public float catchKeyframeTime;

    /// <summary>How far a saved ball flies, by how many degrees off the keeper's front, and for how many seconds.</summary>
    public float savedOutBallDistance, savedOutBallAngle, savedOutTime;

    /// <summary>The shares of the camera's clip between which time runs at <see cref="slowAnimSpeed"/>.</summary>
    public float slowDownKeyframe, restoreKeyframe, slowAnimSpeed;

    Vector3 startPosition, savedOutBallForward;
    float savedOutGravity;

    public Vector3 GetGoalKeeperCatchPosition(SceneObject start, float normalTimeRight, float normalTimeHeight, float forwardDis)
    {
        var way = DiveAt(normalTimeRight, normalTimeHeight);
        return start.Position + start.Right * way.X + start.Up * way.Y - start.Forward * forwardDis;
    }

    /// <summary>How far the keeper has come to his right and up, at shares of his dive.</summary>
    public Vector2 DiveAt(float normalTimeRight, float normalTimeHeight) =>
        new(offset.X * normalTimeRight, 2 * offset.Y * normalTimeHeight * (1 - normalTimeHeight));

    /// <summary>Starts a saved ball, which is so high above the kick.</summary>
    public void Init(Vector3 position, Vector3 forward, float height)
    {
        startPosition = position;
        savedOutBallForward = forward;
        savedOutGravity = -2 * height / (savedOutTime * savedOutTime);
    }

    public Vector3 GetSavedOutBallPosition(float time) =>
        startPosition + savedOutBallForward * (savedOutBallDistance * time / savedOutTime) + Maths.Up * (savedOutGravity * time * time / 2);

    public void DrawPath(SceneObject start)
    {
        const float Segments = 20;
        for (var i = 0; i < Segments; i++) DebugLines.Line(At(i / Segments), At((i + 1) / Segments), new(1, 0, 0));

        Vector3 At(float share) => GetGoalKeeperCatchPosition(start, share, share, 0);
    }
}
