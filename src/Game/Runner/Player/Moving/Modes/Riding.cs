/*
 * Moves the runner with the inherited running step, steering always on, while a mount is attached
 * below him. Start picks the animal and builds the mount; from then on one flag decides which
 * speed, lane, jump and gravity values apply. Leave takes the mount, sounding state and effects
 * back down.
 */
using Scamper.Game.Obstacles;

namespace Scamper.Game.Runner;

/// <summary>A ride on a tiger or a seal. He steers as on foot, and obstacles are knocked away. Only the road ends it.</summary>
sealed class Riding : Running
{
    readonly Mount tigerDrive;

    public Riding(PlayerControl runner) : base(runner)
    {
        tigerDrive = new(runner);
        IsSteered = true;
    }

    public bool IsTiger { get; private set; } = true;

    /// <summary>
    /// The seal's own speed is divided by the runner's, so that multiplying by his speed gives it
    /// back: 30 over 20 gives 1.5.
    /// </summary>
    public override float SpeedMulti => IsTiger ? Runner.tigerSpeedMulti : Runner.sealRunSpeed / Runner.speed;

    public override float TailLength => 12;

    public override float GetShiftSpeed() => IsTiger ? base.GetShiftSpeed() : Runner.sealShiftSpeed;

    public override float GetJumpSpeed() => IsTiger ? base.GetJumpSpeed() : Runner.sealJumpSpeed;

    public override float GetGravity() => IsTiger ? base.GetGravity() : Runner.sealGravity;

    public void Start(bool isTiger)
    {
        IsTiger = isTiger;
        FairyControl.self?.isDrivingTiger = true;
        tigerDrive.Create(isTiger ? Runner.TigerPrefab : Runner.IsRoleQorv() ? Runner.sealQorvPrefab : Runner.sealPrefab);
        var tigerAni = tigerDrive.Body?.GetBelow<ClipPlayer>();
        // Only the tiger takes the role onto its head bone; on a seal the role stays directly
        // below the runner. Without a body the seat is null and nothing is moved.
        if (isTiger) tigerDrive.Seat(tigerDrive.Body?.FindBelow("Bip001 Head"), Vector3.Zero);
        Runner.modeCtrl?.Mount(isTiger ? Gait.Tiger : Gait.Seal, tigerAni);
        MusicManager.PlayOneShotUI(isTiger ? "driveTiger" : "sealShout", false, 0);
    }

    public override void Leave()
    {
        tigerDrive.Leave();
        FairyControl.self?.isDrivingTiger = false;
        Runner.Steps.End();
        Runner.effects.ShowAccSpark(false);
        Runner.modeCtrl?.EndDriveTiger();
        CameraFollow.self?.SetCameraAttri(1, 1);
    }

    public override void Animate()
    {
        base.Animate();
        Runner.effects.ShowAccSpark(true);
    }

    /// <summary>
    /// Returning true lets him run on. Bars are not covered here, so the inherited RamBar still
    /// returns false and a bar stops him.
    /// </summary>
    public override bool Ram(SceneObject solid)
    {
        Smashing.Ram(Smashing.WholeOf(solid));
        return true;
    }

    public override bool Ram(ObstacleComponent obstacle)
    {
        obstacle.OnHitFly();
        return true;
    }
}
