using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

public enum MonkeyState { Hide, Show, Idle, Catch, Swap }

/// <summary>A monkey who hangs over the road with a vine. He catches the runner who comes near his hand, swings him in slow motion and flings him ahead.
/// The swing runs to its end in a pause too.</summary>
[Order(FrameOrder.Monkey)]
public sealed class MonkeyJump : Component
{
    const float ShowDistance = 500, Reach = 50, SlowMotion = 0.45f, AimHeight = 20;

    /// <summary>The camera's distance in the swing, as a multiple of the usual one: the monkey is to be seen too.</summary>
    const float StandBack = 1.7f;

    /// <summary>Seconds in which the runner comes from where he was caught to the end of the vine.</summary>
    const float CatchTime = 0.15f;

    /// <summary>The runner's feet as the hand sees them.</summary>
    public static readonly Vector3 HangPlace = new(0, -34.5f, 3);

    public SceneObject? monkey;

    /// <summary>The hand that holds the runner; if unset, the part "Hand" of the monkey's model.</summary>
    public SceneObject? monkeyHand;

    /// <summary>The jump that follows the swing.</summary>
    public float forwardSpeed = 40, upSpeed = 40, gravity = 40;

    ClipPlayer? ani;
    PlayerControl? held;
    Quaternion heading;
    Vector3 offVine;
    float time;

    public MonkeyState state { get; private set; }

    protected override void OnStarted()
    {
        ani = monkey?.Get<ClipPlayer>();
        monkeyHand = monkeyHand ?? monkey?.FindBelow("Hand");
    }

    protected override void OnEnabled() => state = MonkeyState.Hide;

    protected override void OnDisabled() => Drop();

    protected override void OnLateUpdate()
    {
        if (monkey is null || monkeyHand is null || ani is null || PlayerControl.self is not { } runner) return;
        var isAtHand = runner.Owner.DistanceAhead(monkeyHand.Position) <= 1 && runner.Owner.IsWithin(monkeyHand.Position, Reach);
        if (held is not null) Swing(held, monkeyHand, ani["Swap"].Length);
        else if (state == MonkeyState.Hide)
        {
            monkey.Active = runner.Owner.IsWithin(monkey.Position, Hazard.Grown(ShowDistance));
            if (!monkey.Active) return;
            ani.Play("Ready");
            state = MonkeyState.Show;
        }
        else if (state == MonkeyState.Show && Master.gameState == GameState.Running && isAtHand) Catch(runner, monkeyHand, ani);
    }

    void Catch(PlayerControl runner, SceneObject hand, ClipPlayer clips)
    {
        runner.SetMode(GameMode.NormalRun);
        runner.Steps.End();
        runner.swingingMonkey = this;
        held = runner;
        state = MonkeyState.Swap;
        time = 0;
        heading = runner.Owner.Rotation;
        offVine = runner.Owner.Position - hand.ToWorld(HangPlace);
        Clock.Scale = SlowMotion;
        CameraTarget.height = AimHeight;
        CameraFollow.self?.SetCameraAttri(StandBack, 1);
        clips.Play("Swap");
        runner.modeCtrl?.PlayMonkeyHand();
        MusicManager.self?.PlayMonkeySound();
    }

    void Swing(PlayerControl runner, SceneObject hand, float length)
    {
        time += Clock.Delta;
        runner.Owner.SetPose(hand.ToWorld(HangPlace) + Maths.Lerp(offVine, Vector3.Zero, time / CatchTime), hand.Rotation * Maths.Euler(0, 180, 0));
        if (time >= length) runner.StartMonkeyJump(forwardSpeed, upSpeed, gravity);
    }

    /// <summary>Releases the runner and restores the time scale and the camera, at the end of the swing or before it.</summary>
    internal void Drop()
    {
        if (held is not { } runner) return;
        held = null;
        runner.swingingMonkey = null;
        runner.Owner.Rotation = heading;
        Clock.Scale = 1;
        CameraTarget.height = CameraTarget.UsualHeight;
        CameraFollow.self?.SetCameraAttri(1, 1);
        runner.Lanes.Enter(0);
        runner.Lanes.UnlockShift();
    }
}
