using Scamper.Game.Activities;
using Scamper.Game.UIKit;

namespace Scamper.Game.Progression;

/// <summary>Offers the fragments that are missing for an exchange.</summary>
public sealed class FragmentBuyTipUI : IptvPanel
{
    public static FragmentBuyTipUI? instance;

    public Label textDescribe = null!;

    FragmentBuyData? m_BuyData;

    public static void Show(FragmentBuyData data) => Panels.Open<FragmentBuyTipUI>(UIPanelNames.FRAGMENTBUYTIPUI)?.Refresh(data);

    protected override void OnCreated() => instance = this;

    void Refresh(FragmentBuyData data)
    {
        m_BuyData = data;
        if (data.TotalPrice <= 0) EngineLog.Error("没有购买类型");
        var name = PartyToken.Latest.Name;
        textDescribe.Text = $"{name}不足，是否花费{data.TotalPrice}个钻石购买{data.FragmentCount}个{name}？";
    }

    public void OnClickBuy()
    {
        if (m_BuyData is not { } request) EngineLog.Error("找不到计费点");
        else request.Buy(() => CloseIfShown(request));
    }

    public void OnClose() => Panels.Hide(UIPanelNames.FRAGMENTBUYTIPUI);

    /// <summary>By the time of a late answer the prompt can show another request, which stays.</summary>
    void CloseIfShown(FragmentBuyData request)
    {
        if (Running && ReferenceEquals(request, m_BuyData)) OnClose();
    }
}
