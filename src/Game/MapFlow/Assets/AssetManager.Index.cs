using Scamper.Game.Bridge;

namespace Scamper.Game.MapFlow;

/// <summary>Chooses roads by their kind, without a level order.</summary>
public sealed partial class AssetManager
{
    /// <summary>The roads to choose from: scene by scene, each from its road 1 on.</summary>
    public List<Template> MapList = [];

    /// <summary>Keeps a copy of every road that the lists name ready, whatever the level orders ask for.</summary>
    public IEnumerator<Wait> initObjects()
    {
        foreach (var road in GuideMapList.Concat(BossMapList).Concat(MapList))
        {
            addObject(road.CopyTo(initLocation));
            yield return Wait.Frame;
        }
        MobbleGameManager.Meta?.ShowMainUI();
    }

    /// <summary>How many copies of a listed road are wanted.</summary>
    public int InstantiateNum(MapNode node) => 1;

    public int GetMaxTheme() => 6;

    /// <summary>How many roads a scene has, without those that lead out of it.</summary>
    public int GetMaxSubID(int type) => Nodes(type).Count(node => node.transitionType == 0);

    public int GetNextMapId(int theme) => Dice.Range(1, (Master.gameMode == GameMode.Fly ? MapManager.LastForFlying : GetMaxSubID(theme)) + 1);

    /// <param name="id">Counted from 0.</param>
    public Template GetMap(int type, int id) =>
        MapList[id + MapList.FindIndex(road => road.Prototype.Get<MapNode>() is { ID: 1 } node && node.ThemeID == type)];

    /// <summary>A road with bends; none where the scene has none.</summary>
    public SceneObject? GetCurveMap(int themeId)
    {
        string[] curves = [.. Nodes(themeId).Where(node => node.isCurve).Select(node => node.Owner.Name)];
        return curves.Length == 0 ? null : getObject(Dice.Pick(curves));
    }

    IEnumerable<MapNode> Nodes(int scene) => MapList.Select(road => road.Prototype.Get<MapNode>()).OfType<MapNode>().Where(node => node.ThemeID == scene);
}
