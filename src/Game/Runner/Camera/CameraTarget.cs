using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>The camera's look-at point, ahead of the runner and above him. It lags behind sidesteps and speed-ups, and follows only half of a jump, so that
/// the player sees them.</summary>
[Order(FrameOrder.Companions)]
public sealed class CameraTarget : Component
{
    internal const float UsualHeight = 11;
    const float Ahead = 15;

    /// <summary>The share of a jump's height that the view does not follow. It is less for high throws, so that the runner does not hide the road.</summary>
    const float JumpShare = 0.5f, ThrowShare = 0.3f;

    /// <summary>The share of a fall from a flight by which the view leads the runner. The camera comes down more slowly, and he would drop out of the
    /// picture.</summary>
    const float FallLead = 0.6f;

    /// <summary>The stiffness of the spring that pulls the view after a faster runner.</summary>
    const float Stiffness = 8;

    /// <summary>A longer move within one frame counts as a teleport.</summary>
    const float LongestStep = 40;

    /// <summary>The height of the look-at point. Some hazards change it.</summary>
    public static float height;

    public float damp = 5, heightMulti = 1;

    /// <summary>Damping rates for sideways and vertical moves.</summary>
    public float sideDamp = 12, riseDamp = 6;

    float curY;
    Vector3 last;
    Vector2 behind;

    // The runner's lead over the view, its rate of change, and his last speed.
    float surge, surgeSpeed, lastSpeed;

    /// <summary>Set while other code, such as the rope, places the target.</summary>
    internal bool IsResting { get; set; }

    protected override void OnCreated() => curY = height;

    protected override void OnLateUpdate()
    {
        if (Owner.Parent is not { } runner || Master.gameState == GameState.Pause || Clock.Delta <= 0) return;
        var step = runner.Position - last;
        last = runner.Position;
        if (IsResting) return;
        if (step.Length() > LongestStep)
        {
            step = default;
            behind = default;
            surge = 0;
            surgeSpeed = 0;
        }
        else LetSurge(Vector3.Dot(step, runner.Forward) / Clock.Delta);
        behind.X = Maths.Lerp(behind.X + Vector3.Dot(step, runner.Right), 0, sideDamp * Clock.Delta);
        // A jump's rise is left out, since only the road changes the height for good.
        var isAirborne = PlayerControl.self?.Movement.IsAirborne == true;
        if (PlayerControl.self?.Steps.IsInAir == true) behind.Y += step.Y * (isAirborne ? ThrowShare : JumpShare);
        else behind.Y = Maths.Lerp(behind.Y + step.Y * (isAirborne && step.Y < 0 ? -FallLead : 1), 0, riseDamp * Clock.Delta);
        curY = Maths.Lerp(curY, height * heightMulti, damp * Clock.Delta);
        Owner.LocalPosition = new(-behind.X, curY - behind.Y, Ahead - surge);
    }

    /// <summary>After a sudden speed-up the runner gains a lead, which a spring then closes.</summary>
    void LetSurge(float speed)
    {
        surgeSpeed += speed - lastSpeed;
        lastSpeed = speed;
        var push = (surgeSpeed + Stiffness * surge) * Clock.Delta;
        var fade = MathF.Exp(-Stiffness * Clock.Delta);
        (surge, surgeSpeed) = ((surge + push) * fade, (surgeSpeed - Stiffness * push) * fade);
    }

    [GameStart]
    internal static void Reset() => height = UsualHeight;
}
