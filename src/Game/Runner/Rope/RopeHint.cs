using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>Asks the player to hold the press: with the guide's page, and with a sound that repeats until he does.</summary>
sealed class RopeHint
{
    public const string Hold = "ropeTouchHold", TooShort = "ropeLackTime";

    const float Interval = 7;

    string? sound;
    float playSoundTime;
    bool isShown;

    public void ShowPage()
    {
        isShown = true;
        MobbleGameManager.Meta?.GuideUIShow(Gesture.Press);
    }

    public void Play(string key)
    {
        (sound, playSoundTime) = (key, 0);
        MusicManager.PlayOneShotUI(key, true, 0);
    }

    public void UpdateSound()
    {
        if (sound is not null && (playSoundTime += Clock.Delta) >= Interval) Play(sound);
    }

    public void Hide()
    {
        if (isShown) MobbleGameManager.Meta?.GuideUIHide();
        (sound, isShown) = (null, false);
    }
}
