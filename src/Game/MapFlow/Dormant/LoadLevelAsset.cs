namespace Scamper.Game.MapFlow.Dormant;

/// <summary>Pools a list of roads, one in each frame, and then tells the theme switcher that they are ready.</summary>
public sealed class LoadLevelAsset : Component
{
    static readonly Vector3 Parking = new(1000, 0, 0);

    public List<Template> mapList = [];

    /// <param name="mapId">The place in the list, from 0.</param>
    public SceneObject CreateMap(int mapId) => mapList[mapId].CopyTo(Parking);

    public IEnumerator<Wait> LoadMap()
    {
        for (var i = 0; i < mapList.Count; i++)
        {
            var road = CreateMap(i);
            yield return Wait.Frame;
            AssetManager.self!.addObject(road);
        }
        SceneLoadManager.self?.OnSceneMapLoaded();
    }
}
