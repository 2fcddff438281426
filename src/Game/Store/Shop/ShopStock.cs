using Scamper.Game.Ads;
using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>The rows of the shop's table that this player is offered.</summary>
sealed class ShopStock
{
    public List<DiamondShopAttr> m_ShopAttrList { get; private set; } = [];

    public static string SHOPXMLNAME => SDKManager.IsIos ? "ShopConfig-vios" : "ShopConfig";

    static VantoroSDK Channel => VantoroManager.instance.vantoroSDK;
    static bool SeesBargain => PaymentManager.instance.paymentSdk.IsCMUser() && !Channel.IsCX() && !Channel.IsCU() && !SDKManager.IsIos;

    public void LoadConfig()
    {
        List<DiamondShopAttr> rows = [];
        FileUtil.loadConfig(SHOPXMLNAME, ref rows, OnLoadConfig);
        m_ShopAttrList = rows;
        if (rows.Count == 0) EngineLog.Error($"wrong! The table {SHOPXMLNAME} is missing or empty");
        if (!SeesBargain) RemoveFirst(row => row.itemId == (int)ItemID.SuperFavorableGift);
        if (!GameHelper.isCTChaneel && !KRVSDKAssist.isAdsOpen(VideoPos.Shop)) RemoveFirst(row => row.chargeId < 0);
    }

    /// <summary>A free first row is there only while videos can be played.</summary>
    public void DropClosedVideo()
    {
        if (m_ShopAttrList is [{ chargeId: 0 }, ..] && !KRVSDKAssist.isAdsOpen(VideoPos.Shop)) m_ShopAttrList.RemoveAt(0);
    }

    void OnLoadConfig(string name)
    {
        if (name == SHOPXMLNAME) LoadConfig();
    }

    void RemoveFirst(Predicate<DiamondShopAttr> matches)
    {
        if (m_ShopAttrList.FindIndex(matches) is >= 0 and var index) m_ShopAttrList.RemoveAt(index);
    }
}
