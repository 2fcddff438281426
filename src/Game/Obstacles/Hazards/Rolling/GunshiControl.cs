namespace Scamper.Game.Obstacles;

/// <summary>A stone that rolls along the road.</summary>
public class GunshiControl : ItemControl
{
    /// <summary>The model.</summary>
    public SceneObject? gunshi;

    ClipPlayer? gunshiAni;

    protected override void OnCreated()
    {
        base.OnCreated();
        gunshiAni = gunshi?.Get<ClipPlayer>();
    }

    protected override void OnUpdate()
    {
        PlayWhileRunning(gunshiAni, "Idle");
        Roll();
    }

    protected virtual void Roll()
    {
        Approach();
        Open(IsRunnerInvincible);
    }
}
