using Scamper.Game.UIKit;

namespace Scamper.Game.Online;

/// <summary>The slot-machine reel of the VS screen: three portraits that take turns in rising through a window.</summary>
public sealed class PortraitReel : Component
{
    public List<Image> m_EnemyIcons = [];

    /// <summary>The steps of a roll, and the seconds that its quick ones take together.</summary>
    public int m_RotateCount = 30;
    public float m_ToltalTime = 3;

    /// <summary>The seconds of the last steps, in which the reel slows down, and of its settling after the last has overshot.</summary>
    public float[] slowSteps = [0.2f, 0.4f, 0.5f, 0.6f];
    public float settleTime = 0.2f, overshoot = 0.3f;

    /// <summary>From one portrait to the next.</summary>
    public float m_Gap = 160;

    /// <summary>Puts a portrait into the window at once.</summary>
    public void Show(string portrait)
    {
        for (var i = 0; i < m_EnemyIcons.Count; i++) Jump(m_EnemyIcons[i], i == 0 ? 0 : -m_Gap);
        ImageUtil.SetSprite(m_EnemyIcons[0], portrait);
    }

    /// <param name="final">Names the portrait to stop on. It is asked as late as possible, since the server may still be answering.</param>
    public IEnumerator<Wait> Roll(Func<string> final)
    {
        Show(Portraits.Of(Portraits.Random()));
        var quickSteps = m_RotateCount - slowSteps.Length;
        for (var step = 0; step < m_RotateCount; step++)
        {
            var seconds = step < quickSteps ? m_ToltalTime / quickSteps : slowSteps[step - quickSteps];
            var isLast = step == m_RotateCount - 1;
            var leaving = IconAt(step);
            var coming = IconAt(step + 1);
            var waiting = IconAt(step + 2);
            ImageUtil.SetSprite(coming, isLast ? final() : Portraits.Of(Portraits.Random()));
            Move(leaving, m_Gap, seconds);
            Move(coming, isLast ? overshoot * m_Gap : 0, seconds);
            Jump(waiting, -m_Gap);
            yield return Wait.Seconds(seconds);
        }
        Move(IconAt(m_RotateCount), 0, settleTime);
        yield return Wait.Seconds(settleTime);
    }

    Image IconAt(int step) => m_EnemyIcons[step % m_EnemyIcons.Count];

    static void Move(Image icon, float y, float seconds) => icon.Owner.MoveTo(new(0, y, 0), seconds).Ease(Ease.Linear);

    /// <summary>Ends the move before it, which would otherwise overwrite the place.</summary>
    static void Jump(Image icon, float y)
    {
        icon.Owner.StopTweens();
        icon.Owner.LocalPosition = new(0, y, 0);
    }
}
