namespace Scamper.Game.Ads;

/// <summary>Receives the Java charge dialog's request for a video.</summary>
public sealed class ADChargeCallback : Component
{
    static ADChargeCallback? ins;

    public bool autoDestroy;

    public static ADChargeCallback newInstance() => ins ??= new SceneObject("AdChargeObj") { Survives = true }.Add<ADChargeCallback>();

    public void showAd()
    {
        LogHelper.logI("request showAd");
        LAdsAPI.ShowChargeVideo();
        if (autoDestroy) Owner.Destroy();
    }

    /// <summary>A Java message always carries a text.</summary>
    public void showAd(string unused) => showAd();
}
