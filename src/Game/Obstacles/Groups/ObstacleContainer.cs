using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Whether a container moves between two points or along a curve.</summary>
public enum ObstacleContainerType { 两点移动, 曲线移动 }

/// <summary>An invisible parent that carries several obstacles and pickup groups along. Its box collider is the volume that can set it off.</summary>
public sealed class ObstacleContainer : Component
{
    /// <summary>The number by which descriptions refer to it.</summary>
    public int containerId;

    public ObstacleContainerType type;
    public MoveObstacleAttribute moveObstacleAttribute = new();
    public SplineObstacleAttribute splineObstacleAttribute = new();

    /// <summary>The child that a curve moves.</summary>
    public SceneObject? Child;

    bool m_enabled;

    bool IsSpline => type == ObstacleContainerType.曲线移动;

    internal KeyframedMover Mover => IsSpline ? splineObstacleAttribute : moveObstacleAttribute;

    public void Deserialize(ObstacleContainerFieldInfo info)
    {
        Owner.SetLocalPose(info.localPosition, info.localRotation);
        Owner.LocalScale = info.localScale == Vector3.Zero ? Vector3.One : info.localScale;
        if (Owner.Get<BoxCollider>() is { } box)
        {
            box.Centre = info.center;
            box.Size = info.size;
        }
        type = info.type;
        Mover.Deserialize(info, Owner);
    }

    public ObstacleContainerFieldInfo Serialized() => ObstacleContainerFieldInfo.CreateObstacleContainerInfo(this);

    /// <summary>Puts the container back to the start of its path, each time that its road is laid.</summary>
    public void Init()
    {
        m_enabled = false;
        Owner.Get<Collider>()?.Enabled = Mover.activeType == ActiveType.触发器激活;
        if (Child.Alive()) Child.SetLocalPose(Vector3.Zero, Quaternion.Identity);
        Mover.Reset();
    }

    public void AddChildInSplineMode()
    {
        if (!Child.Alive()) Child = Owner.AddChild("Spline_Child");
    }

    /// <summary>The object below which its contents stand.</summary>
    internal SceneObject Holder(bool isPlaying)
    {
        if (!IsSpline || !isPlaying) return Owner;
        AddChildInSplineMode();
        return Child!;
    }

    /// <summary>Whether it is ahead of the runner and nearer than this; below 0, whether it is behind him and further away.</summary>
    public bool CheckActive(float distance) => ObstacleMover.IsInRange(Owner.Position, distance);

    protected override void OnStarted()
    {
        if (Authoring.IsOn) return;
        if (IsSpline) splineObstacleAttribute.Init(Owner, Holder(isPlaying: true));
        else moveObstacleAttribute.Init(this);
    }

    protected override void OnUpdate()
    {
        if (Authoring.IsOn) Mover.DrawGizmos(Owner);
        else if (Master.gameState == GameState.Running)
        {
            if (Mover.IsDue(Owner.Position)) m_enabled = true;
            if (m_enabled) Mover.Update();
        }
    }

    protected override void OnEntered(Collider other)
    {
        if (!other.IsRunner()) return;
        Owner.Get<Collider>()!.Enabled = false;
        m_enabled = true;
    }
}
