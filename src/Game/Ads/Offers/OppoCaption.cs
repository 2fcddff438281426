using Scamper.Game.Platform;

namespace Scamper.Game.Ads;

/// <summary>A label that says that a button plays an advert, which only one channel asks for.</summary>
public sealed class OppoCaption : Component
{
    protected override void OnCreated() => Owner.Get<Label>()!.Enabled = VantoroManager.instance.vantoroSDK.IsOppoChannel;
}
