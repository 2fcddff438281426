namespace Scamper.Game.Obstacles;

/// <summary>A stone that rolls along the road.</summary>
public class GunshiControl : ItemControl
{
    /// <summary>The model.</summary>
    public SceneObject? gunshi;

    protected override void OnCreated()
    {
        base.OnCreated();
        ani = gunshi?.Get<ClipPlayer>();
    }

    protected override void Step()
    {
        PlayWhileRunning(ani, "Idle");
        Roll();
    }

    protected virtual void Roll()
    {
        Approach();
        Open(IsRunnerInvincible);
    }
}
