using Scamper.Game.Activities;

namespace Scamper.Game.Store;

/// <summary>The bar of fertiliser and water.</summary>
public sealed class PlayerFertilizerAndWaterUI() : ItemCountBar(ItemID.Fertilize, ItemID.Water)
{
    public Label txtFertilizerNum = null!, txtWaterNum = null!;

    protected override (Label, Label) Texts => (txtFertilizerNum, txtWaterNum);

    public void OnClickAdd() => WateringShopUI.Show();
}
