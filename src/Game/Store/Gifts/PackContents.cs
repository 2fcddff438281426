using Scamper.Game.UIKit;

namespace Scamper.Game.Store;

/// <summary>Shows what is in a pack, one tile for each item, in centred lines.</summary>
public sealed class PackContents : Component
{
    /// <summary>The prototype of the entries, which is hidden itself.</summary>
    public RewardItemUI tile = null!;

    /// <summary>From one tile to the next, and from one line to the next.</summary>
    public Vector2 step;

    public int columns = 5;

    /// <summary>The text of a tile, with {0} for the count.</summary>
    public string text = "×{0}";

    /// <summary>The pack that is shown from the start, where no code names the goods.</summary>
    public int pack;

    readonly List<RewardItemUI> tiles = [];

    public void Show(IReadOnlyList<(int Id, int Count)> goods)
    {
        tile.Owner.Active = false;
        while (tiles.Count < goods.Count) tiles.Add(tile.Owner.Copy(Owner).Get<RewardItemUI>()!);
        var lines = (goods.Count + columns - 1) / columns;
        foreach (var (i, shown) in tiles.Index())
        {
            shown.Owner.Active = i < goods.Count;
            if (i >= goods.Count) continue;
            var (line, column) = Math.DivRem(i, columns);
            var inLine = Math.Min(columns, goods.Count - line * columns);
            shown.Owner.LocalPosition = new((column - (inLine - 1) / 2f) * step.X, ((lines - 1) / 2f - line) * step.Y, 0);
            shown.init(goods[i].Id, goods[i].Count, text);
        }
    }

    protected override void OnCreated()
    {
        if (pack > 0) Show(GiftManager.PackOf(pack)?.m_GiftContents ?? []);
    }
}
