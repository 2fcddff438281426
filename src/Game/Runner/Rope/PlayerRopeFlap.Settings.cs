namespace Scamper.Game.Runner;

/// <summary>The authored settings of the swing.</summary>
public sealed partial class PlayerRopeFlap
{
    /// <summary>How the forward speed after letting go is chosen: the road's, the swing's,
    /// their sum, <see cref="velocity"/>, or that and the swing's.</summary>
    public enum FallForwrdSpeedStyle { 默认主角速度, 分速度, 默认主角速度加分速度, 自定义主角速度, 自定义主角速度加分速度 }

    /// <summary>The templates below "Rope/", for the leads and for the antagonist.</summary>
    public string mobbleRopeName = "藤蔓绳子", qorvRopeName = "藤蔓绳子（萨瑞克）";

    /// <summary>From the runner to the anchor at the throw: ahead and up. Its length is the rope's.</summary>
    public Vector2 offset;

    /// <summary>The speed along the arc at the throw, and its change in a second.</summary>
    public float m_startSpeed = 200, accelerate;

    /// <summary>Degrees past the lowest point at which he lets go by himself.</summary>
    public float maxAngle;

    /// <summary>The height of the leap off the edge, and the gravity of that and of the fall.</summary>
    public float jumpHeight = 10, gravity;

    public FallForwrdSpeedStyle fallForwardSpeedStyle;
    public float velocity;

    /// <summary>The rate at which he comes upright in the fall, and that of the lift after a revive.</summary>
    public float playerDirDamping, resurrectDamping = 10;

    /// <summary>Degrees by which the camera orbits him in the swing, and how many of them in a second.</summary>
    public float maxCameraSphereAngle, cameraSphereAngleSpeed;

    /// <summary>Seconds over which the camera's height comes to follow him exactly.</summary>
    public float cameraTime = 2;

    /// <summary>The share of the dive's clip that is left out when he lands in water.</summary>
    public float slideAnimKeyframe = 0.25f;

    /// <summary>Seconds for which a press must be held in the lesson and after a revive.</summary>
    public float tutorialTouchTime = 0.2f;

    /// <summary>The velocity at which he leaves a swing, as he sees it.</summary>
    /// <param name="roadSpeed">The speed that the road asks for.</param>
    public Vector3 ReleaseVelocity(Pendulum swing, float angle, float roadSpeed)
    {
        var own = swing.TiltAt(angle).Turn(Maths.Forward) * swing.SpeedAt(angle);
        return own with
        {
            Z = fallForwardSpeedStyle switch
            {
                FallForwrdSpeedStyle.分速度 => own.Z,
                FallForwrdSpeedStyle.默认主角速度加分速度 => roadSpeed + own.Z,
                FallForwrdSpeedStyle.自定义主角速度 => velocity,
                FallForwrdSpeedStyle.自定义主角速度加分速度 => velocity + own.Z,
                _ => roadSpeed,
            },
        };
    }
}
