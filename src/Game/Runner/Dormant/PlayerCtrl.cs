using Scamper.Game.Bridge;

namespace Scamper.Game.Runner.Dormant;

/// <summary>A second, simpler runner, for a scene that carries it; no run does. It runs ahead ever faster, leans on the walls that it meets,
/// and notes the turns and end markers that it passes. Its other moves run only when they are called.</summary>
public sealed class PlayerCtrl : Component
{
    public enum LeanWall { none, left, right }

    public enum TurnType { none, left, right, both, turned }

    const float SpeedUp = 0.002f, Lean = 0.5f, m_shiftSpeed = 70;

    /// <summary>Seconds for which a slide lasts and a jump drops gestures, and for which a jump is kept for the landing.</summary>
    const float ActionTime = 0.8f, JumpBuffer = 0.1f;

    /// <summary>Seconds after the last coin at which the pitch is reset, and seconds for which a turn lasts.</summary>
    const float CoinPause = 0.4f, TurnTime = 0.02f;

    public static PlayerCtrl? self;

    /// <summary>The first one is shown.</summary>
    public List<SceneObject> Roles = [];

    public SceneObject? m_headTransform;
    public Template? awardSpark;

    /// <summary>The coin sounds, played in turn. The pitch rises with each coin, and starts again at the lowest once it has passed the highest.</summary>
    public List<Sound> coinTrigger = [];
    public float pitchOffset = 0.1f, maxPitch = 2, minPitch;

    public float m_moveSpeed = 20, MaxMultiSpeed = 1.5f, jumpSpeed = 12, jumpGravity = -25;
    public bool useGravity = true, canRun = true;
    public Vector3 moveDirection = Maths.Forward, m_forwardDirection;

    /// <summary>The whole height of a fall, and how much of it is behind him.</summary>
    public float height = 86959, distance;

    /// <summary>1 is a turn to the right, -1 one to the left.</summary>
    public int turnDirection;
    public bool doingTurn;

    CharacterController? controller;
    ModelControl? modelControl;
    Gesture m_gestureId;
    float playTime = 1, jumpTime, doingJumpTime = -1, downLastTime;
    bool doingJump;
    int curCoinSoundIndex;
    double preCoinTime;

    public LeanWall leanWall { get; private set; }

    public TurnType turnType { get; private set; }

    public bool beforeTurn { get; private set; }

    public SceneObject? turnTrans { get; private set; }

    public SceneObject? reviveTrans { get; private set; }

    public float normalLookHeight { get; private set; }

    public int curPath { get; private set; }

    public float splineTime { get; private set; }

    protected override void OnCreated()
    {
        self = this;
        controller = Owner.Get<CharacterController>();
        m_forwardDirection = Owner.Forward;
    }

    protected override void OnStarted()
    {
        Roles.FirstOrDefault()?.Active = true;
        SetPlayerAni();
        ShowPlayer();
    }

    protected override void OnUpdate()
    {
        if (controller is null) return;
        moveDirection.Z = m_moveSpeed * playTime;
        playTime = Math.Clamp(playTime + SpeedUp * Clock.Delta, 1, MaxMultiSpeed);
        if (controller.Grounded)
        {
            doingJump = false;
            doingJumpTime = 0;
            moveDirection.Y = 0;
            normalLookHeight = m_headTransform?.Position.Y ?? 0;
        }
        if (leanWall == LeanWall.right && moveDirection.X > 0) moveDirection.X = Lean;
        if (leanWall == LeanWall.left) moveDirection.X = Math.Clamp(moveDirection.X, -Lean, m_shiftSpeed);
        if (!canRun) return;
        controller.Move(Owner.Rotation.Turn(moveDirection) * Clock.Delta);
        leanWall = !controller.TouchedSide ? LeanWall.none : moveDirection.X > 0 ? LeanWall.right : LeanWall.left;
    }

    protected override void OnEntered(Collider other)
    {
        var box = other.Owner;
        if (box.Tag == "end") reviveTrans = box.Children is [var first, ..] ? first : box;
        if (box.Tag != "turn_box") return;
        turnType = box.Name switch { "turn_both" => TurnType.both, "turn_left" => TurnType.left, "turn_right" => TurnType.right, _ => turnType };
        beforeTurn |= box.Name == "before_turn";
        turnTrans = box;
    }

