using Scamper.Game.Bridge;

namespace Scamper.Game.App;

/// <summary>Stops game time and the music while the window is out of focus between the start of a run and its result, as a phone freezes a game
/// in the background: no intro, count-down or revive passes unseen. The HUD opens the pause menu where the runner was running.</summary>
[Order(FrameOrder.Focus)]
public sealed class BackgroundFreeze : Component
{
    /// <summary>The state whose music it has paused. A pause menu that opens meanwhile is silent.</summary>
    GameState? silenced;

    protected override void OnBackground(bool away)
    {
        if (away)
        {
            Freeze();
            return;
        }
        Clock.Release(this);
        if (silenced == Master.gameState) MusicManager.self?.ContinueBackMusic();
        silenced = null;
    }

    // A late payment can also start a match, or revive the runner, while the player is away.
    protected override void OnUpdate()
    {
        if (AppFocus.Away) Freeze();
    }

    void Freeze()
    {
        if (!RunState.IsOn) return;
        Clock.Hold(this);
        if (MusicManager.self is not { m_AudioSource.IsPlaying: true } music) return;
        music.PauseBackMusic();
        silenced = Master.gameState;
    }
}
