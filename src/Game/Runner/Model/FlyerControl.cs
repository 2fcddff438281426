namespace Scamper.Game.Runner;

/// <summary>Plays the clips of a flying mount: its loop, a bank at each lane change, and the way it comes loose.</summary>
public sealed class FlyerControl : Component
{
    ClipPlayer ani = null!;
    bool canPlayFly = true;

    protected override void OnCreated() => ani = Owner.GetOrAdd<ClipPlayer>();

    protected override void OnUpdate()
    {
        if (canPlayFly && !ani.IsAnyPlaying) ani.Play("Fly");
    }

    public void TurnLeft() => Bank("FlyLeft");

    public void TurnRight() => Bank("FlyRight");

    public void PlayFallOff()
    {
        canPlayFly = false;
        ani["FallOff"].Time = 0;
        ani["FallOff"].Speed = 2;
        ani.Play("FallOff");
    }

    void Bank(string clip)
    {
        const float Fade = 0.1f;
        if (ani.Has(clip)) ani.CrossFade(clip, Fade);
    }
}
