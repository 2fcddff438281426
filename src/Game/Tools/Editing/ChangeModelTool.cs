using Scamper.Game.Obstacles;

namespace Scamper.Game.Tools;

public sealed class ChangeModelConfig
{
    [ZeltoInspectorLabel("要替换的对象名")]
    public string findName = "";

    [ZeltoInspectorLabel("新的预制体")]
    public Template? newModelPrefab;

    /// <summary>The result of the last search.</summary>
    public List<SceneObject> foundTrans = [];
}

/// <summary>Replaces placeholders below its object by a new model, which takes over their hazard settings and collision boxes.</summary>
public sealed class ChangeModelTool : Component
{
    /// <summary>The object, directly below the road, that holds the new models.</summary>
    [ZeltoInspectorLabel("新模型放置父对象名称")]
    public string rootName = "NewTree";

    [ZeltoInspectorButton("查找", nameof(Find))]
    [ZeltoInspectorButton("替换（不删除原对象）", nameof(DoChangeModel)), ZeltoInspectorButton("删除原对象", nameof(DoDelete))]
    public List<ChangeModelConfig> configs = [];

    public void Find()
    {
        foreach (var config in configs)
            config.foundTrans = [.. ObjectSearch.Find(Owner, config.findName, config.findName == "gunshi" ? IsRollingLog : ObjectSearch.IsOutermost)];

        static bool IsRollingLog(SceneObject found) => found.Get<GunMuControll>() is not null;
    }

    /// <summary>Puts a new model beside each found object, and returns the models. A placeholder that cannot be replaced is logged and
    /// no longer counts as found, so that <see cref="DoDelete"/> leaves it.</summary>
    public List<SceneObject> DoChangeModel()
    {
        List<SceneObject> models = [];
        foreach (var config in configs)
            foreach (var found in config.foundTrans.Where(found => found.Alive()).ToArray())
                if (Replace(found, config) is { } model) models.Add(model);
                else config.foundTrans.Remove(found);
        return models;
    }

    public void DoDelete()
    {
        foreach (var found in configs.SelectMany(config => config.foundTrans).Where(found => found.Alive())) found.DestroyNow();
    }

    /// <summary>The nearest ancestor whose name starts with a prefix.</summary>
    public static SceneObject? FindParent(SceneObject obj, string prefix) =>
        obj.Parent is not { } parent ? null : parent.Name.StartsWith(prefix, StringComparison.Ordinal) ? parent : FindParent(parent, prefix);

    SceneObject? Replace(SceneObject found, ChangeModelConfig config)
    {
        if (config.newModelPrefab is not { } prefab || FindRoad(found) is not { } road) return null;
        var model = prefab.Copy(found.Parent);
        model.Name = prefab.ObjectName;
        model.SetLocalPose(found.LocalPosition, found.LocalRotation, found.LocalScale);
        if (!HazardSettings.Carry(found, model, isMole: config.findName == "DishuWalk"))
        {
            model.DestroyNow();
            return null;
        }
        model.SetParent(road.FindPath(rootName) ?? road.AddChild(rootName), keepWorldPose: true);
        return model;
    }

    static SceneObject? FindRoad(SceneObject found)
    {
        if (FindParent(found, "Road_") is { } road) return road;
        EngineLog.Info("没找到Road_!");
        var guide = FindParent(found, "GUIDE_");
        if (guide is null) EngineLog.Error($"{found}: 没找到GUIDE_!");
        return guide;
    }
}
