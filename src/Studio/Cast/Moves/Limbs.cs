/*
 * Turns forward, bend and apart angles into swings and spreads of named parts on a Pose, and
 * returns the pose so that calls chain; the public words differ just in the side they hand to Leg
 * or Arm.
 */
namespace Scamper.Studio.Cast;

/// <summary>Words for the arms and legs of all who walk on two feet, in degrees: forward, how far the knee or elbow bends, and apart.</summary>
static class Limbs
{
    public static Pose Legs(this Pose pose, float forward, float knee = 0, float apart = 0) => pose.Leg("", forward, knee, apart);

    public static Pose RightLeg(this Pose pose, float forward, float knee = 0, float apart = 0) => pose.Leg("Right", forward, knee, apart);

    public static Pose LeftLeg(this Pose pose, float forward, float knee = 0, float apart = 0) => pose.Leg("Left", forward, knee, apart);

    public static Pose Arms(this Pose pose, float forward, float elbow = 0, float apart = 0) => pose.Arm("", forward, elbow, apart);

    public static Pose RightArm(this Pose pose, float forward, float elbow = 0, float apart = 0) => pose.Arm("Right", forward, elbow, apart);

    public static Pose LeftArm(this Pose pose, float forward, float elbow = 0, float apart = 0) => pose.Arm("Left", forward, elbow, apart);

    /// <summary>
    /// The side is glued to the part name, so "Right" gives LegRight and FootRight, and "" the bare
    /// Leg and Foot. The knee is negated because it folds backward: a knee of 30 swings the foot by
    /// -30.
    /// </summary>
    static Pose Leg(this Pose pose, string side, float forward, float knee, float apart) =>
        pose.Swing($"Leg{side}", forward).Swing($"Foot{side}", -knee).Spread($"Leg{side}", apart);

    /// <summary>
    /// The elbow keeps its sign, since it folds forward where a knee folds back.
    /// </summary>
    static Pose Arm(this Pose pose, string side, float forward, float elbow, float apart) =>
        pose.Swing($"Arm{side}", forward).Swing($"Hand{side}", elbow).Spread($"Arm{side}", apart);
}
