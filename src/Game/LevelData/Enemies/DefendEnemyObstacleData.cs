/*
 * Holds the settings of one thrown obstacle, with separate speeds, points and curves for its run,
 * its exit and its hit. It has no logic; DataSerializer stores the public fields under their
 * names, so renaming one cuts it off from existing data.
 */
namespace Scamper.Game.LevelData;

/// <summary>An obstacle that an enemy throws in the way. Its curves are lists of points and of rotations that belong together.</summary>
public sealed class DefendEnemyObstacleData : IDataSerializable
{
    public int obstacleID;
    public float appearTime, waitTime;
    public float runSpeed, exitSpeed, hitSpeed;
    /// <summary>
    /// A file without this key yields true, so changing the initial value changes how such files
    /// read.
    /// </summary>
    public bool isChangeDir = true;
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public Vector3 stopPointPos;
    public Quaternion stopPointRot;
    public Vector3 exitPointPos;
    public Quaternion exitPointRot;
    public Vector3 hitPointPos;
    public Quaternion hitPointRot;
    public Vector3[]? runBezierPointsPos;
    public Quaternion[]? runBezierPointsRot;
    public Vector3[]? exitBezierPointsPos;
    public Quaternion[]? exitBezierPointsRot;
    public Vector3[]? hitBezierPointsPos;
    public Quaternion[]? hitBezierPointsRot;
    public bool dontExit, RotWhenHited;
    public Quaternion Rot_localRotation;
    /// <summary>
    /// Only rotAngle starts at 50; the two others start at 0.
    /// </summary>
    public float rotAngle = 50, rotSpeed, rotAccSpeed;
    public bool hideAfterHitFin;
    public float waitForAniTime;
    public string? waitSpecialAniName;
}

public sealed class DefendEnemyObstacleFactory : DefaultDataSerializableFactory<DefendEnemyObstacleData>;
