/*
 * Ends a run: SetDead sets the state and counts the death at once, while its routine plays the
 * death and asks for the next screen after DeathTime.
 */
namespace Scamper.Game;

/// <summary>The end of a run.</summary>
public sealed partial class PlayerControl
{
    /// <summary>Long enough to see what has happened.</summary>
    const float DeathTime = 2;

    DeadMode deadMode;

    /// <summary>Nobody dies twice.</summary>
    public void SetDead(DeadMode _deadMode)
    {
        if (Master.gameState == GameState.Die) return;
        life = 0;
        deadMode = _deadMode;
        // Closes the check above before anything below can call SetDead again.
        Master.gameState = GameState.Die;
        CameraFollow.self?.ShowSmoothCameraShake(hurtCameraShakeID);
        MusicManager.self?.PauseBackMusic();
        MobbleGameManager.getInstance().mInf?.DisableAll();
        this.StartRoutine(PlayDieAnim());
        MobbleGameManager.getInstance().mInf?.AddDeadNum();
    }

    IEnumerator<Wait> PlayDieAnim()
    {
        // What follows runs after SetDead has returned, so AddDeadNum comes before ShowPreDieUI.
        yield return Wait.Frame;
        MusicManager.self?.PlayDead(deadMode, !IsRoleQorv());
        modeCtrl?.playDie(deadMode);
        yield return Wait.Seconds(DeathTime);
        MobbleGameManager.getInstance().mInf?.ShowPreDieUI(false);
    }
}
