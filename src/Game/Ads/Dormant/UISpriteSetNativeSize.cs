namespace Scamper.Game.Ads.Dormant;

/// <summary>Gives its image the size of its picture at the start.</summary>
public sealed class UISpriteSetNativeSize : Component
{
    protected override void OnStarted() => Owner.Get<Image>()?.SetNativeSize();
}
