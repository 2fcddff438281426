namespace Scamper.Game.Ads;

/// <summary>One entry of a strip: an icon, or a banner with a picture in front of its background.</summary>
public sealed class GamePushItem : Component
{
    public Image pushIcon = null!;

    /// <summary>The background picture, which only a banner has.</summary>
    public Image? pushBg;

    InnerPushCombine? curPush;

    public void Show(InnerPushCombine push)
    {
        curPush = push;
        pushIcon.Picture = pushBg is null ? push.iconTexture : push.jumpIconTexutur;
        pushIcon.Enabled = pushIcon.Picture is not null;
        if (pushBg is null) return;
        pushBg.Picture = push.iconTexture;
        pushIcon.SetNativeSize();
    }

    public void OnDownload()
    {
        if (curPush is not null) Device.OpenPage(curPush.pushContent.jumpAddress);
    }
}
