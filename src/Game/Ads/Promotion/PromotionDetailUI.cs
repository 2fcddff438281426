using Scamper.Game.UIKit;

namespace Scamper.Game.Ads;

/// <summary>The large picture of a promoted game.</summary>
public sealed class PromotionDetailUI : IptvPanel
{
    public const string Name = "PromotionDetailUI";

    public Image img = null!;
    public Label title = null!, description = null!;

    PromotionPos pos;
    PromotionDataVO? data;

    public static void OpenUI(PromotionPos pos, PromotionDataVO data) => Panels.Open<PromotionDetailUI>(Name)?.SetData(pos, data);

    public void SetData(PromotionPos pos, PromotionDataVO data)
    {
        this.pos = pos;
        this.data = data;
        img.Picture = data.imgTexture;
        title.Text = data.title;
        description.Text = data.description;
    }

    public void OnClickOpen()
    {
        PromotionManager.instance!.OpenUrl(pos, data);
        OnClose();
    }

    public void OnClose() => Panels.Close(Name);
}
