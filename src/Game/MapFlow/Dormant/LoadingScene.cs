namespace Scamper.Game.MapFlow.Dormant;

/// <summary>Covers the start of a scene with a black flash.</summary>
public sealed class LoadingScene : Component
{
    const float FadeLength = 0.5f;

    /// <summary>Authored, but not shown.</summary>
    public Picture? loadingTexture;

    protected override void OnStarted() => LevelLoadFade.FadeAndLoadLevel("Demo", Colour.Black, FadeLength, 0);
}
