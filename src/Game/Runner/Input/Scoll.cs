using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.UIKit;

namespace Scamper.Game.Runner;

/// <summary>Turns swipes and keys into gestures for the runner. A double tap puts on a helmet, which the inventory calls a shield.</summary>
[Order(FrameOrder.Input)]
public sealed class Scoll : Component
{
    /// <summary>How far a finger travels before it swipes, in canvas units. The HUD's buttons take no tap from there on.</summary>
    const float length = 20;

    /// <summary>A swipe counts as vertical when at least this share of its length is.</summary>
    const float angleValue = 0.7f;

    static readonly (Key Key, Key Arrow, Gesture Gesture)[] Gestures =
    [
        (Key.A, Key.Left, Gesture.left), (Key.W, Key.Up, Gesture.up), (Key.S, Key.Down, Gesture.down), (Key.D, Key.Right, Gesture.right),
    ];

    readonly DoubleTap doubleTap = new();

    // The runner takes one gesture a frame, so keys pressed together are queued.
    readonly Queue<Gesture> pressed = new();

    // Where the present touch began, and whether it can still become a swipe: for another one, all fingers have to leave.
    Vector2? start;
    bool active;

    protected override void OnUpdate()
    {
        if (!IsHeard())
        {
            start = null;
            pressed.Clear();
            return;
        }
        if (PlayerControl.self?.ropeFlap is { isRopeFlap: true } rope)
        {
            ReadPress(rope);
            return;
        }
        // In the TV edition the HUD hands on the remote's keys.
        foreach (var (key, arrow, gesture) in Gestures)
            if (!GameHelper.IsIptv && (Keys.Down(key) || Keys.Down(arrow))) pressed.Enqueue(gesture);
        if (pressed.TryDequeue(out var next)) PlayerControl.self?.SetGestureId(next);
        var swipe = ReadSwipe();
        if (swipe != Gesture.none)
        {
            PlayerControl.self?.SetGestureId(swipe);
            doubleTap.Cancel();
        }
        else if (doubleTap.IsDone() && !TapsShoot && MobbleGameManager.Meta is { } game)
        {
            game.StopHelmetHint();
            game.UseHelmetProp();
        }
    }

    static bool TapsShoot => Master.gameMode == GameMode.FIFA || MapManager.Instance?.isWorldCupScene == true;

    /// <summary>One finger holds the rope, and so does the key for up: a television has nothing else.</summary>
    void ReadPress(PlayerRopeFlap rope)
    {
        // The finger that holds the rope is no swipe when the section ends.
        (start, active) = (Pointer.Position, false);
        var isTouched = Pointer.Touches.Count == 1 && Pointer.Held;
        if (isTouched && CheckUIEventSystem(Pointer.Position)) return;
        rope.isPressed |= isTouched && Pointer.Down || Keys.Down(Key.Up) || Keys.Down(Key.W);
        if (!isTouched && !Keys.Held(Key.Up) && !Keys.Held(Key.W)) rope.OnPendulumEnd(true);
        else if (rope.isPressed) rope.OnStart();
    }

    /// <summary>Whether gestures are read. On a plank they are only in the tutorial run.</summary>
    static bool IsHeard() => Master.gameState == GameState.Running && Master.gameMode switch
    {
        GameMode.WorldCup => false,
        GameMode.SinglePlankBridge => MobbleGameManager.IsGuide || MapManager.Instance?.Lessons.isRunRopeTutorial == true,
        _ => true,
    };

    Gesture ReadSwipe()
    {
        var touches = Pointer.Touches;
        if (touches.Count == 0) start = null;
        if (touches.Count != 1) return Gesture.none;
        var touch = touches[0];
        // A quick flick is already on its way when it is first seen, and may have ended by then.
        if (start is null || touch.Phase == TouchPhase.Began) (start, active) = (touch.Position - touch.Step, true);
        if (!active) return Gesture.none;
        var gesture = GestureOf(touch.Position - start.Value);
        if (gesture != Gesture.none) active = false;
        return gesture;
    }

    static Gesture GestureOf(Vector2 way)
    {
        var upright = MathF.Abs(way.Y) >= angleValue * way.Length();
        if (MathF.Abs(upright ? way.Y : way.X) < length) return Gesture.none;
        if (upright) return way.Y > 0 ? Gesture.up : Gesture.down;
        return way.X > 0 ? Gesture.right : Gesture.left;
    }

    /// <summary>Whether a button stands at a position: a finger there belongs to it.</summary>
    public static bool CheckUIEventSystem(Vector2 screenPos) => Pointer.IsOverButton(screenPos);
}
