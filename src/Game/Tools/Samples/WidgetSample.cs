using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Tools;

/// <summary>A panel for makers that shows the small widgets and a preview, and sells a thing in each way that a price row allows.</summary>
public sealed class WidgetSample : IptvPanel
{
    const string PanelName = "currentUI/WidgetSample";

    public UIModelHelper preview = null!;
    public UINodeHelper stars = null!;
    public UILevelStar lives = null!;
    public UINumber digits = null!;
    public UIPositionPoint dots = null!;
    public NumAnimation rolling = null!;
    public RewardItemUI bought = null!;
    public UISliderListener swipes = null!;
    public Path_tween flight = null!;

    /// <summary>One button for each price.</summary>
    public List<ButtonPayConfig> buttons = [];

    public List<PayConfigItem> prices = [];

    /// <summary>The roles that a swipe pages through.</summary>
    public List<int> roles = [];

    /// <summary>The item that the price in money is charged for.</summary>
    public int soldForMoney;

    int page;

    /// <summary>How many purchases have been granted.</summary>
    public int Granted { get; private set; }

    public static void Show() => Panels.Open<WidgetSample>(PanelName)?.Refresh();

    public void Buy(int index) => GameHelper.dealPay(prices[index], null, soldForMoney, DealReason.Other, () =>
    {
        Granted++;
        if (Running) Refresh();
    }, false);

    public void OnClose() => Panels.Hide(PanelName);

    protected override void OnCreated()
    {
        swipes.OnSlideEvent += toRight => Turn(toRight ? -1 : 1);
        GameHelper.addTouchListener(Owner, null, flight.startPath);
    }

    void Turn(int pages)
    {
        page = (page + pages + roles.Count) % roles.Count;
        Refresh();
    }

    void Refresh()
    {
        preview.init(roles[page]);
        dots.init(page, roles.Count);
        stars.RefreshNode(page + 3);
        lives.init(page + 2);
        digits.init($"{roles[page]}");
        rolling.StartNumAnim(ItemManager.CountOf(ItemID.Diamond) / 4);
        bought.init((int)ItemID.AppleGift, Granted);
        foreach (var (button, price) in buttons.Zip(prices))
        {
            button.InitPayConfig(price, null, price.desc, "", 0);
            button.RefreshNumber(Granted);
        }
    }
}
