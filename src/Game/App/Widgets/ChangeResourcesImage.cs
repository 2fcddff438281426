namespace Scamper.Game.App;

/// <summary>Swaps pictures for festive ones while the new-year party is open.</summary>
public sealed class ChangeResourcesImage : Component
{
    /// <summary>The images and their festive pictures, paired by position.</summary>
    public List<Image> NeedChange = [];
    public List<Picture> ResourcesSprite = [];

    /// <summary>Whether <see cref="SpriteRenderObj"/>, a snowman, takes <see cref="NewYearSprite"/> too.</summary>
    public bool ISSnowMan;
    public Image? SpriteRenderObj;
    public Picture? NewYearSprite;

    protected override void OnStarted()
    {
        if (DataController.instance is not { isOpenNewYearParty: true }) return;
        foreach (var (image, picture) in NeedChange.Zip(ResourcesSprite)) image.Picture = picture;
        if (ISSnowMan) SpriteRenderObj?.Picture = NewYearSprite;
    }
}
