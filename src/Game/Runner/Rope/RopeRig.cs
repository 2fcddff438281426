namespace Scamper.Game.Runner;

/// <summary>The visuals of a swing: the rope, the role's clips and tilt, and the camera's aim.</summary>
sealed class RopeRig(PlayerControl runner, SceneObject? rope)
{
    public const string Throw = "荡绳子_扔出绳子一", Swing = "荡绳子_抓住绳子空中循环一", LetGo = "荡绳子_松开绳子后动作一";
    public const string Fall = "荡绳子_松开绳子后下落循环一", Landing = "荡绳子_落地缓冲动作";

    readonly ClipPlayer? ropeAni = rope?.Get<ClipPlayer>();
    readonly SceneObject? ropeEnd = rope?.FindBelow("bottom");
    readonly CameraTarget? aim = runner.Owner.GetBelow<CameraTarget>();
    Vector3 startCameraTargetPos, ropeEndOffset;
    bool isFalling;

    public SceneObject? Rope => rope;

    public bool IsClipOver => runner.modeCtrl?.IsClipOver != false;

    Vector3 RopeEnd => ropeEnd is null ? default : runner.Owner.ToLocal(ropeEnd.Position);

    /// <summary>Plays a clip of the role, and the rope's that goes with it.</summary>
    public void Play(string roleClip)
    {
        runner.modeCtrl?.PlayOnRope(roleClip);
        isFalling = roleClip == Fall;
        var ropeClip = roleClip switch { Throw => "扔出绳子", Swing => "抓住绳子空中循环", LetGo => "松开绳子后动作", _ => null };
        rope?.Active = ropeClip is not null;
        if (ropeClip is not null) ropeAni?.Play(ropeClip);
    }

    /// <summary>Shows speed lines in the fall, in each frame: a pause hides them.</summary>
    public void ShowSpeedLines() => runner.effects.ShowAccSpark(isFalling);

    /// <summary>From now on the camera's aim keeps its offset from the rope's end.</summary>
    public void TakeAim()
    {
        if (aim is null) return;
        if (!aim.IsResting) startCameraTargetPos = aim.Owner.LocalPosition;
        aim.IsResting = true;
        ropeEndOffset = aim.Owner.LocalPosition - RopeEnd;
    }

    /// <param name="share">How far the role follows the tilt in this frame; the rope does so at once.</param>
    public void Tilt(Quaternion tilt, float share = 1)
    {
        rope?.LocalRotation = tilt;
        TiltRole(tilt, share);
        if (aim is { IsResting: true }) aim.Owner.LocalPosition = ropeEndOffset + RopeEnd;
    }

    /// <summary>Brings the role upright, and the camera's aim back, by a share of the way.</summary>
    public void Straighten(float share)
    {
        TiltRole(Quaternion.Identity, share);
        if (aim is { IsResting: true }) aim.Owner.LocalPosition = Maths.Lerp(aim.Owner.LocalPosition, startCameraTargetPos, share);
    }

    public void PutAway()
    {
        Straighten(1);
        aim?.IsResting = false;
        rope?.Active = false;
        isFalling = false;
        ShowSpeedLines();
    }

    void TiltRole(Quaternion tilt, float share)
    {
        if (runner.role.Alive()) runner.role.LocalRotation = Maths.Lerp(runner.role.LocalRotation, tilt, share);
    }
}
