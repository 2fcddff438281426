namespace Scamper.Game.MapFlow;

/// <summary>A flash over the whole screen: it comes, goes, and removes itself.</summary>
public sealed class LevelLoadFade : Component
{
    ScreenTint tint = null!;
    float time, length;

    /// <param name="levelName">Not used: nothing is loaded.</param>
    /// <param name="fadeLength">Seconds in which it comes, and in which it goes.</param>
    /// <param name="duration">Seconds before it begins.</param>
    public static void FadeAndLoadLevel(string levelName, Colour color, float fadeLength, float duration) => Flash(color, null, fadeLength, duration);

    /// <summary>The same with a picture. Without one it is a white flash that begins at once.</summary>
    public static void FadeAndLoadLevel(string levelName, Picture? fadeTexture, float fadeLength, float duration) =>
        Flash(Colour.White, fadeTexture, fadeLength, fadeTexture is null ? 0 : duration);

    static void Flash(Colour colour, Picture? picture, float length, float delay)
    {
        var fade = new SceneObject("Fade").Add<LevelLoadFade>();
        fade.tint = fade.Owner.Add<ScreenTint>();
        fade.length = length;
        fade.time = -MathF.Max(0, delay);
        fade.tint.Colour = colour with { A = 0 };
        fade.tint.Picture = picture;
    }

    protected override void OnUpdate()
    {
        if ((time += Clock.Delta) >= 2 * length) Owner.Destroy();
        else if (time > 0) tint.Colour = tint.Colour with { A = 1 - MathF.Abs(time / length - 1) };
    }
}
