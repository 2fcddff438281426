using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;

namespace Scamper.Game.Runner;

/// <summary>Starts and ends dashes, flights, rides, the giant and boss fights.</summary>
public sealed partial class PlayerControl
{
    /// <summary>The kite, the monkey king's cloud, and the machine of the start flight.</summary>
    public Template? flyerPrefab, flyerPrefab2, flyerPrefab3;

    /// <summary>The antagonist has a seal of his own.</summary>
    public Template? TigerPrefab, sealPrefab, sealQorvPrefab;

    /// <summary>The upper bound of a flight's length, in seconds.</summary>
    public float maxFlyTime = 30;

    /// <summary>Lane rate, jump speed, gravity and forward speed on the seal.</summary>
    public float sealShiftSpeed = 20, sealJumpSpeed = 8, sealGravity = 20, sealRunSpeed = 300;

    /// <summary>The speed on the tiger, as a multiple of <see cref="speed"/>.</summary>
    public float tigerSpeedMulti = 1.5f;

    /// <summary>The size of a giant's role over the seconds in which he grows.</summary>
    public Curve GrowUp = new((0, 1));

    /// <summary>The phase of the flight; none outside one.</summary>
    public FlyState? flyState => (Movement as Flying)?.State;

    /// <summary>Seconds that the dash still lasts; 0 outside one.</summary>
    public float DashLeft => Movement is Dashing dash ? dash.Left : 0;

    /// <summary>Runs faster for some seconds.</summary>
    public void StartAcc(float speed, float time) => Begin<Dashing>(GameMode.Acc).Start(speed, time);

    /// <summary>Starts a fight. A gate that asks for the boss does nothing while one lives, or outside the boss scene.</summary>
    /// <param name="type">A <see cref="BossState"/>.</param>
    public void StartBoss(int type)
    {
        if (Master.gameMode == GameMode.BossFly || BossManager.self is not { } bosses) return;
        if ((BossState)type == BossState.BossFly && !bosses.CanCreateBoss) return;
        SetMode(GameMode.BossFly);
        bosses.StartBoss((BossState)type);
    }

    /// <param name="speed">Upwards at first.</param>
    /// <param name="gravity">Ends the climb, and brings him down.</param>
    /// <param name="type">1 is the kite, 2 and 3 the machine.</param>
    public void StartFly(float speed, float gravity, float time, int type) =>
        Begin<Flying>(GameMode.Fly).Start(speed, gravity, MathF.Min(maxFlyTime, time), type);

    public void EndFly() => End(GameMode.Fly);

    /// <summary>Puts the role back below the runner, wherever a mount had it.</summary>
    public void DispatchFlyer()
    {
        if (role.Alive()) role.AttachTo(Owner);
    }

    public void StartTitan() => Begin<Towering>(GameMode.Titan);

    /// <summary>Ignored while he rides already.</summary>
    /// <param name="isTiger">Otherwise it is a seal.</param>
    public void StartTigerDrive(bool isTiger)
    {
        if (Master.gameMode != GameMode.DriveTiger) Begin<Riding>(GameMode.DriveTiger).Start(isTiger);
    }

    public void EndDriverTiger() => End(GameMode.DriveTiger);

    public bool IsDriverSeal() => Movement is Riding { IsTiger: false };

    /// <summary>Makes a mount below the runner; none where the template is missing.</summary>
    internal SceneObject? CreateMount(Template? prefab)
    {
        var mount = prefab?.Copy(Owner);
        mount?.AttachTo(Owner);
        ShowShadow(false);
        return mount;
    }

    /// <summary>Hangs the role below a part of a mount.</summary>
    internal void Seat(SceneObject? seat, Vector3 offset)
    {
        if (seat is null || !role.Alive()) return;
        role.AttachTo(seat);
        role.LocalPosition = offset;
    }

    /// <summary>Takes the role off a mount, and destroys the mount.</summary>
    internal void Dismount(SceneObject? mount)
    {
        DispatchFlyer();
        ShowShadow(!QualityManager.isLow);
        if (mount.Alive()) mount.HideAndDestroy();
    }

    /// <summary>The phases of a flight. Nothing enters <see cref="Dispatch"/>.</summary>
    public enum FlyState { Up, Forward, Down, End, Dispatch }
}
