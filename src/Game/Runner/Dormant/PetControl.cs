using Scamper.Game.Bridge;

namespace Scamper.Game.Runner.Dormant;

/// <summary>The clips of a pet that walks: it runs, and now and then takes a break. It vanishes when the runner dies.</summary>
public sealed class PetControl : Component
{
    const float RunTime = 5;

    /// <summary>A draw from 0 to 99 of at least this much begins a break.</summary>
    const int BreakFrom = 51;

    ClipPlayer ani = null!;
    float upTime;
    bool canPlayRun = true;

    public void Jump() => ani.TryPlay("Jump");
    public void Slide() => Jump();

    public IEnumerator<Wait> PlayJump()
    {
        ani.Play("Jump");
        yield return Wait.Seconds(ani["Jump"].Length);
    }

    protected override void OnCreated() => ani = Owner.GetOrAdd<ClipPlayer>();

    protected override void OnUpdate()
    {
        if (Master.gameState == GameState.Die) Owner.Active = false;
        upTime += Clock.Delta;
        if (canPlayRun) ani.Play("Run");
        if (upTime > ani["Idle"].Length + RunTime)
        {
            (upTime, canPlayRun) = (0, true);
            ani.CrossFade("Run");
        }
        else if (upTime > RunTime && Dice.Percent() >= BreakFrom)
        {
            canPlayRun = false;
            ani.Play("Idle");
        }
        else if (upTime > RunTime && canPlayRun) upTime = 0;
    }
}
