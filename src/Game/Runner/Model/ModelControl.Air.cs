using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>Higher than anyone can jump by himself, and on the back of others.</summary>
public sealed partial class ModelControl
{
    const string driveName = "DriveTiger", inSkyName = "JumpInSky";

    /// <summary>Whether the clip of a high jump has been started for it.</summary>
    public bool isPlayHighJump;

    bool isEndFling;
    string flyAniName = "";

    static bool IsMonkeyKing => MobbleGameManager.getInstance().mInf?.IsMonkeyKing() == true;

    /// <param name="flyType">What carries him.</param>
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
        After(ani[flyAniName].Length, static model => (model.canPlayRun, model.isEndFling) = (true, false));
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

    /// <summary>As soon as the present clip is over.</summary>
    public void PlayJumpInSky() => ani.CrossFadeQueued(inSkyName);

    public void PlayMonkeyHand()
    {
        Play("MonkeyHang", ClipPlayer.UsualFade);
        PlayJumpInSky();
    }

    public void PlayDriveTiger()
    {
        if (ani.IsPlaying(driveName)) return;
        StopAllRoutines();
        Play(driveName);
    }

    public void EndDriveTiger()
    {
        canPlayRun = true;
        playRun();
    }
}
