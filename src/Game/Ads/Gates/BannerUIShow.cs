using Scamper.Game.Platform;

namespace Scamper.Game.Ads;

/// <summary>Shows the advert banner above or below the menus, and shrinks the panels' viewport so that no widget lies under it.</summary>
public sealed class BannerUIShow : Component
{
    const int Position = 100;

    public static BannerUIShow instance = null!;

    public Camera uicamera = null!;

    /// <summary>The banner's background.</summary>
    public Colour color = Colour.Black;

    /// <summary>The banner's share of the screen's height, which stays true when the window is resized.</summary>
    float bannerHeight;

    bool isWanted, isAtBottom;

    public bool isbannerShow { get; private set; }

    /// <summary>A colour as "0xAARRGGBB".</summary>
    public static string ColorToString(Colour colour)
    {
        var bytes = colour.ToBytes();
        return $"0x{bytes.A:X2}{bytes.R:X2}{bytes.G:X2}{bytes.B:X2}";
    }

    /// <summary>A banner at the top.</summary>
    public void init() => Show(atBottom: false);

    public void InitDown() => Show(atBottom: true);

    /// <summary>A banner where the menus of this platform have it.</summary>
    public void ShowForMenus() => Show(atBottom: !SDKManager.IsIos);

    public void HideBanner()
    {
        isWanted = isbannerShow = false;
        MakeRoom(false);
        if (!Device.IsEditor) KRVSDK.HideBanner();
    }

    protected override void OnCreated()
    {
        instance = this;
        LoadEvents.CloseEvent += OnAdvertClosed;
    }

    protected override void OnDestroyed() => LoadEvents.CloseEvent -= OnAdvertClosed;

    void Show(bool atBottom)
    {
        // A banner that stands keeps its side, and so does the room that is made for it.
        if (!KRVSDK.HasBannerShow()) isAtBottom = atBottom;
        isWanted = true;
        if (Device.IsEditor || isbannerShow) MakeRoom(isbannerShow);
        else KRVSDK.ShowBanner(Position, ColorToString(color), isAtBottom, OnAnswer);
    }

    /// <summary>The answer comes a frame after the request, when a run may have begun.</summary>
    void OnAnswer(bool shown)
    {
        if (!isWanted) return;
        isbannerShow = shown;
        if (shown && KRVSDK.GetBannerHeight() is not 0 and var pixels) bannerHeight = (float)pixels / Device.ScreenHeight;
        MakeRoom(shown || KRVSDK.HasBannerShow());
    }

    void OnAdvertClosed(int position, EventData advert)
    {
        if (advert.poolType == AdType.Banner) MakeRoom(false);
    }

    void MakeRoom(bool needed) => uicamera.Viewport = !needed ? new(0, 0, 1, 1) : isAtBottom ? new(0, bannerHeight, 1, 1) : new(0, 0, 1, 1 - bannerHeight);
}
