namespace Scamper.Game.Track;

/// <summary>Knows the lightmaps of the scene's roads. It stands on the object "Baking"; scenes without lightmaps have none.</summary>
public sealed class RoadBakingReceiver : Component
{
    static RoadBakingReceiver? instance;

    /// <summary>By the name of the road.</summary>
    public readonly Dictionary<string, List<RoadBakingData>> roadBakingDic = [];

    public static RoadBakingReceiver? Instance => instance.Alive() ? instance : instance = Scenes.Find("Baking")?.Get<RoadBakingReceiver>();

    public RoadBakingData? GetRoadBakingData(string roadName, int buildId) =>
        roadBakingDic.GetValueOrDefault(roadName)?.Find(record => record.buildId == buildId);

    protected override void OnCreated() => instance = this;
}
