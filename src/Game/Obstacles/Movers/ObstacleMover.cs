using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Base of the settings and state that move an obstacle or a container. The owner decides when it wakes, and then steps it.</summary>
public abstract class ObstacleMover
{
    public ActiveType activeType;

    /// <summary>Whether the distance counts in a straight line, and only ahead of the runner, or behind him.</summary>
    public bool openDistanceMode;

    /// <summary>The volume that sets it off.</summary>
    public SceneObject? triggerTarget;

    /// <summary>How near the runner must be to set it off. Below 0: how far he must have passed.</summary>
    internal abstract float WakeDistance { get; set; }

    /// <summary>Whether it directs the obstacle's clips too. The obstacle's own settings of clips, sounds and results don't count then.</summary>
    internal virtual bool IsScripted => false;

    /// <summary>Goes back to the beginning.</summary>
    public abstract void Reset();

    /// <summary>Moves by one frame.</summary>
    public abstract void Update();

    /// <summary>Takes the obstacle that it is to move, before its first frame.</summary>
    internal virtual void Start(ObstacleComponent obstacle) { }

    /// <summary>Called each time that the obstacle is shown.</summary>
    internal virtual void OnShown() => Reset();

    /// <summary>Called when it is set off.</summary>
    internal virtual void OnWoken() { }

    /// <summary>Called when the obstacle comes into view.</summary>
    public virtual void OnBecameVisible() { }

    /// <summary>Called when a collider enters the obstacle's own volume.</summary>
    public virtual void OnCatchItemTrigger(Collider other) { }

    /// <summary>Shows authors the way.</summary>
    public abstract void DrawGizmos(SceneObject owner);

    /// <summary>Takes the settings of an obstacle's description.</summary>
    public virtual void Deserialize(ObstacleComponentFieldInfo obsInfo, SceneObject parent)
    {
        ReadActivation(obsInfo);
        if (activeType == ActiveType.触发器激活) triggerTarget = ActiveTrigger.Place(triggerTarget, parent, obsInfo.triggerTargetInfo ?? new());
    }

    protected void ReadActivation(MovingDescription info)
    {
        activeType = info.activeType;
        WakeDistance = info.activeDistance;
        openDistanceMode = info.openDistanceMode;
    }

    /// <summary>Readies the trigger volume, each time that the obstacle is shown. An author gives it only a box, and an obstacle from the pool
    /// may keep one that it does not need this time.</summary>
    internal void ArmTrigger()
    {
        if (!triggerTarget.Alive()) return;
        triggerTarget.GetOrAdd<ActiveTrigger>();
        triggerTarget.Active = activeType == ActiveType.触发器激活;
    }

    /// <summary>Whether the runner is near enough to a place to set off a mover that waits for a distance.</summary>
    internal bool IsDue(Vector3 place)
    {
        if (activeType != ActiveType.距离激活 || PlayerControl.self is not { } runner) return false;
        return openDistanceMode ? IsInRange(place, WakeDistance) : runner.Owner.DistanceAhead(place) < WakeDistance;
    }

    /// <summary>Whether a place is ahead of the runner and nearer than a distance; below 0, whether it is behind him and further away.</summary>
    internal static bool IsInRange(Vector3 place, float distance)
    {
        if (PlayerControl.self is not { } runner) return false;
        var ahead = runner.Owner.DistanceAhead(place);
        var isNear = runner.Owner.IsWithin(place, distance);
        return distance > 0 ? ahead > 0 && isNear : ahead < 0 && !isNear;
    }

    /// <summary>Gives a list of node objects the stored poses. Nodes are kept from one show to the next, since obstacles are pooled.</summary>
    protected static void PlaceNodes(List<SceneObject> nodes, SceneObject parent, Vector3[] places, Quaternion[]? turns, Func<int, string> nameOf)
    {
        while (nodes.Count > places.Length)
        {
            nodes[^1].DestroyNow();
            nodes.RemoveAt(nodes.Count - 1);
        }
        while (nodes.Count < places.Length) nodes.Add(new(nameOf(nodes.Count + 1)));
        for (var i = 0; i < places.Length; i++)
        {
            nodes[i].SetParent(parent, keepWorldPose: false);
            nodes[i].SetLocalPose(places[i], turns?.Length > i ? turns[i] : Quaternion.Identity);
        }
    }
}
