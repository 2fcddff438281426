namespace Scamper.Game.Activities;

/// <summary>The role who throws the two packets on to the screen.</summary>
public sealed class PacketThrower : Component
{
    const int ThrowClip = 1;

    /// <summary>The role with the cloud that he stands on.</summary>
    public SceneObject stage = null!;

    public ClipPlayer myAni = null!;

    /// <summary>The clips in order: the entrance, which every second throw skips, the throw, and the idle clip while the player chooses.</summary>
    public string[] allAni = [];

    /// <summary>The packets in flight. They move by themselves when they are switched on.</summary>
    public List<SceneObject> myAniRedPacket = [];

    /// <summary>The seconds from the start of the throw to its sound.</summary>
    public float delayThrowTime = 0.2f;

    public bool isMonkeyOut { get; set; }

    /// <param name="landed">Called as the last clip starts.</param>
    public void Throw(Action landed)
    {
        this.StopAllRoutines();
        this.StartRoutine(Perform(landed));
    }

    public void ShowThrowRedPackageSound() => this.StartRoutine(PlayThrowSound());

    IEnumerator<Wait> Perform(Action landed)
    {
        ShowPackets(false);
        isMonkeyOut = !isMonkeyOut;
        for (var clip = isMonkeyOut ? 0 : ThrowClip; clip < allAni.Length - 1; clip++)
        {
            myAni.Stop();
            myAni.Play(allAni[clip]);
            if (clip == ThrowClip) ShowThrowRedPackageSound();
            ShowPackets(clip >= ThrowClip);
            yield return Wait.Seconds(myAni[allAni[clip]].Length);
        }
        myAni.Play(allAni[^1]);
        ShowPackets(false);
        landed();
    }

    IEnumerator<Wait> PlayThrowSound()
    {
        yield return Wait.Seconds(delayThrowTime);
        MusicManager.PlayOneShotUI("throwRedPackage", false, 0);
    }

    void ShowPackets(bool isShown) => myAniRedPacket.ForEach(packet => packet.Active = isShown);
}
