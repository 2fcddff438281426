/*
 * Makes copies straight from templates, so they get no loan number and Lent is not raised for
 * them. In string mode the names lead to the templates through Content; otherwise the loaded lists
 * do.
 */
namespace Scamper.Game.Spawning;

/// <summary>For authors: copies that bypass the pool.</summary>
public sealed partial class SpawnManager
{
    /// <summary>An obstacle by its number.</summary>
    public SceneObject? GetSpawnObjectInEdit(int ID)
    {
        // In string mode ID 3 takes prefabNames[2]; a blank name or an ID outside the names falls
        // back to the prefabs list.
        var name = isStringMode && ID >= 1 && ID <= prefabNames.Count ? prefabNames[ID - 1] : "";
        var prefab = name.Length > 0 ? Content.Find<Template>(Obstacles + name) : TemplateOf(SpawnType.障碍物, ID);
        if (prefab is null) ZeltoLog.Log("GetSpawnObjectInEdit ID无效 ：" + ID);
        return prefab?.CopyTo(Parking);
    }

    public SceneObject? GetSpawnObjectInEdit(SpawnType type, int spawnID) => TemplateOf(type, spawnID)?.CopyTo(Parking);

    public Template? GetBuildPrefabInEditor(string name) =>
        !isStringMode ? GetBuildPrefab(name) : buildNames.Contains(name) ? Content.Find<Template>(Decorations + name) : null;

    public SceneObject? GetBuildObjectInEdit(string name)
    {
        if (GetBuildPrefabInEditor(name) is not { } prefab)
        {
            ZeltoLog.Error("error: 未找到build(" + name + ")!");
            return null;
        }
        var copy = prefab.Copy();
        // PutbackSpawnObject files an object under its name, so the copy bears the one
        // GetBuildObject looks for.
        copy.Name = name;
        return copy;
    }

    /// <summary>Numbers the templates of pickups.</summary>
    public void UpdateObstacleID()
    {
        // Empty places are skipped but still counted, so each number stays the one TemplateOf
        // expects.
        for (var i = 0; i < pickups.Count; i++)
            if (pickups[i]?.Prototype.Get<SpawnBase>() is { } pickup) pickup.spawnID = i + 1;
    }
}
