namespace Scamper.Game.MapFlow.Dormant;

/// <summary>The settings of a loading animation. Nothing plays it: a theme loads while the runner runs on.</summary>
public sealed class MapLoading : Component
{
    public static MapLoading? self;

    /// <summary>How many frames it has, and which one shows.</summary>
    public int wawaNum = 6, num;

    /// <summary>Seconds for each frame.</summary>
    public float waitTime = 0.04f;

    public string[] names = ["loading1", "loading2", "loading3", "loading4", "loading5", "loading6"];

    protected override void OnCreated() => self = this;

    /// <summary>The animation does not depend on the progress.</summary>
    public void SetProgress(float progress) { }
}
