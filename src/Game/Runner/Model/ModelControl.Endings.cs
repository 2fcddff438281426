namespace Scamper.Game.Runner;

/// <summary>The clips of death and of the taunt.</summary>
public sealed partial class ModelControl
{
    const string tauntName = "游戏失败嘲讽动作";

    public void playDie(DeadMode deadMode)
    {
        StopAllRoutines();
        var clip = mountGait is not null ? null : Gait == Gait.Water ? swimDeadName : deadMode switch
        {
            DeadMode.Falloff => "DieFalloff",
            DeadMode.Jiazi => "DieJiazi",
            DeadMode.Dishu => "SinkintuHole",
            DeadMode.River => "FallInRiver",
            DeadMode.Mud => null,
            _ => "DieHithead",
        };
        if (clip is not null) Play(clip, ClipPlayer.UsualFade);
    }

    public void playTaunt()
    {
        StopAllRoutines();
        PlayFromStart(tauntName);
    }

    internal bool IsTaunting => ani.IsPlaying(tauntName);

    /// <summary>How far the laugh has got, from 0 to 1.</summary>
    public float TauntAnimNormalTime => ani[tauntName].NormalisedTime;
}
