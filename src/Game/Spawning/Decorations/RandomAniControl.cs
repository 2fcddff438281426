namespace Scamper.Game.Spawning;

/// <summary>Plays one of two clips at random, again and again.</summary>
public sealed class RandomAniControl : Component
{
    /// <summary>How often the first clip is chosen, in percent.</summary>
    const int FirstShare = 30;

    public string ani1 = "Idle1", ani2 = "Idle2";

    ClipPlayer? ani;
    double clipEnd;

    protected override void OnCreated() => ani = Owner.Get<ClipPlayer>();

    protected override void OnEnabled() => clipEnd = 0;

    protected override void OnUpdate()
    {
        if (ani is null || Clock.ExactTime < clipEnd) return;
        var clip = ani[Dice.Chance(FirstShare) ? ani1 : ani2];
        clip.Time = 0;
        ani.CrossFade(clip.Name);
        clipEnd = Clock.ExactTime + clip.Length;
    }
}
