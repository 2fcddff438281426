using Scamper.Game.LevelData;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>Brings a decoration to life when the runner comes near: it sets out for another place or turns round, and plays a clip.</summary>
public sealed class BuildComponent : Component
{
    public enum MoveType { 两点移动, 旋转, 静止 }

    public enum RotateType { X轴, Y轴, Z轴 }

    public enum AnimType { 无, 暂停后播放一次 }

    public MoveType moveType;
    public RotateType rotateType;
    public AnimType animType;

    /// <summary>The offset of the decoration's target, along the world's axes.</summary>
    public Vector3 target;

    /// <summary>Units a second, or degrees a second.</summary>
    public float speed;
    public float acceration;

    /// <summary>How far ahead of the runner it comes to life.</summary>
    public float activeDis;

    public ClipPlayer? anim;
    public ObstacleAnimClip? animClip;

    bool showEffect, isMoveEnd, isPlayAnim;
    Vector3 direction, end;
    float startSpeed;

    ClipState? Clip => animType == AnimType.暂停后播放一次 && animClip is { name.Length: > 0 } ? anim?[animClip.name] : null;

    public void Deserialize(BuildComponentInfo info)
    {
        (moveType, rotateType) = ((MoveType)info.moveType, (RotateType)info.rotateType);
        target = info.target;
        speed = info.speed;
        acceration = info.acceration;
        activeDis = info.activeDis;
        animClip = info.animClip;
        InitAnim();
    }

    public void Serialize(BuildComponentInfo info)
    {
        info.moveType = (int)moveType;
        info.rotateType = (int)rotateType;
        info.target = target;
        info.speed = speed;
        info.acceration = acceration;
        info.activeDis = activeDis;
        info.animClip = animClip;
    }

    protected override void OnEnabled() => InitAnim();

    protected override void OnDisabled() => showEffect = isMoveEnd = false;

    protected override void OnUpdate()
    {
        if (Authoring.IsOn) DrawWay();
        else if (moveType != MoveType.静止 && !isMoveEnd) Step();
    }

    void Step()
    {
        if (!showEffect)
        {
            Wake();
            return;
        }
        if (moveType == MoveType.旋转) UpdateRotation();
        else UpdateMoveTowards();
        UpdateAnim();
    }

    void Wake()
    {
        if (PlayerControl.self is not { } runner || runner.Owner.DistanceAhead(Owner.Position) > activeDis) return;
        showEffect = true;
        startSpeed = speed;
        end = Owner.Position + target;
        direction = moveType == MoveType.两点移动 ? target.Normalized() : rotateType switch
        {
            RotateType.X轴 => Owner.Right,
            RotateType.Y轴 => Owner.Up,
            _ => Owner.Forward,
        };
    }

    void UpdateMoveTowards()
    {
        var next = Owner.Position + direction * (startSpeed * Clock.Delta + acceration * Clock.Delta * Clock.Delta / 2);
        startSpeed += acceration * Clock.Delta;
        isMoveEnd = Vector3.Dot(direction, end - next) <= 0;
        Owner.Position = isMoveEnd ? end : next;
    }

    void UpdateRotation() => Owner.LocalRotation *= Quaternion.CreateFromAxisAngle(direction, speed * Clock.Delta * Maths.Radians);

    /// <summary>Holds the first moment of the clip until the runner comes.</summary>
    void InitAnim()
    {
        isPlayAnim = false;
        Play(speed: 0);
    }

    void UpdateAnim()
    {
        if (isPlayAnim) return;
        isPlayAnim = true;
        Play(animClip?.speed ?? 1);
    }

    void Play(float speed)
    {
        if (Clip is not { } clip) return;
        clip.Time = 0;
        clip.Speed = speed;
        clip.Wrap = WrapMode.Once;
        anim!.Play(clip.Name);
    }

    void DrawWay()
    {
        if (moveType == MoveType.两点移动) DebugLines.Line(Owner.Position, Owner.Position + target, GuidePen.Yellow);
    }
}
