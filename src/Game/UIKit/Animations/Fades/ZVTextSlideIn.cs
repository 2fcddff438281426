/*
 * Moves its owner and fades its widget between a start and an end state. startIntro and startOutro
 * go through Begin, which enables the component and places the first frame; OnUpdate then waits
 * out the delay, turns elapsed time into progress and passes it to Place, until it arrives and
 * disables the component. Begin does not renew the delay, so an outro after a finished intro
 * starts without it unless reset ran between.
 */
namespace Scamper.Game.UIKit;

/// <summary>A text that slides and fades in and out, frame by frame.</summary>
public sealed class ZVTextSlideIn : Component
{
    public enum STATUS { Intro, Outro, Hide, Show }

    public enum SLIDEMODE { TIME, DISTANCE, ACCELERATE }

    public float startAlpha, endAlpha = 1;
    public Vector3 startPos, endPos;
    public bool resetOnEnable = true, startOnEnable;
    public float timeToStart, timeCount, startSpeed, maxSpeed;
    public SLIDEMODE mSlideMode;

    float delay, elapsed, speed;
    bool isStarting;

    public STATUS mStatus { get; private set; } = STATUS.Hide;

    float Distance => Vector3.Distance(startPos, endPos);

    /// <summary>
    /// In DISTANCE mode the path ends just at timeCount: for a distance of 100, startSpeed 20 and
    /// timeCount 2 this gives (100 - 40) * 2 / 4 = 30, and 2 * 20 + 4 * 30 / 2 = 100.
    /// </summary>
    float Acceleration => mSlideMode switch
    {
        SLIDEMODE.DISTANCE => (Distance - startSpeed * timeCount) * 2 / (timeCount * timeCount),
        SLIDEMODE.TIME => (maxSpeed - startSpeed) / timeCount,
        _ => 0,
    };

    public void reset()
    {
        speed = startSpeed;
        delay = timeToStart;
        elapsed = 0;
        mStatus = STATUS.Hide;
    }

    public void startIntro() => Begin(STATUS.Intro, startSpeed);

    public void startOutro() => Begin(STATUS.Outro, -maxSpeed);

    protected override void OnCreated() => delay = timeToStart;

    protected override void OnEnabled()
    {
        // A start enables the component, which must not switch itself off again.
        if (isStarting) return;
        if (resetOnEnable) reset();
        if (startOnEnable) startIntro();
        else Enabled = false;
    }

    protected override void OnUpdate()
    {
        if (mStatus is not (STATUS.Intro or STATUS.Outro)) return;
        if (delay > 0)
        {
            delay -= Clock.Delta;
            return;
        }
        elapsed += Clock.Delta;
        if (mSlideMode == SLIDEMODE.TIME) speed *= Acceleration + 1;
        var progress = mSlideMode == SLIDEMODE.TIME ? speed * elapsed / timeCount : (elapsed * startSpeed + elapsed * elapsed * Acceleration / 2) / Distance;
        // Negated so that a NaN progress, as from 0 / 0 when both positions coincide, counts as
        // arrived.
        var arrived = !(MathF.Abs(progress) < 1);
        Place(arrived ? 1 : progress);
        if (!arrived) return;
        // Changed only after Place, which reads the status: under Show, a finished intro would be
        // put back at startPos.
        mStatus = mStatus == STATUS.Intro ? STATUS.Show : STATUS.Hide;
        Enabled = false;
    }

    void Begin(STATUS motion, float firstSpeed)
    {
        isStarting = true;
        Enabled = true;
        isStarting = false;
        mStatus = motion;
        elapsed = 0;
        speed = firstSpeed;
        Place(0);
    }

    void Place(float progress)
    {
        var shown = mStatus == STATUS.Intro ? progress : 1 - progress;
        Owner.LocalPosition = Maths.Lerp(startPos, endPos, shown);
        Owner.Get<Widget>()?.Alpha = Maths.Lerp(startAlpha, endAlpha, shown);
    }
}
