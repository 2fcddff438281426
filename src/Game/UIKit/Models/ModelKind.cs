namespace Scamper.Game.UIKit;

public enum EggState { Hatched, Egg, BrokenEgg, Hatching }

/// <summary>The settings of one kind of item that has models.</summary>
/// <param name="PicturePath">With the item's place in its range, from 1, the path of the picture that stands in for the model.</param>
sealed record ModelKind(string Tag, ItemID Start, string ObjectName, string? PicturePath)
{
    static readonly ModelKind[] All =
    [
        new(TagString.Role, ItemID.Role1, "PlayerModel", "Players/playerpic/player_"),
        new(TagString.Pet, ItemID.Pet1, "Pet", "Pets/petpic/pet_"),
        new(TagString.Rider, ItemID.Rider_Start, "Driver", "Drivers/driverpic/Driver_"),
        new(TagString.Weapon, ItemID.WeaponStart, "Weapon", "Weapon/WeaponPic/weapon_"),
        new(TagString.Shoes, ItemID.ShoesStart, "Shoes", null),
    ];

    public GameModelHelper? Loader => GameModelHelper.getGameModelHelperByItemIDStart(Start);

    public static ModelKind? Of(Item item) => Array.Find(All, kind => kind.Tag == item.tag);

    public int IndexOf(Item item) => item.itemId - (int)Start;

    public static Picture? PictureOf(Item item) => Of(item) is { PicturePath: { } path } kind
        ? Content.Find<Picture>(path + (kind.IndexOf(item) + 1)) ?? ImageUtil.GetSprite(item.spriteName)
        : null;

    /// <summary>Names a new model and tells it which item it shows.</summary>
    /// <param name="whole">The wrapper around the model, or the model itself.</param>
    public static void InitModel(Item item, SceneObject model, SceneObject whole, bool nextLevel)
    {
        var kind = Of(item);
        model.Name = kind?.ObjectName ?? "Model";
        if (kind is null) return;
        if (kind.Tag == TagString.Role) model.Send("Init");
        if (kind.Tag != TagString.Role || whole != model) whole.Send("Init", kind.IndexOf(item));
        if (kind.Tag is TagString.Rider or TagString.Weapon) whole.Send("UpdateSkin", item.Level + (nextLevel ? 1 : 0));
    }
}
