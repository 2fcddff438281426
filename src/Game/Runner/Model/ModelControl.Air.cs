using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>The clips of high jumps, flights and rides.</summary>
public sealed partial class ModelControl
{
    const string hangName = "MonkeyHang", inSkyName = "JumpInSky";

    /// <summary>Whether the clip of a high jump has been started for it.</summary>
    public bool isPlayHighJump;

    bool isEndFling;
    string flyAniName = "";

    static bool IsMonkeyKing => MobbleGameManager.Meta?.IsMonkeyKing() == true;

    /// <param name="flyType">The mount: 1 is the kite, 2 and 3 the machine.</param>
    public void playFly(int flyType)
    {
        if (!isEndFling) Play(IsMonkeyKing ? "Fly2" : flyType == 1 ? "Fly" : "Fly3");
    }

    public void PlayEndFly(int flyType)
    {
        (isEndFling, canPlayRun) = (true, false);
        if (ani.IsPlaying("EndFly")) return;
        flyAniName = !IsMonkeyKing && flyType == 1 ? "EndFly" : "EndFly3";
        Play(flyAniName);
        After(ani[flyAniName].Length, static model => model.Play(inSkyName, Blend));
    }

    public void playHighJump()
    {
        if (isPlayHighJump) return;
        StopAllRoutines();
        isPlayHighJump = true;
        Play("HighJump");
        After(ani["HighJump"].Length, static model => model.Play(inSkyName));
    }

    public void StopHighJump() => next = null;

    public void playEndHighJump()
    {
        StopAllRoutines();
        PlayOut("EndHighJump");
    }

    public void PlayDash() => Play("Acc");

    public void PlayTitan() => Play("Titan", Blend);

    /// <summary>The rainbow has no mount, so it has a flying clip that holds on to nothing.</summary>
    public void PlayGlide() => Play("Glide", ClipPlayer.UsualFade);

    /// <summary>Plays the reach for the vine, on the way up to a monkey.</summary>
    public void PlayReachForVine()
    {
        StopHighJump();
        ani[hangName].Speed = 2;
        Play(hangName, Blend);
    }

    public void PlayMonkeyHand()
    {
        StopAllRoutines();
        ani[hangName].Speed = 1;
        Play(hangName, Blend);
    }

    /// <summary>Plays one of the rope's clips; nothing else goes on meanwhile.</summary>
    internal void PlayOnRope(string clip)
    {
        StopAllRoutines();
        Play(clip, Blend);
    }

    /// <summary>Whether the last clip has played to its end.</summary>
    internal bool IsClipOver => !ani.IsAnyPlaying;

    /// <summary>Holds a pose in mid-air.</summary>
    internal void PoseInSky()
    {
        StopAllRoutines();
        ani[inSkyName].NormalisedTime = 0.5f;
        ani.Play(inSkyName);
        ani.Sample();
        ani.Stop();
    }

    /// <param name="tigerAni">Has a clip of each name that the gait has.</param>
    internal void Mount(Gait gait, ClipPlayer? tigerAni)
    {
        (mountGait, mountAni) = (gait, tigerAni);
        ResetRun();
        playNormalRun();
    }

    public void EndDriveTiger()
    {
        (mountGait, mountAni) = (null, null);
        ResetPlayRun();
    }
}
