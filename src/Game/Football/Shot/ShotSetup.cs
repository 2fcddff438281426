namespace Scamper.Game.Football;

/// <summary>The authored settings of a goal and the shot at it. The match and the detour share one.</summary>
public sealed class ShotSetup : Component
{
    /// <summary>Passing these forbids jumps and sends the runner to the middle lane; forbids lane changes; starts the kick.</summary>
    public SceneObject lockJumpPoint = null!, lockShiftPoint = null!, ballPoint = null!;

    /// <summary>Passing this starts the keeper's sway.</summary>
    public SceneObject? goalKeeperMovePoint;

    /// <summary>The parents of the two models. The keeper's axes frame his dives.</summary>
    public SceneObject goalKeeperPoint = null!, teammatePoint = null!;

    /// <summary>The shooting camera. The clip player above it holds its clips.</summary>
    public Camera m_camera = null!;

    /// <summary>The flash of the kick, the ball's trail, its impact on the ground, and the flash of a catch.</summary>
    public Template shootStartEffect = null!, shootBallEffect = null!, fallGroundEffect = null!, catchBallEffect = null!;

    public ClipPlayer? ballNetAnim;

    /// <summary>The seconds from the kick to the catch point, of the freeze before them, and by which the catch flash comes early.</summary>
    public float ballFlyTime, shootStartDelay, catchBallEffectAheadTime;

    /// <summary>The ranges of the flight's bulge to the side, and of its peak above the catch point.</summary>
    public float minBallShift, maxBallShift, minBallHeight, maxBallHeight;

    public float startSpeedForward;

    /// <summary>The share of the sway after which the keeper stands ready again.</summary>
    public float goalKeeperMoveTime;

    /// <summary>The seconds by which a keeper who dives the right way may come too late.</summary>
    public float keeperLateness = 0.1f;

    /// <summary>From the kick to the back of the net, and the seconds for which the ball hangs there.</summary>
    public float shootInDistance, ballFallGroundDelay;

    /// <summary>How far the ball pushes a keeper whom it takes along, in a whole clip's time.</summary>
    public float shootInPlayerDistance;

    /// <summary>The time scale of the slow motion when the keeper dives the wrong way.</summary>
    public float catchErrorSlowAnimSpeed;

    public List<ShootInRate> shootInRates = [];

    /// <summary>The catch tables and the clips of a keeper of the leads' families, and of the antagonist's.</summary>
    public List<CatchBallData> mobbleCatchBallData = [], qorvCatchBallData = [];
    public Model mobbleKeeperClips = null!, qorvKeeperClips = null!;

    public ShootAnimData mobbleShootAnimData = new(), qorvShootAnimData = new();
    public BallBounceData ballBounceData = new();

    /// <summary>For authors: draws the dives of a table.</summary>
    public bool showMobbleGizmos = true, showQorvGizmos = true;

    /// <summary>For authors: stops time when the ball is at the catch point; makes every shot a goal; makes every other one a save.</summary>
    public bool isShootKeyframePause, isShootIn, isSavedOut;

    public ClipPlayer CameraAnim => m_camera.Owner.GetAbove<ClipPlayer>()!;

    protected override void OnUpdate()
    {
        if (!Authoring.IsOn) return;
        foreach (var entry in mobbleCatchBallData.Where(_ => showMobbleGizmos).Concat(qorvCatchBallData.Where(_ => showQorvGizmos)))
            entry.DrawPath(goalKeeperPoint);
    }
}
