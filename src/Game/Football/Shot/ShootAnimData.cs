namespace Scamper.Game.Football;

/// <summary>The kicker's clip: it slows down while the player may tap, and tells when the boot meets the ball.</summary>
public sealed class ShootAnimData
{
    public string shootAnimName = "";

    /// <summary>Shares of the clip: the tap window lies between the first two, and the kick at the third.</summary>
    public float slowDownKeyframe, restoreKeyframe, shootkeyframe;

    /// <summary>The clip's speed inside the tap window.</summary>
    public float slowAnimSpeed;

    enum State { None, SlowDown, Restore, Shoot }

    ClipPlayer playerAnim = null!;
    State curState;
    Action? slowDown, restore, shootBall;
    Action<float>? cameraSpeed;

    /// <summary>Whether a tap would shoot now.</summary>
    public bool IsWaitingForTap => curState == State.Restore;

    public void Init() => curState = State.None;

    public void RegisterSlowDownCallBack(Action callback) => slowDown = callback;
    public void RegisterRestoreAnimCallBack(Action callback) => restore = callback;
    public void RegisterShootBallCallBack(Action callback) => shootBall = callback;
    public void RegisterCameraAnimCallBack(Action<float> callback) => cameraSpeed = callback;

    public void PlayShootAnim(ClipPlayer kicker)
    {
        (playerAnim, curState) = (kicker, State.SlowDown);
        SetShootAnimSpeed(1);
        kicker.Play(shootAnimName);
    }

    public void SetShootAnimSpeed(float speed) => playerAnim[shootAnimName].Speed = speed;

    public void OnUpdate()
    {
        switch (curState)
        {
            case State.SlowDown when StopsAt(slowDownKeyframe):
                Enter(State.Restore, slowAnimSpeed);
                slowDown?.Invoke();
                break;
            case State.Restore when StopsAt(restoreKeyframe):
                RestoreAnimSpeed();
                break;
            case State.Shoot when StopsAt(shootkeyframe):
                curState = State.None;
                shootBall?.Invoke();
                break;
        }
    }

    /// <summary>Ends the tap window. At any other time it does nothing.</summary>
    public void RestoreAnimSpeed()
    {
        if (!IsWaitingForTap) return;
        restore?.Invoke();
        Enter(State.Shoot, 1);
    }

    void Enter(State state, float speed)
    {
        curState = state;
        SetShootAnimSpeed(speed);
        cameraSpeed?.Invoke(speed);
    }

    /// <summary>Whether the clip has reached a keyframe; it is then set back onto it. A clip that does not play holds nothing up.</summary>
    bool StopsAt(float keyframe)
    {
        if (!playerAnim.IsPlaying(shootAnimName)) return true;
        var clip = playerAnim[shootAnimName];
        if (clip.NormalisedTime < keyframe) return false;
        clip.NormalisedTime = keyframe;
        playerAnim.Sample();
        return true;
    }
}
