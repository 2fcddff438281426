using Scamper.Game.Ads;
using Scamper.Game.App;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>The shop. Its diamond tab shows the rows of the shop's table on pages; it is made anew at each opening.</summary>
public sealed class ShopUI : ShopPanel
{
    const int m_ColumnNum = 3, m_PageItemNum = 6, m_IOSPageItemNum = 4;

    // On iOS the rows stand in one line, with a wider step.
    const float IosIndent = 20, IosGap = 40, IosLine = -550;

    public static ShopUI? instance;

    /// <summary>A row, and what decorates the free places of the last page.</summary>
    public Template objShopItemPrefab = null!, vacanciesPrefab = null!;

    /// <summary>The parents of the rows, which slide from page to page.</summary>
    public SceneObject transItemFather = null!, IOSTransItemFather = null!;

    public SceneObject iosFreeCoin = null!, iosFreeDiamond = null!;

    /// <summary>The place of the first row, and the steps to the next column and line.</summary>
    public Vector2 m_StartPos;

    public float m_WidthAdd, m_HeightAdd, m_MoveAnimTime = 0.5f;
    public UIPositionPoint pageDots = null!;
    public Button previousPage = null!, nextPage = null!;

    readonly ShopStock stock = new();
    readonly List<(ShopItemUI Row, int Page)> m_ShopItemObjList = [];
    SceneObject? vacancies;
    int cur_PageIndex, m_PageAllCount;

    public static bool isActivie => instance is { Running: true };

    protected override int VideoPosition => VideoPos.Shop;

    SceneObject Shelf => SDKManager.IsIos ? IOSTransItemFather : transItemFather;

    float ColumnWidth => m_WidthAdd + (SDKManager.IsIos ? IosGap : 0);

    /// <param name="callBack">Called once, when the shop closes.</param>
    public static void Show(CallBack_Void? callBack, bool isShowDiamondUI)
    {
        if (SDKManager.IsIos && DataController.instance!.Is_NoCharge) ShopUI_NoCharge.Show(callBack, isShowDiamondUI);
        else Panels.OpenAbove<ShopUI>(UIPanelNames.SHOPUI, 500)?.Open(callBack, isShowDiamondUI);
    }

    public override void Refresh(bool isShowDiamondUI)
    {
        stock.DropClosedVideo();
        Shelf.DestroyChildren();
        m_ShopItemObjList.Clear();
        var perPage = SDKManager.IsIos ? m_IOSPageItemNum : m_PageItemNum;
        m_PageAllCount = (stock.m_ShopAttrList.Count + perPage - 1) / perPage;
        foreach (var (index, attr) in stock.m_ShopAttrList.Index())
            if (attr.IsOnSale) AddRow(attr, index);
        ShowFirstPage();
        CheckIosHandle();
        base.Refresh(isShowDiamondUI);
    }

    /// <summary>Brings the rows' buttons in line with what has been bought since they were made.</summary>
    public void RefreshButtons()
    {
        foreach (var (row, _) in m_ShopItemObjList) row.RefreshButton();
    }

    public override void OnClickDiamondBtn()
    {
        ShowFirstPage();
        base.OnClickDiamondBtn();
    }

    public void CheckIosHandle() => iosFreeCoin.Active = iosFreeDiamond.Active = SDKManager.IsIos;

    public void OnClickNextPageBtn() => TurnTo(cur_PageIndex + 1);

    public void OnClickPrePageBtn() => TurnTo(cur_PageIndex - 1);

    public void OnClickPlayVideoBtn()
    {
        Panels.Record("商店界面", "iOS视频按钮");
        OnClickDiamondVedio();
    }

    protected override void OnCreated()
    {
        instance = this;
        stock.LoadConfig();
        // The rows ask from the first on, so the other cores begin at the last.
        ImageUtil.Prefetch(stock.m_ShopAttrList.Select(row => row.imageName).Reverse());
    }

    protected override void Hide() => Panels.Close(UIPanelNames.SHOPUI);

    void AddRow(DiamondShopAttr attr, int index)
    {
        var (page, place) = Math.DivRem(index, m_PageItemNum);
        var column = m_ColumnNum * page + (SDKManager.IsIos ? place : place % m_ColumnNum);
        var row = objShopItemPrefab.Copy(Shelf).Get<ShopItemUI>()!;
        row.Owner.Name = $"Row{attr.id}";
        row.Owner.LocalPosition = SDKManager.IsIos
            ? new(m_StartPos.X + IosIndent + ColumnWidth * column, IosLine, 0)
            : new(m_StartPos.X + ColumnWidth * column, m_StartPos.Y - m_HeightAdd * (place / m_ColumnNum), 0);
        row.RefreshItem(attr.AsSold());
        m_ShopItemObjList.Add((row, column / m_ColumnNum));
    }

    /// <summary>A player who is sent to the diamond tab wants currency, and the first page sells it.</summary>
    void ShowFirstPage()
    {
        cur_PageIndex = 0;
        Shelf.StopTweens();
        Shelf.LocalPosition = Shelf.LocalPosition with { X = 0 };
        ShowPages(0, 0);
    }

    void TurnTo(int page)
    {
        GameHelper.PlayClick();
        if (page < 0 || page >= m_PageAllCount) return;
        cur_PageIndex = page;
        if (page == m_PageAllCount - 1 && !SDKManager.IsIos && !vacancies.Alive()) DecorateLastPage();
        ShowPages(0, m_PageAllCount);
        Shelf.MoveTo(Shelf.LocalPosition with { X = -ColumnWidth * m_ColumnNum * page }, m_MoveAnimTime).InRealTime().Then(() => ShowPages(page, page));
    }

    void DecorateLastPage()
    {
        vacancies = vacanciesPrefab.Copy(Shelf);
        vacancies.LocalPosition = new(ColumnWidth * m_ColumnNum * cur_PageIndex, 0, 0);
        foreach (var (index, attr) in stock.m_ShopAttrList.Index().Skip(cur_PageIndex * m_PageItemNum))
            if (attr.IsOnSale) vacancies.FindBelow($"Place{index % m_PageItemNum}")?.Active = false;
    }

    /// <summary>Rows beside the screen are switched off, so that they cost nothing and no key leads to them.</summary>
    void ShowPages(int first, int last)
    {
        foreach (var (row, page) in m_ShopItemObjList) row.Owner.Active = page >= first && page <= last;
        if (vacancies.Alive()) vacancies.Active = last >= m_PageAllCount - 1;
        pageDots.init(cur_PageIndex, m_PageAllCount);
        previousPage.Enabled = cur_PageIndex > 0;
        nextPage.Enabled = cur_PageIndex < m_PageAllCount - 1;
    }
}
