namespace Scamper.Game.Runner;

/// <summary>A ride on a tiger or a seal. He steers as on foot, and obstacles are knocked away. Only the road ends it.</summary>
sealed class Riding : Running
{
    SceneObject? tigerDrive;

    public Riding(PlayerControl runner) : base(runner) => IsSteered = true;

    public bool IsTiger { get; private set; } = true;

    public override float SpeedMulti => IsTiger ? Runner.tigerSpeedMulti : Runner.sealRunSpeed / Runner.speed;

    public override float TailLength => 12;

    public override float ShiftSpeed => IsTiger ? base.ShiftSpeed : Runner.sealShiftSpeed;

    public override float JumpSpeed => IsTiger ? base.JumpSpeed : Runner.sealJumpSpeed;

    public override float Gravity => IsTiger ? base.Gravity : Runner.sealGravity;

    public void Start(bool isTiger)
    {
        IsTiger = isTiger;
        FairyControl.self?.isDrivingTiger = true;
        tigerDrive = Runner.CreateMount(isTiger ? Runner.TigerPrefab : Runner.IsRoleQorv() ? Runner.sealQorvPrefab : Runner.sealPrefab);
        var tigerAni = tigerDrive?.GetBelow<ClipPlayer>();
        if (isTiger) Runner.Seat(tigerDrive?.FindBelow("Bip001 Head"), Vector3.Zero);
        Runner.modeCtrl?.Mount(isTiger ? Gait.Tiger : Gait.Seal, tigerAni);
        MusicManager.PlayOneShotUI(isTiger ? "driveTiger" : "sealShout", false, 0);
    }

    public override void Leave()
    {
        Runner.Dismount(tigerDrive);
        tigerDrive = null;
        FairyControl.self?.isDrivingTiger = false;
        Runner.EndSteps();
        Runner.ShowAccSpark(false);
        Runner.modeCtrl?.EndDriveTiger();
        CameraFollow.self?.SetCameraAttri(1, 1);
    }

    public override void Animate()
    {
        base.Animate();
        Runner.ShowAccSpark(true);
    }
}
