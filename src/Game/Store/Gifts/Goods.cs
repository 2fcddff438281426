using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Lists of items with their counts, as packs and daily rewards hold them.</summary>
static class Goods
{
    static ItemManager Inventory => ItemManager.instance!;

    /// <summary>Adds the items, and tells the player.</summary>
    public static void Grant((int Id, int Count)[] goods)
    {
        if (goods.Length == 0) return;
        foreach (var (id, count) in goods) Inventory.AddItem(id, count);
        Panels.Tip(TipFor(goods));
    }

    /// <summary>The goods that a charge's description names: "70钻石" of "购买70钻石".</summary>
    public static string NamedIn(string description) => description.Replace(description.Contains("购买") ? "购买" : "解锁", "");

    public static string TipFor((int Id, int Count)[] goods) => "恭喜获得：" + string.Concat(goods.Select(part => "\n" + InWords(part)));

    public static string InWords((int Id, int Count)[] goods) => string.Join("、", goods.Select(InWords));

    static string InWords((int Id, int Count) part) => $"{Inventory.GetItem(part.Id).name}x{part.Count}";
}
