using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>Sliding.</summary>
public sealed partial class PlayerControl
{
    /// <summary>The downward speed of a dive out of a jump.</summary>
    internal const float SlideFall = 100;

    public bool isSlide;

    float doingSlideTime;

    internal void applyNormalSlide()
    {
        if (m_gestureId == Gesture.down)
        {
            if (isLockAction) m_gestureId = Gesture.none;
            else if (!isSlide) StartSlide();
            else if (doingSlideTime < BufferTime) m_gestureId = Gesture.none;
        }
        if (!isSlide) return;
        GoOnSliding();
        moveDirection.Y = -0.5f * GetGravity() * doingSlideTime - SlideFall;
    }

    /// <summary>Steps the slide on a path, where a gesture waits for the end of a jump.</summary>
    void applySlide()
    {
        if (m_gestureId == Gesture.down && !isJump && !isSlide) StartSlide();
        if (isSlide) GoOnSliding();
    }

    /// <param name="normalTime">The share of the clip that is left out.</param>
    internal void StartSlide(float normalTime = 0)
    {
        m_gestureId = Gesture.none;
        if (isJump) swimming.PlaySwimJumpEffect();
        isJump = false;
        isSlide = true;
        doingSlideTime = 0;
        modeCtrl?.playSlide(normalTime);
        FairyControl.self?.isFairySlide = true;
        HunterControl.self?.AddHunterMode(HunterMode.Slide);
    }

    void GoOnSliding()
    {
        doingSlideTime += Clock.Delta;
        isSlide = doingSlideTime <= (modeCtrl?.SlideLength ?? 0);
    }
}