    public void forceDoJump() => m_gestureId = Gesture.up;

    public void forceDoSlide() => m_gestureId = Gesture.down;

    public void applyJump()
    {
        if (doingJump && doingJumpTime < ActionTime && m_gestureId is Gesture.up or Gesture.down) m_gestureId = Gesture.none;
        if (m_gestureId == Gesture.up) (m_gestureId, jumpTime) = (Gesture.none, JumpBuffer);
        if (jumpTime > 0 && controller?.Grounded == true)
        {
            doingJump = true;
            doingJumpTime = 0;
            jumpTime = 0;
        }
        jumpTime -= Clock.Delta;
        if (doingJump)
        {
            moveDirection.Y = jumpSpeed + doingJumpTime * jumpGravity;
            doingJumpTime += Clock.Delta;
        }
        else if (useGravity) applyGravity();
    }

    public void applyGravity()
    {
        if (controller?.Grounded == false) moveDirection.Y += jumpGravity * Clock.Delta;
    }

    public void applyDown()
    {
        if (m_gestureId != Gesture.down || IsSlide()) return;
        m_gestureId = Gesture.none;
        downLastTime = ActionTime;
        modelControl?.playSlide(0);
    }

    public void applyAnimation()
    {
        if (IsSlide()) downLastTime -= Clock.Delta;
        else if (doingJump) modelControl?.playJump();
        else if (beforeTurn && turnDirection > 0) modelControl?.playTurnRight();
        else if (beforeTurn && turnDirection < 0) modelControl?.playTurnLeft();
        else modelControl?.playRun();
    }

    public void SplineRun()
    {
        curPath = Math.Clamp(curPath + (Keys.Down(Key.D) ? 1 : 0) - (Keys.Down(Key.A) ? 1 : 0), -1, 1);
        splineTime += Clock.Delta;
    }

    public void PlayCoinTrigger()
    {
        if (Owner.Get<SoundSource>() is not { } source || coinTrigger.Count == 0) return;
        source.Pitch = source.Pitch + pitchOffset > maxPitch ? minPitch : source.Pitch + pitchOffset;
        source.PlayOnce(coinTrigger[curCoinSoundIndex++ % coinTrigger.Count]);
        preCoinTime = Clock.ExactTime;
    }

    public void UpdateCoinSound()
    {
        if (Clock.ExactTime - preCoinTime > CoinPause) Owner.Get<SoundSource>()?.Pitch = 1;
    }

    public IEnumerator<Wait> ChangeTurnState()
    {
        yield return Wait.Seconds(TurnTime);
        doingTurn = false;
    }

    public void createAwardSpard() => awardSpark?.Copy(Owner).LocalPosition = new(0, 1.8f, 1);

    /// <summary>Pitches him by an angle, a part of it in each frame.</summary>
    public void RotatePlayer(float angle, int frames) => this.StartRoutine(RotatePlayerSmooth(angle, frames));

    IEnumerator<Wait> RotatePlayerSmooth(float angle, int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            Owner.LocalRotation *= Maths.Euler(angle / frames, 0, 0);
            yield return Wait.Frame;
        }
    }

    /// <summary>The height of a point above the ground; 0 where none is near.</summary>
    public static float GetHeight(Vector3 point) => Physics.Ray(point, -Maths.Up, 15, out var hit) ? hit.Distance : 0;

    public string getFlyHeight() => height > distance ? $"{(int)(height - distance)}" : "";

    public float getFlyHeightPercent() => (height - distance) / height;

    public void ShowPlayer() => Roles.FirstOrDefault()?.GetBelow<ModelView>()?.Hidden = false;

    public void HidePlayer() => Roles.FirstOrDefault()?.GetBelow<ModelView>()?.Hidden = true;

    public void SetPlayerAni()
    {
        modelControl = Roles.FirstOrDefault()?.Get<ModelControl>();
        modelControl?.DustRaiser = Owner;
    }

    public bool IsSlide() => downLastTime > 0;

    public float getMultiSpeed() => playTime;

    public void SetForwardDirection(Vector3 direction) => m_forwardDirection = direction;
}
