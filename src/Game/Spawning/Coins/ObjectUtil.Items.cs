using Scamper.Game.Activities;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;

namespace Scamper.Game.Spawning;

/// <summary>The items that now and then replace a coin.</summary>
public sealed partial class ObjectUtil
{
    /// <summary>A seasonal pickup. It lies at the first free place of its row, with no coins before it.</summary>
    struct Keepsake(int row)
    {
        public bool IsDue = true;

        /// <summary>Whether the pickup lies at this place; it is laid only once.</summary>
        public bool TakesPlaceIn(int current)
        {
            if (current < row) return false;
            IsDue = false;
            return true;
        }
    }

    // The pickups that return to the pool with the road unless they are collected.
    readonly List<SpawnLease> borrowedItems = [];

    Keepsake snowMan, water, fertilizer;
    int boxRow;
    bool canCreateJewel;

    /// <summary>Decides what the road gets this time.</summary>
    void DrawItems()
    {
        var (game, assets) = (MobbleGameManager.Meta, AssetManager.self!);
        canCreateJewel = JewelManager.instance is { } jewels && jewels.GetRandomItem() != JewelType.NONE;
        boxRow = game?.IsDropBox() == true ? AnyRow() : -1;
        snowMan = assets.IsCreateSnowMan() && game?.IsShowSnowMan() == true ? new(AnyRow()) : default;
        water = assets.IsCreateWater() && game?.IsShowWater() == true ? new(AnyRow()) : default;
        // A road gets a can or fertiliser, never both.
        fertilizer = !water.IsDue && assets.IsCreateFertilize() && game?.IsShowFertilize() == true ? new(AnyRow()) : default;

        int AnyRow() => Dice.Range(0, coinControllers.Length);
    }

    /// <summary>Lays the item that is due at this position. False where a coin belongs there.</summary>
    bool LayItem(int row, bool isMiddle, Vector3 point)
    {
        var assets = AssetManager.self!;
        // Missed shoes are there again when the road is reused.
        if (assets.CanCreateShoesObj() && MobbleGameManager.Meta?.IsCurShoesCanShowOnce() == true)
            Lay(assets.createShoesObj(), Owner, point, isCoin: true, stays: true);
        else if (JewelManager.instance is { } places && LayTreat(places, point)) return true;
        else if (snowMan.IsDue)
        {
            if (snowMan.TakesPlaceIn(row)) LayKeepsake(assets.CreateSnowMan(), point, "创建雪人");
        }
        else if (water.IsDue)
        {
            if (water.TakesPlaceIn(row)) LayKeepsake(assets.CreateWater(), point, "创建水壶");
        }
        else if (fertilizer.IsDue)
        {
            if (fertilizer.TakesPlaceIn(row)) LayKeepsake(assets.CreateFertilize(), point, "创建化肥");
        }
        else if (row == boxRow && isMiddle) Lay(assets.CreatePuzzle(), null, point, isCoin: true);
        else return false;
        return true;
    }

    /// <summary>Jewels and fruit, each so many coins after the last one of its kind.</summary>
    bool LayTreat(JewelManager places, Vector3 point)
    {
        var assets = AssetManager.self!;
        if (canCreateJewel && IsDue(ref places.CoinCount, places.MinCoinCount, places.MaxCoinCount)) Lay(assets.createJewelObj(), null, point, isCoin: true);
        else if (IsDue(ref places.PineappleCount, places.minPineapple, places.maxPineapple)) Lay(assets.CreatePineappleObj(), Owner, point);
        else if (IsDue(ref places.BananaCount, places.minBanana, places.maxBanana)) Lay(assets.CreateBananaObj(), Owner, point);
        else if (IsDue(ref places.LollipopCount, places.minLollipop, places.maxLollipop)) Lay(assets.CreateLollipop(), Owner, point);
        else return false;
        return true;

        static bool IsDue(ref int count, int min, int max)
        {
            if (count < Dice.Range(min, max)) return false;
            count = 0;
            return true;
        }
    }

    void LayKeepsake(SceneObject? item, Vector3 point, string trace)
    {
        EngineLog.Info(trace);
        Lay(item, Owner, point);
    }

    static void CountPlace()
    {
        if (JewelManager.instance is not { } places) return;
        places.CoinCount++;
        places.PineappleCount++;
        places.BananaCount++;
        places.LollipopCount++;
        places.PineAppleCountNew++;
        places.StrawBerryCountNew++;
        places.orangeCountNew++;
        places.RedEnvelopeCount++;
    }

    /// <param name="isCoin">Whether a coin box takes it away with the coins.</param>
    /// <param name="stays">Whether it is there again the next time.</param>
    void Lay(SceneObject? item, SceneObject? parent, Vector3 point, bool isCoin = false, bool stays = false)
    {
        if (item is null) return;
        item.SetParent(parent, keepWorldPose: false);
        // A pooled item still has the rotation of the road that it lay on last.
        item.Position = point;
        item.LocalRotation = Quaternion.Identity;
        var lease = SpawnManager.Instance!.LeaseOf(item);
        if (isCoin) normalShowCoins.Add(lease);
        if (!stays) borrowedItems.Add(lease);
    }
}
