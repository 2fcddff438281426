using Scamper.Game.Platform;

namespace Scamper.Game.Ads;

/// <summary>The rectangle of a panel over which the SDK may lay an advert of its own.</summary>
public sealed class NativeAdvertArea : Component
{
    public int position = 10;
    public Colour background = Colour.Black;

    public void Place()
    {
        var height = Owner.Get<Widget>()!.Size.Y;
        var pixels = Device.ScreenHeight / Canvas.ScreenSize.Y;
        var bottom = Owner.Position.Y - height / 2 + Canvas.ScreenSize.Y / 2;
        KRVSDK.ShowNativeHorizontalCenter(position, (int)(bottom * pixels), (int)(height * pixels), null, BannerUIShow.ColorToString(background));
    }

    /// <summary>Only one channel's adverts would stay in front of what opens next.</summary>
    public static void Hide()
    {
        if (VantoroManager.instance.vantoroSDK.IsVIVOChannel) KRVSDK.HideNative();
    }

    protected override void OnDisabled() => Hide();
}
