namespace Scamper.Game.Core.Dormant;

/// <summary>Fades the whole screen to a colour or a picture and back.</summary>
public sealed class ZeltoCameraFade : ZeltoInstanceMono<ZeltoCameraFade>
{
    const float DefaultDuration = 0.5f;

    public Colour guiColor = Colour.White;
    ZeltoCameraFadeAction fadeAction = new ZeltoCameraFadeAlpha();
    ScreenTint tint = null!;
    Colour colour = Colour.Black;

    public static void FadeIn(ZeltoCameraFadeDelegate? fadeDelegate) => FadeIn(DefaultDuration, fadeDelegate);

    public static void FadeIn(float durationVal, ZeltoCameraFadeDelegate? fadeDelegate) => instance.Fade(ZeltoCameraFadeType.In, durationVal, fadeDelegate);

    public static void FadeOut(ZeltoCameraFadeDelegate? fadeDelegate) => FadeOut(DefaultDuration, fadeDelegate);

    public static void FadeOut(float durationVal, ZeltoCameraFadeDelegate? fadeDelegate) => instance.Fade(ZeltoCameraFadeType.Out, durationVal, fadeDelegate);

    public static void FadeInOut(ZeltoCameraFadeDelegate? fadeDelegate) => FadeInOut(DefaultDuration, fadeDelegate);

    public static void FadeInOut(float durationVal, ZeltoCameraFadeDelegate? fadeDelegate) =>
        instance.Fade(ZeltoCameraFadeType.InOut, durationVal, fadeDelegate);

    protected override void OnInstance()
    {
        Owner.Survives = true;
        tint = Owner.GetOrAdd<ScreenTint>();
        Enabled = false;
    }

    public void Fade(ZeltoCameraFadeType fadeTypeVal, float durationVal, ZeltoCameraFadeDelegate? fadeDelegate)
    {
        fadeAction.Fade(fadeTypeVal, durationVal, fadeDelegate);
        Enabled = true;
    }

    public void SetAction() => fadeAction = new ZeltoCameraFadeAlpha();

    public void SetTexture() => SetTexture(Colour.Black);

    public void SetTexture(Colour plain)
    {
        colour = plain;
        tint.Picture = null;
    }

    public void SetTexture(Picture picture)
    {
        colour = Colour.White;
        tint.Picture = picture;
    }

    public void SetRect() => tint.Size = Canvas.ScreenSize;

    public void SetRect(float widthVal, float heightVal) => tint.Size = new(widthVal, heightVal);

    protected override void OnUpdate()
    {
        if (fadeAction.enabled) fadeAction.Update(Clock.Delta);
        else Enabled = false;
        tint.Colour = colour * guiColor with { A = fadeAction.alpha };
    }

    protected override void OnDisabled() => tint.Colour = Colour.Clear;
}
