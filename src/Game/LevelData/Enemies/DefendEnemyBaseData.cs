namespace Scamper.Game.LevelData;

/// <summary>The enemy rushes at the runner, moves on a curve, or stands still.</summary>
public enum DefendEnemyMoveType { 冲向主角攻击 = 0, 曲线移动不攻击 = 1, 静止 = 2 }

/// <summary>An enemy that bars the way.</summary>
public sealed class DefendEnemyBaseData : IDataSerializable
{
    public float appearTime, attackFrequency;
    public DefendEnemyMoveType moveType;
    public bool openMoveType, isTimeLocked, isHitObstacle;
    public float moveSpeed;
    public Vector3 runEndPos;
    public Quaternion runEndRot;
    public Vector3[]? runBezierPointsPos;
    public Quaternion[]? runBezierPointsRot;
    public float[]? backDistance = [40, 50];
    public bool waitAfterShow;
    public float waitAfterShowTime;
    public bool isSkillProtected;
}

public sealed class DefendEnemyFactory : DefaultDataSerializableFactory<DefendEnemyBaseData>;
