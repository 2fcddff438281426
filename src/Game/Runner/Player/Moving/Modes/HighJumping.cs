namespace Scamper.Game.Runner;

/// <summary>A high jump: straight up, or along an arc to a target.</summary>
sealed class HighJumping(PlayerControl runner) : Movement(runner)
{
    /// <summary>Seconds during which ground contact does not end the jump.</summary>
    const float ShortestJump = 1;

    /// <summary>A bounce slower than this is ignored.</summary>
    internal const float SlowestBounce = 5;

    Vector3 direction;
    float speed, rise, gravity, time, totalTime, landingHeight;
    bool hasAim;

    public override bool IsAirborne => true;

    public override float? OwnPace => hasAim ? speed : null;

    /// <summary>How high above a line he is.</summary>
    float HeightOnLine => hasAim ? 0.5f * gravity * time * (totalTime - time) : (rise - 0.25f * gravity * time) * time;

    /// <summary>Starts a jump straight up, during which the runner keeps his forward speed.</summary>
    public void Start(float speed, float gravity)
    {
        hasAim = false;
        rise = speed;
        this.gravity = gravity;
        time = 0;
    }

    /// <summary>Whether any arc leads from one place to the other.</summary>
    public static bool CanReach(Vector3 start, Vector3 target, float speed) => speed >= SlowestBounce && ((target - start) with { Y = 0 }).Length() >= 1;

    /// <summary>Starts a jump along an arc.</summary>
    public void Start(Vector3 start, Vector3 target, float speed, float gravity)
    {
        var way = (target - start) with { Y = 0 };
        hasAim = true;
        this.speed = speed;
        this.gravity = gravity;
        landingHeight = target.Y;
        time = 0;
        direction = way.Normalized();
        totalTime = way.Length() / speed;
        rise = GetBounceSpeedY(target.Y - start.Y, totalTime, gravity);
    }

    /// <summary>The speed upwards that reaches a height after a time.</summary>
    public static float GetBounceSpeedY(float height, float time, float gravity) => height / time + 0.5f * gravity * time;

    public override void Leave()
    {
        Runner.isStartMonkeyJump = false;
        Runner.Steps.End();
        Runner.Lanes.UnlockShift();
        Runner.modeCtrl?.StopAllRoutines();
    }

    public override void Animate()
    {
        if (Runner.isStartMonkeyJump) Runner.modeCtrl?.PlayReachForVine();
        else Runner.modeCtrl?.playHighJump();
    }

    public override void Step()
    {
        if (hasAim) FollowArc();
        else Rise();
        if (time > ShortestJump && Runner.IsOnGround) Runner.EndHighJump();
    }

    /// <summary>On a path, the jump's height is measured from the path, and an arc ends on it.</summary>
    public override void StepOnLine()
    {
        time += Clock.Delta;
        Steer();
        if (HeightOnLine > 0) Runner.Owner.Position += Maths.Up * HeightOnLine;
        else Runner.EndHighJump();
    }

    /// <summary>The line may have bent an arc away from its target. The rest of the arc follows the road.</summary>
    public override void EndLine()
    {
        if (!hasAim) return;
        direction = (Runner.Course.ToWorld(Maths.Forward) with { Y = 0 }).Normalized();
        rise = gravity * (0.5f * totalTime - time);
        landingHeight = Runner.Owner.Position.Y - HeightOnLine;
    }

    void Rise()
    {
        time += Clock.Delta;
        Runner.Move(new(0, rise - 0.5f * gravity * time, Runner.speed * SpeedMulti));
        Steer();
    }

    void FollowArc()
    {
        var step = Clock.Delta;
        var arrives = time < totalTime && time + step >= totalTime;
        time += step;
        var climb = arrives ? landingHeight - Runner.Owner.Position.Y : step * (rise - 0.5f * gravity * step);
        rise -= step * gravity;
        var aside = Runner.Lanes.Drift(Runner.GetGestureId());
        Runner.MoveBy(direction * (speed * step) + Maths.Up * climb + Runner.Owner.Right * aside);
    }
}
