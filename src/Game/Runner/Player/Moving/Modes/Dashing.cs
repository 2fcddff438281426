using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>The dash: a burst of speed in which only lane changes are read.</summary>
sealed class Dashing(PlayerControl runner) : Movement(runner)
{
    /// <summary>Brings him to the ground if he was in the air.</summary>
    const float Fall = 100;

    float multiplier, length, time;

    public override float SpeedMulti => multiplier;

    public float Left => length - time;

    public void Start(float multiplier, float length)
    {
        this.multiplier = multiplier;
        this.length = length;
        time = 0;
    }

    public override void Enter()
    {
        CameraFollow.self?.SetCameraAttri(1, 1);
        FairyControl.self?.isFairySlide = true;
    }

    public override void Leave()
    {
        CameraFollow.self?.SetCameraAttri(1, 1);
        Runner.effects.ShowAccSpark(false);
    }

    public override void Animate()
    {
        Runner.modeCtrl?.PlayDash();
        Runner.effects.ShowAccSpark(true);
    }

    public override float? OwnPace => Runner.speed * multiplier;

    public override void Step()
    {
        CountDown();
        Runner.Move(new(0, -Fall, Runner.speed * multiplier));
        Steer();
    }

    public override void StepOnLine()
    {
        CountDown();
        Steer();
    }

    public override void Kick() { }

    void CountDown()
    {
        if ((time += Clock.Delta) >= length) Runner.SetMode(GameMode.NormalRun);
    }
}
