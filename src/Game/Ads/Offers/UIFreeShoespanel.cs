using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Ads;

/// <summary>Offers the first pair of shoes for a video, a few times a day, to a player who owns none.</summary>
public sealed class UIFreeShoespanel : IptvPanel
{
    const int OffersPerDay = 5;

    public static UIFreeShoespanel? instance;

    public Label describeText = null!, attributeText = null!;

    /// <summary>Whether the player has put off the shoes; the hub offers them again.</summary>
    public static bool isClickLaterGetFreeShoes { get; set; }

    public override bool IsCostlyToClose => true;

    public static void Show()
    {
        if (SDKManager.IsIos || LoginManager.instance!.m_todayShowFreeShoes >= OffersPerDay || !ShoesManager.instance!.IsAllShoesLocked()) return;
        LoginManager.instance.m_todayShowFreeShoes++;
        Panels.Open<UIFreeShoespanel>(UIPanelNames.UIFreeShoes, 1800)?.Refresh();
    }

    public void Refresh()
    {
        var shoes = ShoesManager.instance!.GetShoesAttr((int)ItemID.ShoesStart);
        describeText.Text = shoes?.describe ?? "";
        attributeText.Text = shoes?.unlockAttributeDesc ?? "";
    }

    public void OnclickGetShoes() => AdGate.Video(VideoPos.FreeShoes, ItemID.ShoesStart, 1, OnClose);

    /// <summary>The hub makes the offer again when it opens next.</summary>
    public void onclickLaterGetBtn()
    {
        OnClose();
        isClickLaterGetFreeShoes = true;
    }

    public void OnClose() => Panels.Hide(UIPanelNames.UIFreeShoes);

    protected override void OnCreated() => instance = this;

    [GameStart]
    internal static void Reset() => isClickLaterGetFreeShoes = false;
}
