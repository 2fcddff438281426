namespace Scamper.Game.LevelData;

/// <summary>The enemy stays in the air, or lands.</summary>
public enum DontMeetEnemyMoveType { 仅空中移动 = 0, 空中落地移动 = 1 }

/// <summary>An enemy that passes by on curves of its own.</summary>
public sealed class DontMeetEnemyBaseData : IDataSerializable
{
    public DontMeetEnemyMoveType moveType;
    public Vector3 exitStartPos = new(0, 0, 20);
    public Quaternion exitStartRot;
    public Vector3 exitEndPos = new(-10, 0, 20);
    public Quaternion exitEndRot;
    public Vector3[]? runBezierPointsPos;
    public Quaternion[]? runBezierPointsRot;
    public Vector3[]? exitBezierPointsPos;
    public Quaternion[]? exitBezierPointsRot;
    public float moveSpeed = 30, runSpeed = 30, exitSpeed = 30;
}

public sealed class DontMeetEnemyFactory : DefaultDataSerializableFactory<DontMeetEnemyBaseData>;
