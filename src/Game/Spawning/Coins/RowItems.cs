using Scamper.Game.Activities;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Spawning;

/// <summary>What lies at a place of a coin row.</summary>
enum RowItem { Coin, Nothing, Shoes, Jewel, Pineapple, Banana, Lollipop, SnowMan, Water, Fertilizer, Box }

/// <summary>Chooses what lies at each place of a road's coin rows: mostly a coin, and now and then another item. <see cref="Count"/> takes note
/// of what has been laid; only the preview of the shoes counts as shown as soon as it is chosen.</summary>
sealed class RowItems
{
    // The seasonal pickups that are still to come, in this order, each with its row. No coins lie before them.
    readonly Queue<(RowItem Item, int Row)> keepsakes = new();
    int boxRow;
    bool canCreateJewel;

    /// <summary>Decides what the road gets this time.</summary>
    public void Draw(int rows)
    {
        var game = MobbleGameManager.Meta;
        var assets = AssetManager.self!;
        canCreateJewel = JewelManager.instance is { } jewels && jewels.GetRandomItem() != JewelType.NONE;
        boxRow = game?.IsDropBox() == true ? AnyRow() : -1;
        keepsakes.Clear();
        if (assets.IsCreateSnowMan() && game?.IsShowSnowMan() == true) keepsakes.Enqueue((RowItem.SnowMan, AnyRow()));
        // A road gets a can or fertiliser, never both.
        if (assets.IsCreateWater() && game?.IsShowWater() == true) keepsakes.Enqueue((RowItem.Water, AnyRow()));
        else if (assets.IsCreateFertilize() && game?.IsShowFertilize() == true) keepsakes.Enqueue((RowItem.Fertilizer, AnyRow()));

        int AnyRow() => Dice.Range(0, rows);
    }

    public RowItem Choose(int row, bool isMiddle)
    {
        // Missed shoes are there again when the road is reused.
        if (AssetManager.self!.CanCreateShoesObj() && MobbleGameManager.Meta?.IsCurShoesCanShowOnce() == true) return RowItem.Shoes;
        if (JewelManager.instance is { } places && ChooseTreat(places) is { } treat) return treat;
        if (keepsakes.TryPeek(out var next)) return row < next.Row ? RowItem.Nothing : next.Item;
        return row == boxRow && isMiddle ? RowItem.Box : RowItem.Coin;
    }

    /// <summary>Jewels and fruit, each so many places after the last one of its kind.</summary>
    RowItem? ChooseTreat(JewelManager places)
    {
        if (canCreateJewel && IsDue(places.CoinCount, places.MinCoinCount, places.MaxCoinCount)) return RowItem.Jewel;
        if (IsDue(places.PineappleCount, places.minPineapple, places.maxPineapple)) return RowItem.Pineapple;
        if (IsDue(places.BananaCount, places.minBanana, places.maxBanana)) return RowItem.Banana;
        if (IsDue(places.LollipopCount, places.minLollipop, places.maxLollipop)) return RowItem.Lollipop;
        return null;

        static bool IsDue(int count, int min, int max) => count >= Dice.Range(min, max);
    }

    /// <summary>Counts a place with what has been laid there.</summary>
    public void Count(RowItem laid)
    {
        if (keepsakes.TryPeek(out var next) && next.Item == laid) keepsakes.Dequeue();
        if (JewelManager.instance is not { } places) return;
        places.CoinCount = CountFor(RowItem.Jewel, places.CoinCount);
        places.PineappleCount = CountFor(RowItem.Pineapple, places.PineappleCount);
        places.BananaCount = CountFor(RowItem.Banana, places.BananaCount);
        places.LollipopCount = CountFor(RowItem.Lollipop, places.LollipopCount);
        places.PineAppleCountNew++;
        places.StrawBerryCountNew++;
        places.orangeCountNew++;
        places.RedEnvelopeCount++;

        int CountFor(RowItem kind, int count) => laid == kind ? 1 : count + 1;
    }
}
