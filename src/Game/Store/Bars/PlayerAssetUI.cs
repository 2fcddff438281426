using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>The bar of coins and diamonds.</summary>
public sealed class PlayerAssetUI() : ItemCountBar(ItemID.Coin, ItemID.Diamond)
{
    public Label textCoin = null!, textDiamond = null!;

    protected override (Label, Label) Texts => (textCoin, textDiamond);

    public void OnClickAdd()
    {
        GameHelper.PlayClick();
        ShopUI.Show(null, true);
    }
}
