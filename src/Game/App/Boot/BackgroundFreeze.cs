using Scamper.Game.Bridge;

namespace Scamper.Game.App;

/// <summary>Stops game time and the music while the window is out of focus between the start of a run and its result, as a phone freezes a game
/// in the background: no intro, count-down or revive passes unseen. The HUD opens the pause menu where the runner was running.</summary>
[Order(FrameOrder.Focus)]
public sealed class BackgroundFreeze : Component
{
    protected override void OnBackground(bool away) => Freeze(away && RunState.IsOn);

    // A late payment can also start a match while the player is away.
    protected override void OnUpdate()
    {
        if (AppFocus.Away && RunState.IsOn) Freeze(true);
    }

    void Freeze(bool on)
    {
        if (on) Clock.Hold(this);
        else Clock.Release(this);
        MusicManager.self?.m_AudioSource.Frozen = on;
    }
}
