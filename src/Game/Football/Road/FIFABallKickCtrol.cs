using Scamper.Game.Bridge;
using Scamper.Game.Obstacles;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Game.Football;

/// <summary>A ball that rolls towards the runner, and flies away when he kicks it.</summary>
public sealed class FIFABallKickCtrol : RoadItem
{
    /// <summary>The template of the copy that flies away in its place.</summary>
    public Template monkeyPrefab = null!;

    /// <summary>The ball rolls along its forward axis at this speed while the runner is within this distance.</summary>
    public float speed, distance;

    public SceneObject? rollObj;
    public bool isRoll;
    public float degreesInAFrame = 10;

    Vector3 home;

    protected override void OnCreated() => home = Owner.LocalPosition;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Owner.LocalPosition = home;
    }

    protected override void OnUpdate()
    {
        if (!IsOffered || speed <= 0 || Master.gameState != GameState.Running || PlayerControl.self is not { } runner) return;
        if (Vector3.Distance(Owner.Position, runner.Owner.Position) >= distance) return;
        Owner.Position += Owner.Forward * (speed * Clock.Delta);
        if (isRoll) rollObj?.LocalRotation *= Maths.Euler(degreesInAFrame, 0, 0);
    }

    protected override void GiveTo(PlayerControl runner)
    {
        var kicked = monkeyPrefab.CopyTo(Owner.Position);
        kicked.Rotation = Owner.Rotation;
        kicked.Add<KickFlyaway>();
        runner.KickObject();
        MusicManager.self?.PlayFIFASound();
    }
}
