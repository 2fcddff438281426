using Scamper.Game.LevelData;
using Scamper.Game.Obstacles;

namespace Scamper.Game.Spawning;

/// <summary>A decoration of a segment road.</summary>
public sealed class NewBuildInfo
{
    public string buildName = "";
    public Vector3 localPosition, localRotation, localScale = Vector3.One;
    public BuildComponentInfo? buildCompInfo;

    // While the road is in use: whether the decoration has been shown, whether the runner has passed it, and whether it stays with the road.
    internal bool isSpawned, isHide, isStatic;

    public BuildInfoData Serialize() => StoredForm.From(this, new BuildInfoData());

    public void Deserialize(BuildInfoData data)
    {
        buildCompInfo = new();
        StoredForm.From(data, this);
    }
}
