namespace Scamper.Game.Progression;

/// <summary>Makes an egg stir now and then.</summary>
public sealed class PetEggAniControl : Component
{
    /// <summary>The seconds between two stirs. One of them is drawn in every frame, so the shortest all but always decides.</summary>
    public float[] waitTime = [6, 10, 14];

    ClipPlayer? clips;
    float time;

    protected override void OnStarted()
    {
        clips = Owner.GetAbove<ClipPlayer>() ?? Owner.GetBelow<ClipPlayer>();
        // A broken egg cracks first.
        if (clips is not null && Owner.Name.StartsWith("fen", StringComparison.Ordinal)) this.CallLater(nameof(ChangeAni), clips["BreakEgg"].Length);
    }

    protected override void OnUpdate()
    {
        if ((time += Clock.Delta) > Dice.Pick(waitTime)) ChangeAni();
    }

    public void ChangeAni()
    {
        time = 0;
        if (clips is null) return;
        if (clips.IsPlaying("Idle1")) clips.Play("Idle2");
        else clips.Stop();
        clips.PlayQueued("Idle1");
    }
}
