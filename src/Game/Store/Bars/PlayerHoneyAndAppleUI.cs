using Scamper.Game.Progression;

namespace Scamper.Game.Store;

/// <summary>The bar of pet food.</summary>
public sealed class PlayerHoneyAndAppleUI() : ItemCountBar(ItemID.Honey, ItemID.Apple)
{
    public Label textHoney = null!, textApple = null!;

    protected override (Label, Label) Texts => (textHoney, textApple);

    public void OnClickAdd() => PetFoodShopUI.Show();
}
