using Scamper.Game.Bridge;

namespace Scamper.Game.Obstacles;

/// <summary>A bomb that falls onto the road and then comes towards the runner.</summary>
public sealed class BossBombControl : ThrownThing
{
    /// <summary>With the clips "Show" and "Move".</summary>
    public ClipPlayer? ani;

    /// <summary>Units a second once it has landed.</summary>
    public float slideSpeed = 60;

    public BossBombControl() => force = 400;

    protected override string Ignored => "Player_Weapon";

    protected override void OnStarted() => ani?.Stop();

    protected override void OnUpdate()
    {
        if (Master.gameState is GameState.Pause or GameState.Die) ani?.Stop();
        else if (ani?.IsPlaying("Show") == false) ani.Play("Move");
        if (IsOutOfView(Owner.Position, 0)) Owner.Destroy();
        base.OnUpdate();
        if (HasLanded && CanMove) Owner.Position -= Owner.Forward * (slideSpeed * Clock.Delta);
    }
}
