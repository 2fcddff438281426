using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>Shakes an object about the place where it rests.</summary>
[Order(FrameOrder.AfterCamera)]
public sealed class SmoothShakeEffect : Component
{
    public SceneObject? shakeTarget;

    /// <summary>All shakes. They are asked for by their number, from 1.</summary>
    public List<SmoothShakeInfo> shakeList = [];

    SmoothShakeInfo? shake;
    Vector3 rest, goal;
    int round, step;

    protected override void OnCreated() => SetOriginalPos();

    /// <summary>Takes the object's present position as its rest position.</summary>
    public void SetOriginalPos() => rest = shakeTarget?.LocalPosition ?? default;

    public Vector3 GetCenterPoint() => rest;

    public void ShowEffect(int shakeId)
    {
        if (!IsPossible(shakeId)) return;
        StopEffect();
        shake = shakeList[shakeId - 1];
        (round, step) = (0, 0);
        goal = GetShakePoint();
    }

    /// <summary>Whether a shake can be shown. If not, the reason is logged.</summary>
    bool IsPossible(int shakeId)
    {
        if (shakeTarget?.Parent is null) EngineLog.Error("未找到震动对象父结点");
        else if (shakeId < 1 || shakeId > shakeList.Count) EngineLog.Error($"震屏shakeId={shakeId}不存在");
        else if (shakeList[shakeId - 1].loopTimer <= 0) EngineLog.Error("震屏循环次数必须大于0");
        else if (shakeList[shakeId - 1].shakeAttributes.Count == 0) EngineLog.Error($"震屏shakeId={shakeId}没有步骤");
        else return true;
        return false;
    }

    public void StopEffect()
    {
        if (shake is null) return;
        shake = null;
        if (shakeTarget.Alive()) shakeTarget.LocalPosition = rest;
    }

    protected override void OnLateUpdate()
    {
        if (shake is null || !shakeTarget.Alive() || Master.gameState is not (GameState.Running or GameState.Die)) return;
        shakeTarget.LocalPosition = Maths.MoveTowards(shakeTarget.LocalPosition, goal, shake.shakeAttributes[step].shakeSpeed * Clock.Delta);
        if (shakeTarget.LocalPosition != goal) return;
        if (++step == shake.shakeAttributes.Count) (round, step) = (round + 1, 0);
        if (round == shake.loopTimer) StopEffect();
        else goal = GetShakePoint();
    }

    /// <summary>The goal of the present step, whose direction is along the object's own axes.</summary>
    Vector3 GetShakePoint()
    {
        var push = shake!.shakeAttributes[step];
        Vector3 way = push.shakeDirect switch
        {
            SmoothShakeDirect.Left => -Maths.Right,
            SmoothShakeDirect.Right => Maths.Right,
            SmoothShakeDirect.Up => Maths.Up,
            SmoothShakeDirect.Down => -Maths.Up,
            SmoothShakeDirect.Front => Maths.Forward,
            SmoothShakeDirect.Back => -Maths.Forward,
            _ => default,
        };
        return rest + shakeTarget!.LocalRotation.Turn(way) * push.shakeOffset;
    }
}
