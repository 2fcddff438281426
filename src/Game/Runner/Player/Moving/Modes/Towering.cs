using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>The giant: he strides straight ahead and can't be steered. Only the role grows; the capsule keeps its size.</summary>
sealed class Towering(PlayerControl runner) : Running(runner)
{
    /// <summary>The giant's speed, which stays the runner's own afterwards.</summary>
    const float Speed = 80;

    const float CameraDistance = 90, CameraHeight = 20;

    float time;

    public override float TailLength => 18;

    public override void Enter()
    {
        Runner.speed = Speed;
        time = 0;
    }

    public override void Leave()
    {
        SetSize(1);
        CameraFollow.self?.RestoreCameraParam();
        // A gesture made meanwhile would send him aside long after it was meant.
        Runner.SetGestureId(Gesture.none);
    }

    public override void Animate()
    {
        Runner.modeCtrl?.PlayTitan();
        if (time > Runner.GrowUp.End) return;
        SetSize(Runner.GrowUp.At(time += Clock.Delta));
        if (time <= Runner.GrowUp.End) return;
        CameraFollow.self?.SetDistance(CameraDistance);
        CameraFollow.self?.SetHeight(CameraHeight);
    }

    public override void StepOnLine()
    {
        Runner.SetGestureId(Gesture.none);
        base.StepOnLine();
    }

    /// <summary>Sends a bar flying.</summary>
    public override bool RamBar(SceneObject bar)
    {
        (bar.Parent ?? bar).GetOrAdd<PushedBar>().Push(Runner.moveDirectionWorld);
        return true;
    }

    void SetSize(float size)
    {
        if (Runner.role.Alive()) Runner.role.LocalScale = new(size);
    }
}
