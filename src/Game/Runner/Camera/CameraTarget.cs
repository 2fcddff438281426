using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>The point that the camera looks at: ahead of the runner, and above his head. It comes a little after him when he
/// darts aside or gets faster, and rises with him only by half, so that the player sees him do it.</summary>
[Order(15)]
public sealed class CameraTarget : Component
{
    internal const float UsualHeight = 11;
    const float Ahead = 15;

    /// <summary>The share of a jump that the view leaves to him. Where he is thrown much higher it is less, so that he does not hide the road.</summary>
    const float JumpShare = 0.5f, ThrowShare = 0.3f;

    /// <summary>How fast the view takes over his speed.</summary>
    const float Pull = 8;

    /// <summary>Whoever is this far from where he was a frame ago has been put there.</summary>
    const float Leap = 40;

    /// <summary>How high it is to be. Some dangers are looked at from elsewhere.</summary>
    public static float height;

    public float damp = 5, heightMulti = 1;

    /// <summary>How fast it makes up for a step aside, and for one up or down.</summary>
    public float sideDamp = 12, riseDamp = 6;

    float curY;
    Vector3 last;
    Vector2 behind;

    // How far ahead of the view he is, how fast he gets away from it, and his own speed.
    float surge, surgeSpeed, lastSpeed;

    /// <summary>Somebody else places it for now, as the rope does.</summary>
    internal bool IsResting { get; set; }

    protected override void OnCreated() => curY = height;

    protected override void OnLateUpdate()
    {
        if (Owner.Parent is not { } runner || Master.gameState == GameState.Pause || Clock.Delta <= 0) return;
        var step = runner.Position - last;
        last = runner.Position;
        if (IsResting) return;
        if (step.Length() > Leap) (step, behind, surge, surgeSpeed) = (default, default, 0, 0);
        else LetSurge(Vector3.Dot(step, runner.Forward) / Clock.Delta);
        behind.X = Maths.Lerp(behind.X + Vector3.Dot(step, runner.Right), 0, sideDamp * Clock.Delta);
        // What he rises by in a jump he falls by again: only the road changes the height for good.
        if (PlayerControl.self?.IsInAir == true) behind.Y += step.Y * (Master.gameMode is GameMode.HighJump or GameMode.MonkeyJump ? ThrowShare : JumpShare);
        else behind.Y = Maths.Lerp(behind.Y + step.Y, 0, riseDamp * Clock.Delta);
        curY = Maths.Lerp(curY, height * heightMulti, damp * Clock.Delta);
        Owner.LocalPosition = new(-behind.X, curY - behind.Y, Ahead - surge);
    }

    /// <summary>Whoever is suddenly faster gets away for a moment, until a spring has pulled the view after him.</summary>
    void LetSurge(float speed)
    {
        surgeSpeed += speed - lastSpeed;
        lastSpeed = speed;
        var (push, fade) = ((surgeSpeed + Pull * surge) * Clock.Delta, MathF.Exp(-Pull * Clock.Delta));
        (surge, surgeSpeed) = ((surge + push) * fade, (surgeSpeed - Pull * push) * fade);
    }

    [GameStart]
    internal static void Reset() => height = UsualHeight;
}
