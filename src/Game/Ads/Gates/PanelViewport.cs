namespace Scamper.Game.Ads;

/// <summary>Gives a camera the same part of the screen as the panels, so that its picture makes room for a banner together with them.</summary>
public sealed class PanelViewport : Component
{
    public Camera Of = null!;

    protected override void OnLateUpdate() => Of.Viewport = BannerUIShow.instance.uicamera.Viewport;
}
