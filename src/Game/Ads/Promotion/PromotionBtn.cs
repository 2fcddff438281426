using Scamper.Game.Platform;

namespace Scamper.Game.Ads;

/// <summary>Shows one promoted game as an icon or a banner, on iOS. Its button stays hidden until the picture has come.</summary>
public sealed class PromotionBtn : Component
{
    public SceneObject btn = null!;
    public Image img = null!;
    public PromotionPos pos;
    public PromotionType btnType;

    /// <summary>Whether a press opens the large picture first.</summary>
    public bool hasDetail;

    PromotionDataVO? data;

    static PromotionManager Manager => PromotionManager.instance!;

    public void Init()
    {
        btn.Active = false;
        Log.d("PromotionBtn Init");
        if (Device.IsEditor) Fetch(Manager.GetPromontion(btnType, hasDetail));
        else KRVSDK.GetGamePromotionData(true, 0, list => Fetch(list is [var first, ..] && Manager.CheckIsPromotion() ? new(first) : null));
    }

    public void OnBtnClick()
    {
        if (hasDetail && data is not null) PromotionDetailUI.OpenUI(pos, data);
        else Manager.OpenUrl(pos, data);
    }

    protected override void OnEnabled()
    {
        if (SDKManager.IsIos) Init();
    }

    void Fetch(PromotionDataVO? entry)
    {
        data = entry;
        if (entry is not null) Manager.StartDownImg(entry, OnPictureLoaded);
    }

    void OnPictureLoaded()
    {
        Log.d("Down Image Complete");
        if (!this.Alive() || data is null) return;
        if (data.PictureFor(btnType) is { } picture)
        {
            img.Picture = picture;
            btn.Active = true;
        }
        KRVSDK.SendGamePromotionLog((int)pos, data.id);
    }
}
