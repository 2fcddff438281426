namespace Scamper.Phone;

/// <summary>A strip along the top or the bottom of the screen. It has no cross: the game would go on making room for it.</summary>
public sealed class AdvertBanner : Component
{
    public Widget strip = null!;

    /// <summary>In canvas units.</summary>
    public float Height => strip.Size.Y;

    internal void Place(bool atBottom) => strip.Owner.LocalPosition = new(0, (Canvas.ScreenSize.Y - Height) / (atBottom ? -2 : 2), 0);
}
