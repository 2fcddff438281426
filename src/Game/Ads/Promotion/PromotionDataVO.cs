using Scamper.Game.Platform;

namespace Scamper.Game.Ads;

public enum PromotionType { ICON, BANNER }

/// <summary>Where a promotion button stands.</summary>
public enum PromotionPos { NONE, 选人界面, 关卡选择顶部, 关卡选择按钮, 复活界面, 结算界面 }

/// <summary>A promoted game, with its three pictures once they have been downloaded.</summary>
public sealed class PromotionDataVO(GameShowData entry)
{
    public readonly int id = entry.id;
    public readonly string title = entry.title, description = entry.description, download_link = entry.downloadUrl;
    public readonly string icon = entry.icon, img = entry.img, banner = entry.banner;

    /// <summary>The SDK's click action, which takes the button's position.</summary>
    public Action<int>? clickEvent = entry.clickEvt;

    public Picture? iconTexture, imgTexture, bannerTexture;

    /// <summary>Whether all three downloads have ended, with or without a picture.</summary>
    public bool isDone;

    public Picture? PictureFor(PromotionType type) => type == PromotionType.BANNER ? bannerTexture : iconTexture;

    public override string ToString() => $"link:{download_link} id:{id}";
}
