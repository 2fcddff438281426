using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

public enum CaiHongStatus { CAIHONG_FADE, CAIHONG_END, FIFA_FADE, FIFA_END }

/// <summary>A trigger on a bonus road that starts the white flash before its end, or ends it.</summary>
public sealed class CaiHongStatusScript : RoadTriggerOnce
{
    public CaiHongStatus status;

    /// <summary>Seconds in which the flash comes, and in which it goes; and seconds before it begins.</summary>
    public float fadeTime = 0.5f, delayTime;

    /// <summary>The road's object, which is destroyed at the end.</summary>
    public SceneObject? roadRoot;

    protected override void MeetOnce(PlayerControl runner)
    {
        switch (status)
        {
            case CaiHongStatus.CAIHONG_END: runner.Detours.EndCaiHong(); break;
            case CaiHongStatus.FIFA_END: runner.Detours.EndFIFA(); break;
            default:
                LevelLoadFade.FadeAndLoadLevel("", Colour.White, fadeTime, delayTime);
                return;
        }
        if (roadRoot.Alive()) roadRoot.Destroy();
    }
}
