namespace Scamper.Game.Obstacles;

/// <summary>A pickup truck that drives on for as long as the runner is near.</summary>
public sealed class PiKaCtrol : ItemControl
{
    public string animName = "Idle";

    /// <summary>The model.</summary>
    public SceneObject? piKaCar;

    protected override void Step() => Approach();
}
