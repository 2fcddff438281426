/*
 * Find fills each entry's foundTrans with the matches below the owner, and DoChangeName renames
 * exactly those objects without searching again, so Find has to run first.
 */
namespace Scamper.Game.Tools;

public sealed class ChangeNameConfig
{
    [ZeltoInspectorLabel("要替换的对象名")]
    public string findName = "";

    [ZeltoInspectorLabel("新的名字")]
    public string newName = "";

    /// <summary>The result of the last search.</summary>
    public List<SceneObject> foundTrans = [];
}

/// <summary>Renames objects below its own in bulk.</summary>
public sealed class ChangeNameTool : Component
{
    [ZeltoInspectorButton("查找", nameof(Find)), ZeltoInspectorButton("替换", nameof(DoChangeName))]
    public List<ChangeNameConfig> configs = [];

    public void Find()
    {
        foreach (var config in configs) config.foundTrans = [.. ObjectSearch.Find(Owner, config.findName, ObjectSearch.IsOutermost)];
    }

    /// <summary>
    /// Names are matched in Find, before any renaming, so entries A to B and B to C do not chain.
    /// </summary>
    public void DoChangeName()
    {
        foreach (var config in configs)
            foreach (var found in config.foundTrans) found.Name = config.newName;
    }
}
