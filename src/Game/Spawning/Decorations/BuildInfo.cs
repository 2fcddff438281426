using Scamper.Game.LevelData;

namespace Scamper.Game.Spawning;

/// <summary>A decoration of a template road: its name in the pool, and where it stands below the root of its list.</summary>
public sealed class BuildInfo
{
    public string buildName = "";
    public Vector3 localPos, localRot, localScale = Vector3.One;

    // While the road is in use: whether the decoration has been shown, whether the runner has passed it, and what stands there.
    internal bool isSpawned, isHide;
    internal SceneObject? build;

    /// <summary>The same as level data, with the place as seen from another object.</summary>
    public BuildInfoData Serialize(SceneObject root, SceneObject parent) => new()
    {
        buildName = buildName,
        localPosition = root.ToLocal(parent.ToWorld(localPos)),
        localRotation = localRot,
        localScale = localScale,
    };
}
