using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>A power-up on the shop's shelf, with its price in coins or diamonds.</summary>
public sealed class PropOffer : Component
{
    public ItemID item, currency;
    public int price;
    public Label textName = null!, textCount = null!, textPrice = null!;
    public Image imgItem = null!, imgCurrency = null!;

    static ItemManager Inventory => ItemManager.instance!;

    public void RefershPropCount()
    {
        var prop = Inventory.GetItem(item);
        textName.Text = prop.name;
        textCount.Text = "已有:" + prop.Count;
        textPrice.Text = $"{price}";
        ImageUtil.SetSprite(imgItem, prop.spriteName);
        ImageUtil.SetSprite(imgCurrency, Inventory.GetItem(currency).spriteName);
    }

    /// <summary>A player who has too little is led to the diamond tab.</summary>
    public void OnClickBuy()
    {
        GameHelper.PlayClick();
        LogSender.SaveIntentPayInfo(PayReason.Buy, (int)item, 1, -1, PayPos.游戏中升级界面, "");
        if (!Inventory.UseItem(currency, price))
        {
            Owner.GetAbove<ShopPanel>()!.OnClickDiamondBtn();
            return;
        }
        Inventory.AddItem(item, 1);
        RefershPropCount();
        imgItem.Owner.ScaleTo(1, 0.5f, 1.35f).Ease(Ease.OutBounce).InRealTime();
    }
}
