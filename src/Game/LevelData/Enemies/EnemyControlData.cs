/*
 * Gathers everything stored about one placed enemy: its place, path, speeds and switches, plus a
 * nested record for its behaviour. crossType selects that record, so the two must be changed
 * together. The fields have no logic here; their names or explicit keys, and their initial values,
 * decide how existing files read.
 */
namespace Scamper.Game.LevelData;

/// <summary>A placed enemy. How it crosses the runner's way decides which one of its six behaviours is stored.</summary>
public sealed class EnemyControlData : IDataSerializable
{
    public Vector3 localPosition;
    public Quaternion localRotation;

    /// <summary>0 meets the runner, 1 does not, 2 runs after him, 3 runs ahead of him, 4 stands still, 5 defends.</summary>
    public int crossType;
    public int moveType;
    public bool isHurtInterrupt = true;
    public int actionType, enemyId, level, HP;
    public float appearTime, distance;
    public float trackLength, trackHeight, trackShift;
    public Vector3 startPos;
    public Quaternion startRot;
    /// <summary>
    /// Full size, where a file has no scale; the default of a Vector3 would be zero.
    /// </summary>
    public Vector3 startScale = Vector3.One;
    public Vector3 endPos;
    public Quaternion endRot;
    public int curIndex;
    public float deltaDistance;
    public Vector3[]? bezierPointsPos;
    public Quaternion[]? bezierPointsRot;
    public float startSpeed, totalTime;
    public int[]? standAniId;
    public float standDelay;
    public bool lookPlayer, isBombSelf;
    public int specialRate;
    public bool needCheckGround;
    /// <summary>
    /// Each condition compares crossType with one number. With crossType 3 only backEnemy is
    /// stored, and the other five are left out even if they are set.
    /// </summary>
    [StoredWhen(nameof(crossType), 0)] public MeetEnemyBaseData? meetEnemy;
    [StoredWhen(nameof(crossType), 1)] public DontMeetEnemyBaseData? dontMeetEnemy;
    [StoredWhen(nameof(crossType), 2)] public RunAfterEnemyBaseData? runAfterEnemy;
    [StoredWhen(nameof(crossType), 3)] public BackEnemyBaseData? backEnemy;
    [StoredWhen(nameof(crossType), 4)] public StaticEnemyBaseData? staticEnemy;
    [StoredWhen(nameof(crossType), 5)] public DefendEnemyBaseData? defendEnemy;
    /// <summary>
    /// Stored as a list of objects; one null item in it makes the writing of the whole enemy fail.
    /// </summary>
    public EnemyDeadBackData[]? enemyDeadBack;
    public int movePathType;
    public float holdtime;

    // Four keys end with a space; the points in small letters are others.
    [DataSerializable(key = "PointA ")] public Vector3 PointA = new(0, 0, 2);
    [DataSerializable(key = "PointB ")] public Vector3 PointB = new(0, 0, -2);
    public Vector3 pointA, pointB;
    [DataSerializable(key = "Speed ")] public float Speed;
    [DataSerializable(key = "isLoop ")] public bool isLoop;
    public bool AutoClose;
    /// <summary>
    /// Stored flat, three floats for each position and four for each rotation, so two nodes give 6
    /// and 8 floats.
    /// </summary>
    public Vector3[]? splineNodePos;
    public Quaternion[]? splineNodeRot;
    public bool useFlyAnims, needDropToGroundWhenDie, needFaceToPlayer;
    public bool useOwnBeAttackDistance;
    public float beAttackDistance;
    public bool useOwnRecycleDistance;
    public float recycleDistance;
    public bool needStopDefendWhenDie, isPushEnemy, UseSelfHPConfig;
    /// <summary>
    /// True unless the file says otherwise, unlike the switches above that start as false.
    /// </summary>
    public bool isPauseEnemy = true;
}

public sealed class EnemyControlFactory : DefaultDataSerializableFactory<EnemyControlData>;
