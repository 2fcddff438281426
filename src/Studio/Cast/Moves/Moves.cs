namespace Scamper.Studio.Cast;

/// <summary>What everyone who runs can do. The game plays these clips by name, and waits for their lengths.</summary>
static class Moves
{
    /// <param name="manner">How the character holds himself meanwhile.</param>
    /// <param name="own">What only he does, or does differently.</param>
    public static Motion[] All(Pose manner, params Motion[] own) =>
    [
        .. Shared.Where(motion => !Array.Exists(own, other => other.Name == motion.Name)).Select(motion => motion.In(manner)),
        .. own,
    ];

    static IEnumerable<Motion> Shared =>
    [
        Running.Run, Running.LookBack, Running.MakeFace, Running.PatBottom,
        Running.JumpRight, Running.JumpRight.Mirrored("JumpLeft"), Running.HitRightWall, Running.HitRightWall.Mirrored("HitLeftWall"), Running.Stumble,
        Running.Dash,
        Jumping.Jump, Jumping.Somersault, Jumping.InSky, Jumping.High, Jumping.HighLanding, Sliding.Slide,
        Ending.HitHead, Ending.Trapped, Ending.Sink, Ending.FallOff, Ending.FallInRiver,
        IntroMoves.Shoot, IntroMoves.Follow,
        Resting.Idle,
        .. Striding.All, .. Carried.All, .. Swimming.All, .. Swinging.All, .. Footwork.All,
    ];
}
