namespace Scamper.Game.LevelData;

/// <summary>An obstacle: where it stands, how it moves, and what it does to the runner.</summary>
public sealed class ObstacleComponentFieldInfoData : IDataSerializable
{
    /// <summary>The container that carries the obstacle; 0 none.</summary>
    public int containerId;

    /// <summary>The obstacle's number in the object pool.</summary>
    public int obstacleID;
    public float moveSpeed;
    public float activeDistance;
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public float colliderRadius = 1;
    public Vector3 colliderCenter, colliderSize = new(3, 3, 1);

    /// <summary>What sets the obstacle off: 0 the runner's distance, 1 a volume, 2 a keyframe.</summary>
    public int activeType;
    public TriggerTargetData? triggerTargetInfo;

    /// <summary>The points of its movement are 0 in the world, 1 in its parent.</summary>
    public int spaceType;
    public Vector3 moveStart, moveEnd, PointB;
    public float rotationSmooth;
    public bool isLoop;

    /// <summary>The curve leads back to its first node.</summary>
    public bool AutoClose = true;
    public Vector3[]? splineNodePos;
    public Quaternion[]? splineNodeRot;

    /// <summary>A polyline obstacle 0 throws an item, 1 catches one.</summary>
    public int openType;

    /// <summary>The corners of a broken line, and what happens at each.</summary>
    public Vector3[]? brokenLinePos;
    public BrokenLineAnimEventData[]? brokenLineAnimEvent;

    /// <summary>What the obstacle catches: its place, its kind and number in the object pool, and at which corner, counted from 1.</summary>
    public CatchObstacleInfoData? catchObsInfo;
    public int spawnType, spawnID, catchAnimID;
    public float startSpeed;
    public Vector3 bounceTarget, bounceStart;

    /// <summary>The points of a mechanism; a bit for each says whether it is used.</summary>
    public Vector3 openMechanism1, openMechanism2, openMechanism3, openMechanism4;
    public int mechanismCount;

    /// <summary>Whether the runner can change lanes during a bounce.</summary>
    public bool isCanShift;

    /// <summary>How the obstacle flies off when it is hit.</summary>
    public float upSpeed = 7, flySpeed = 60, gravity = 15, shiftAngle;
    public float triggerAnimClipSpeed = 1;

    /// <summary>How much faster, and for how long, the runner gets.</summary>
    public float accSpeed = 3, accTime = 0.7f;
    public int animationType;
    public float distanceClear = -1;

    /// <summary>The obstacle appears only by chance, from 0 to 1.</summary>
    public bool random;
    public float randomRate;

    /// <summary>0 is no shake.</summary>
    public int cameraShakeID;

    /// <summary>1 stands for 35.</summary>
    public float activeAnimDis = 1;
    public float standDelay;
    public bool isActiveTargetEffect = true;

    /// <summary>A runner whom it kills is revived 0 in place, 1 at a point.</summary>
    public int resurrectionType;
    public Vector3 resurrectPos;

    /// <summary>0 none, 1 idle loop, 2 idle loop until the runner is near, 3 once when he is near, 4 then an idle loop, 5 idle loop until
    /// he touches it, 6 random, 7 loop until its goal, 8 loop from when he is near until its goal, 9 random from when he is near,
    /// 10 one clip when he is near, 11 a list of idle clips, 12 idle loop, one clip when he is near, idle loop.</summary>
    public int animType;
    public ObstacleAnimClipData? animClip, activeAnimClip;
    public string[]? idleAnimNames;
    public float minRandomTime, maxRandomTime;

    /// <summary>Particles: 0 none, 1 when the runner is near, 2 when he touches it, 3 at the end of its way.</summary>
    public int particleType;
    public float activeParticleDis;
    public bool isRender = true;
    public bool openDistanceMode;
    public KeyframeAnimAttributeData? keyframeAttribute;

    /// <summary>1 changes the camera for a while.</summary>
    public int cameraParamType;
    public CameraParameterRecorderData? cameraParameterRecorderData;

    /// <summary>The runner's skills do not harm it.</summary>
    public bool skillProtected;
    public bool useOwnShowDistance;
    public float showDistance;

    /// <summary>The obstacle flies on a parabola to a target.</summary>
    public bool useParaCurveMove;
    public float paraCurveMoveTime = 2;

    // This is a stored field of its own; it differs from upSpeed only in case.
    public float upspeed = 10;
    public string? paraTargetName;
    public Vector3 paraCurveMove_localPosition;
    public Quaternion paraCurveMove_localRotation;

    public bool isSpawned { get; set; }
    public bool isHide { get; set; }
}

public sealed class ObstacleComponentFieldInfoFactory : DefaultDataSerializableFactory<ObstacleComponentFieldInfoData>;
