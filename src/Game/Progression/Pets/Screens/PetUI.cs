using Scamper.Game.Ads;
using Scamper.Game.App;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>The pet screen: two pet cards on each page.</summary>
public sealed class PetUI : IptvPanel
{
    const int CardsOnPage = 2;

    public static PetUI? instance;

    public PetUIItem m_PetUIItemUp = null!, m_PetUIItemDown = null!;

    /// <summary>The dots, one for each page.</summary>
    public List<Image> m_Pages = [];

    public string m_PageNodeImageName_Black = "moban_yuanniu", m_PageNodeIamgeName_Light = "sj_zhudiabn2";

    int cur_PageIndex;

    /// <summary>False while a card's animation runs. The cards, the paging and the close button then ignore presses.</summary>
    public bool Is_CanClick => !m_PetUIItemUp.stage.IsBusy && !m_PetUIItemDown.stage.IsBusy;

    public static void Show(int panelZ)
    {
        BannerUIShow.instance.ShowForMenus();
        Panels.Show(UIPanelNames.PETUI, panelZ);
        instance!.Refresh();
        var owned = from pet in PetManager.instance!.Rows where pet.isGet() select pet.itemId;
        GameModelHelper.getGameModelHelperByItemIDStart(ItemID.Pet1)?.Prefetch(owned);
        GiftPushManager.instance!.IsShowGiftUI(PushUIDesPos.PetUI);
        ShowPetGift();
        AdGate.Interstitial(AdSite.Pets);
    }

    /// <summary>Offers the free pet at the first opening since the start, where its video can be watched.</summary>
    public static void ShowPetGift()
    {
        if (!AdGate.Offers(VideoPos.PetGift)) return;
        CommonDefine.CurrentOpenPetUICount++;
        if (CommonDefine.CurrentOpenPetUICount == 1 && PetGiftUI.Pet?.isGet() == false) PetGiftUI.Show();
    }

    public static void ShowGetPetEgg(int petId) => GetPetEggShowUI.Show(petId, null);

    protected override void OnCreated() => instance = this;

    public void Refresh()
    {
        var first = PetManager.FirstPet + CardsOnPage * cur_PageIndex;
        m_PetUIItemUp.RefreshItem(first, PetManager.instance!.Find(first) is null, true);
        m_PetUIItemDown.RefreshItem(first + 1, PetManager.instance.Find(first + 1) is null, true);
        RefreshPageNode();
    }

    public void RefreshPageNode()
    {
        foreach (var (page, dot) in m_Pages.Index()) ImageUtil.SetSprite(dot, page == cur_PageIndex ? m_PageNodeIamgeName_Light : m_PageNodeImageName_Black);
    }

    public void OnClickNextButton() => Turn(1);

    public void OnClickPreButton() => Turn(-1);

    public void OnClose()
    {
        GameHelper.PlayClick();
        if (!Is_CanClick) return;
        Panels.Close(UIPanelNames.PETUI);
        BannerUIShow.instance.ShowForMenus();
    }

    void Turn(int pages)
    {
        GameHelper.PlayClick();
        if (!Is_CanClick) return;
        cur_PageIndex = (cur_PageIndex + pages + m_Pages.Count) % m_Pages.Count;
        Refresh();
    }
}
