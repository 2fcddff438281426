namespace Scamper.Game.Obstacles;

/// <summary>The settings for what touching an obstacle does. Each result reads its own.</summary>
public sealed class TriggerResultData
{
    /// <summary>Takes the place of the obstacle.</summary>
    public Template? newPrefab;

    /// <summary>The clip of an obstacle that flies away.</summary>
    public ObstacleAnimClip triggerAnimClip = new();

    /// <summary>How fast it flies away, or throws the runner: upwards and ahead, in units a second.</summary>
    public float upSpeed = 15, flySpeed = 15;

    /// <summary>The gravity of either flight.</summary>
    public float gravity = 15;

    /// <summary>How far to the right it flies, in degrees.</summary>
    public float shiftAngle;

    /// <summary>Where the runner is thrown from, and where to.</summary>
    public SceneObject? bounceTarget, bounceStart;

    /// <summary>Parts that can stand in the place of the usual one. A bit for each says whether it is there.</summary>
    public SceneObject? openMechanism1, openMechanism2, openMechanism3, openMechanism4;
    public int mechanismCount;

    /// <summary>Whether he can change lanes in the air.</summary>
    public bool isCanShift;

    /// <summary>The dash: the multiple of the runner's speed, and its seconds.</summary>
    public float accSpeed = 3, accTime = 0.7f;

    /// <summary>The pickup groups that the obstacle leaves when it breaks.</summary>
    public List<SceneObject> pickupTrigger = [];

    public void Deserialize(ObstacleComponentFieldInfo info, TriggerResult result)
    {
        switch (result)
        {
            case TriggerResult.碰撞击飞 or TriggerResult.上跳击飞加不上跳角色受伤:
                flySpeed = info.flySpeed;
                upSpeed = info.upSpeed;
                gravity = info.gravity;
                shiftAngle = info.shiftAngle;
                triggerAnimClip.speed = info.triggerAnimClipSpeed;
                break;
            case TriggerResult.加速:
                accSpeed = info.accSpeed;
                accTime = info.accTime;
                break;
            case TriggerResult.弹跳:
                flySpeed = info.flySpeed;
                gravity = info.gravity;
                isCanShift = info.isCanShift;
                mechanismCount = info.mechanismCount;
                PlaceBounce(info);
                break;
            case TriggerResult.生成收集物组:
                pickupTrigger = info.pickupTrigger;
                break;
        }
    }

    void PlaceBounce(ObstacleComponentFieldInfo info)
    {
        if (bounceTarget.Alive()) bounceTarget.LocalPosition = info.bounceTarget;
        if (bounceStart.Alive()) bounceStart.LocalPosition = info.bounceStart;
        if (bounceStart?.Parent is { } usual) usual.Active = mechanismCount == 0;
        Show(openMechanism1, 0, info.openMechanism1);
        Show(openMechanism2, 1, info.openMechanism2);
        Show(openMechanism3, 2, info.openMechanism3);
        Show(openMechanism4, 3, info.openMechanism4);

        void Show(SceneObject? mechanism, int bit, Vector3 place)
        {
            if (!mechanism.Alive()) return;
            mechanism.LocalPosition = place;
            mechanism.Active = (mechanismCount >> bit & 1) != 0;
        }
    }

    public void Serialize(ObstacleComponentFieldInfo info, TriggerResult result)
    {
        switch (result)
        {
            case TriggerResult.碰撞击飞 or TriggerResult.上跳击飞加不上跳角色受伤:
                info.flySpeed = flySpeed;
                info.upSpeed = upSpeed;
                info.gravity = gravity;
                info.shiftAngle = shiftAngle;
                info.triggerAnimClipSpeed = triggerAnimClip.speed;
                break;
            case TriggerResult.加速:
                info.accSpeed = accSpeed;
                info.accTime = accTime;
                break;
            case TriggerResult.弹跳:
                info.flySpeed = flySpeed;
                info.gravity = gravity;
                info.isCanShift = isCanShift;
                info.bounceTarget = PlaceOf(bounceTarget);
                info.bounceStart = PlaceOf(bounceStart);
                info.openMechanism1 = PlaceOf(openMechanism1);
                info.openMechanism2 = PlaceOf(openMechanism2);
                info.openMechanism3 = PlaceOf(openMechanism3);
                info.openMechanism4 = PlaceOf(openMechanism4);
                info.mechanismCount = Bit(openMechanism1, 0) | Bit(openMechanism2, 1) | Bit(openMechanism3, 2) | Bit(openMechanism4, 3);
                break;
            case TriggerResult.生成收集物组:
                info.pickupTrigger = pickupTrigger;
                break;
        }

        static Vector3 PlaceOf(SceneObject? part) => part?.LocalPosition ?? default;

        static int Bit(SceneObject? mechanism, int bit) => mechanism is { Active: true } ? 1 << bit : 0;
    }
}
