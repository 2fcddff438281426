using Scamper.Game.Platform;

namespace Scamper.Game.Ads;

/// <summary>A finger on a video button that only iOS shows, and every time.</summary>
public sealed class VideoFinger : Component
{
    protected override void OnCreated() => Owner.Children[0].Active = SDKManager.IsIos;
}
