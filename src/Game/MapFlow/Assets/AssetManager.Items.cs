/*
 * Hands out coins and special pickups by two different ways. GetCoin and PutbackCoin go through
 * the coin pool, while the create methods pass their prefab to Take, which asks the SpawnManager
 * for an object. A prefab that is null marks a pickup that the game does not have, and the checks
 * at the end report this.
 */
using Scamper.Game.Spawning;

namespace Scamper.Game.MapFlow;

/// <summary>The coins of template roads, and the pooled pickups that can take a coin's place.</summary>
public sealed partial class AssetManager
{
    public Template? PropCoin;
    public int PreLoadCoinNum = 200;

    public Template? puzzlePrefab, jewelPrefab, moonCakePrefab, redEnvelope, shoesPrefab;
    public Template? pineapplePrefab, bananaPrefab, lollipopPrefab;
    public Template? pineapplePrefabNew, strawberryPrefabNew, orangePrefabNew;
    public Template? objSnowManPrefab, objWaterPrefab, objFertilizePrefab;

    /// <summary>
    /// Must be set before the first GetCoin or PutbackCoin, and so before InitCoin runs, because
    /// null! only quiets the compiler.
    /// </summary>
    CoinPool coins = null!;

    /// <summary>A coin, switched on; none where the game has no coins.</summary>
    public SceneObject? GetCoin() => coins.Take(PropCoin);

    public void PutbackCoin(SceneObject? coin) => coins.Put(coin);

    public SceneObject? CreatePuzzle() => Take(puzzlePrefab);
    public SceneObject? createJewelObj() => Take(jewelPrefab);
    public SceneObject? createMoonCakeObj() => Take(moonCakePrefab);
    public SceneObject? CreateRedEnvelope() => Take(redEnvelope);
    public SceneObject? createShoesObj() => Take(shoesPrefab);
    public SceneObject? CreatePineappleObj() => Take(pineapplePrefab);
    public SceneObject? CreateBananaObj() => Take(bananaPrefab);
    public SceneObject? CreateLollipop() => Take(lollipopPrefab);
    public SceneObject? CreatePineappleObjNew() => Take(pineapplePrefabNew);
    public SceneObject? CreateStrawBerryNew() => Take(strawberryPrefabNew);
    public SceneObject? CreateOrangeObjNew() => Take(orangePrefabNew);
    public SceneObject? CreateSnowMan() => Take(objSnowManPrefab);
    public SceneObject? CreateWater() => Take(objWaterPrefab);
    public SceneObject? CreateFertilize() => Take(objFertilizePrefab);

    /// <summary>
    /// The result is null when there is no SpawnManager or it has no object for the prefab, so
    /// callers must check it.
    /// </summary>
    static SceneObject? Take(Template? prefab)
    {
        if (SpawnManager.Instance?.GetSpawnObjectByPrefab(prefab) is not { } item) return null;
        item.Active = true;
        return item;
    }

    /// <summary>
    /// These checks look only at the prefab; the matching create method can still return null, for
    /// example without a SpawnManager.
    /// </summary>
    public bool CanCreateMoonCakeObj() => moonCakePrefab is not null;
    public bool CanCreateShoesObj() => shoesPrefab is not null;
    public bool IsCreateSnowMan() => objSnowManPrefab is not null;
    public bool IsCreateWater() => objWaterPrefab is not null;
    public bool IsCreateFertilize() => objFertilizePrefab is not null;
}
