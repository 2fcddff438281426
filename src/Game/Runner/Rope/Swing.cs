using Scamper.Game.LevelData;

namespace Scamper.Game.Runner;

/// <summary>A swing in progress, from the throw of the rope on.</summary>
sealed class Swing(PlayerRopeFlap settings, PlayerControl runner)
{
    /// <summary>Seconds within which the role takes the rope's tilt after the throw.</summary>
    const float TiltTime = 0.2f;

    readonly Pendulum pendulum = new(settings.offset, settings.m_startSpeed, settings.accelerate);
    readonly Vector3 throwPoint = runner.Owner.Position;
    float time, angle;

    /// <summary>His velocity if he lets go now, as he sees it.</summary>
    public Vector3 ReleaseVelocity => settings.ReleaseVelocity(pendulum, angle, runner.curSpeed);

    /// <summary>Moves the runner by a frame. False at the end of the arc.</summary>
    public bool Step(RopeRig? rig)
    {
        time += Clock.Delta;
        if (rig?.IsClipOver == true) rig.Play(RopeRig.Swing);
        if (pendulum.HasStopped(time))
        {
            EngineLog.Error("不能到达最大角度" + settings.maxAngle);
            return false;
        }
        var last = pendulum.AccAngle + settings.maxAngle;
        angle = MathF.Min(pendulum.AngleAt(time), last);
        runner.MoveBy(throwPoint + runner.Owner.Rotation.Turn(pendulum.PlaceAt(angle)) - runner.Owner.Position);
        rig?.Tilt(pendulum.TiltAt(angle), time / TiltTime);
        if (Authoring.IsOn)
            DebugLines.Line(throwPoint + runner.Owner.Forward * settings.offset.X + Maths.Up * settings.offset.Y, runner.Owner.Position, GuidePen.Red);
        return angle < last;
    }
}
