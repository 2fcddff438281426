namespace Scamper.Game.Runner;

/// <summary>The chaser's taunt after the runner's death.</summary>
public sealed partial class HunterControl
{
    /// <summary>How near he comes to a dead runner, and how fast.</summary>
    public float tauntDistance = 30, tauntSpeed = 100;

    /// <summary>The share of his laugh after which it is heard.</summary>
    public float tauntSoundkeyframe;

    bool startTaunt, isTauntSoundPlayed;

    /// <summary>Starts the taunt. False if the chaser cannot reach the runner.</summary>
    public bool OnStartTaunt()
    {
        if (CanFollow && (Owner.Active || SetStartPoint()) && HasGround(Runner.Owner, mustHave: true) && HasGround(Owner, mustHave: false))
        {
            GetReady(HunterState.Taunt);
            return true;
        }
        ZeltoLog.Log("Hunter taunt false");
        Hide();
        return false;
    }

    void GoOnTaunting()
    {
        if (cameraTarget.Alive() && CameraFollow.self is { } camera) OrbitCamera(camera.Owner, cameraTarget);
        if (modeCtrl?.IsTaunting == true)
        {
            if (isTauntSoundPlayed || modeCtrl.TauntAnimNormalTime < tauntSoundkeyframe) return;
            isTauntSoundPlayed = true;
            MusicManager.PlayOneShotUI("qorvTaunt", false, 0);
            return;
        }
        isPause = true;
        Runner.Dying.HunterTauntFailed();
    }
}
