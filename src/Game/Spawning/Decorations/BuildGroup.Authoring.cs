using Scamper.Game.LevelData;

namespace Scamper.Game.Spawning;

/// <summary>For authors: from decorations that stand in a road to lists of them, and back.</summary>
public sealed partial class BuildGroup
{
    /// <summary>A list as level data, seen from the road.</summary>
    public BuildInfoData[] GetBuildInfoData(int index)
    {
        var list = buildCfgs[index];
        return Owner.FindPath(list.rootName) is { } root ? [.. list.infos.Select(info => info.Serialize(Owner, root))] : [];
    }

    /// <summary>Takes the decorations below each root into its list, and away from the road. Of equal ones in the same place one remains.</summary>
    public void CreateBuildInfos()
    {
        foreach (var list in buildCfgs)
        {
            if (Owner.FindPath(list.rootName) is not { } root) continue;
            list.infos.Clear();
            foreach (var placed in root.Children.ToArray())
            {
                BuildInfo info = new()
                {
                    buildName = TemplateNameOf(placed), localPos = placed.LocalPosition, localRot = placed.LocalAngles, localScale = placed.LocalScale,
                };
                if (list.infos.Exists(known => IsSame(known, info))) EngineLog.Info("去除重复的装饰物：" + placed.Name);
                else list.infos.Add(info);
                placed.DestroyNow();
            }
        }
    }

    /// <summary>Shows the lists as decorations that can be moved.</summary>
    public void CreateBuilds()
    {
        foreach (var list in buildCfgs)
            if (Owner.FindPath(list.rootName) is { } root)
                foreach (var info in list.infos)
                    if (SpawnManager.Instance?.GetBuildObjectInEdit(info.buildName) is { } shown) Place(shown, info, root);
    }

    /// <summary>Copies are numbered in parentheses.</summary>
    internal static string TemplateNameOf(SceneObject placed) => placed.Name.IndexOf('(') is > 0 and var end ? placed.Name[..end].Trim() : placed.Name.Trim();

    static bool IsSame(BuildInfo a, BuildInfo b) =>
        a.buildName == b.buildName && Maths.Same(a.localPos, b.localPos) && Maths.Same(a.localRot, b.localRot) && Maths.Same(a.localScale, b.localScale);
}
