namespace Scamper.Game.Ads.Dormant;

/// <summary>Makes the images below it blink.</summary>
public sealed class PushEffectCtrl : Component
{
    const float Faintest = 0.05f;

    public float interval = 1;

    List<Image> images = [];
    float tick;
    bool forwad = true;

    protected override void OnStarted() => images = Owner.GetAllBelow<Image>();

    protected override void OnUpdate()
    {
        forwad &= tick < interval;
        tick += forwad ? Clock.Delta : -Clock.Delta;
        if (!forwad && tick <= Faintest)
        {
            forwad = true;
            tick = Faintest;
        }
        foreach (var image in images) image.Colour = image.Colour with { A = Math.Min(tick, 1) };
    }
}
