using System.Text;
using Scamper.Game.Activities;
using Scamper.Game.Store;
using Scamper.Game.UIKit;

namespace Scamper.Studio.Playing;

/// <summary>Reads a panel as a player does: its texts in their order, and each picture as its name in brackets, or as that of the item that it
/// stands for.</summary>
static class ScreenReader
{
    public static string Read(SceneObject at) => Read(at, _ => true);

    /// <summary>What stands around a button, without the other buttons, the cards of other offers, and what the player has
    /// already: his bars, and the rewards that a red packet has brought.</summary>
    public static string ReadAround(Button button, SceneObject at) => Read(at, part =>
        part.Get<Button>() is null && part.Get<ItemCountBar>() is null && part.Get<RedPacketInfo>() is null && part.GetAllBelow<Button>() is var buttons
        && (buttons.Contains(button) || !buttons.Exists(Offer.IsPriced)));

    static string Read(SceneObject at, Func<SceneObject, bool> counts)
    {
        var icons = Amount.Goods.ToLookup(item => item.spriteName, item => item.name);
        var words = new StringBuilder();
        Add(at, isRoot: true);
        return words.ToString();

        void Add(SceneObject part, bool isRoot = false)
        {
            if (!part.Active || !isRoot && !counts(part)) return;
            if (part.Get<PayPriceHelper>() is not null) words.Append("价格 ");
            if (part.Get<Image>() is { Enabled: true, Picture: { } picture } && ImageUtil.NameOf(picture) is var name)
                words.Append('[').Append(icons[name].FirstOrDefault(name)).Append("] ");
            if (part.Get<Label>() is { Enabled: true } label) words.Append(label.Text).Append(' ');
            foreach (var child in part.Children) Add(child);
        }
    }
}
