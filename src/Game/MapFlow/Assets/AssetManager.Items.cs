namespace Scamper.Game;

/// <summary>What can lie in the place of a coin on hand-built roads. Each is made when it is needed, which is seldom.</summary>
public sealed partial class AssetManager
{
    public Template? puzzlePrefab, jewelPrefab, moonCakePrefab, redEnvelope, shoesPrefab;
    public Template? pineapplePrefab, bananaPrefab, lollipopPrefab;
    public Template? pineapplePrefabNew, strawberryPrefabNew, orangePrefabNew;
    public Template? objSnowManPrefab, objWaterPrefab, objFertilizePrefab;

    public SceneObject? CreatePuzzle() => puzzlePrefab?.Copy();
    public SceneObject? createJewelObj() => jewelPrefab?.Copy();
    public SceneObject? createMoonCakeObj() => moonCakePrefab?.Copy();
    public SceneObject? CreateRedEnvelope() => redEnvelope?.Copy();
    public SceneObject? createShoesObj() => shoesPrefab?.Copy();
    public SceneObject? CreatePineappleObj() => pineapplePrefab?.Copy();
    public SceneObject? CreateBananaObj() => bananaPrefab?.Copy();
    public SceneObject? CreateLollipop() => lollipopPrefab?.Copy();
    public SceneObject? CreatePineappleObjNew() => pineapplePrefabNew?.Copy();
    public SceneObject? CreateStrawBerryNew() => strawberryPrefabNew?.Copy();
    public SceneObject? CreateOrangeObjNew() => orangePrefabNew?.Copy();
    public SceneObject? CreateSnowMan() => objSnowManPrefab?.Copy();
    public SceneObject? CreateWater() => objWaterPrefab?.Copy();
    public SceneObject? CreateFertilize() => objFertilizePrefab?.Copy();

    public bool CanCreateMoonCakeObj() => moonCakePrefab is not null;
    public bool CanCreateShoesObj() => shoesPrefab is not null;
    public bool IsCreateSnowMan() => objSnowManPrefab is not null;
    public bool IsCreateWater() => objWaterPrefab is not null;
    public bool IsCreateFertilize() => objFertilizePrefab is not null;
}
