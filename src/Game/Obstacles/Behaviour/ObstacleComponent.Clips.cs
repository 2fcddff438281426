namespace Scamper.Game.Obstacles;

/// <summary>The settings of the obstacle's clips, which its <see cref="ObstacleAnimator"/> plays.</summary>
public sealed partial class ObstacleComponent
{
    public ObstacleAnimType animType;

    /// <summary>Plays the clips; the first player below the object where none is named.</summary>
    public ClipPlayer? anim;

    /// <summary>The idle clip, and the clip that answers the runner.</summary>
    public ObstacleAnimClip? animClip, activeAnimClip;

    /// <summary>The clips of the type that plays a timed list.</summary>
    public List<ObstacleAnimClip> animClipArry = [];

    /// <summary>The names from which a random idle clip is drawn.</summary>
    public string[]? idleAnimNames;

    /// <summary>Stands still until the runner is near. Otherwise its usual clip goes on all the time.</summary>
    public bool animStop = true;

    /// <summary>The runner's distance at which the active clip starts. Below 0: how far he must have passed.</summary>
    public float activeAnimDis;

    /// <summary>The pause between two idle clips.</summary>
    public float standDelay;

    /// <summary>Starts the idle clip at a random time, so that a row of obstacles is not in step.</summary>
    public bool isRandomAnimTime;

    /// <summary>The bounds of the seconds between two idle clips that are mixed in.</summary>
    public float minRandomTime, maxRandomTime;

    internal ObstacleAnimator Animator => field ??= new(this);

    public bool isOnTargetPos => Animator.isOnTargetPos;

    /// <summary>Where parts are alternatives, the clip player of the active one is used.</summary>
    internal void InitAnim()
    {
        if (anim is not { Running: true }) anim = Owner.GetBelow<ClipPlayer>() ?? anim;
    }

    public void PauseAnim() => Animator.SetAnimPause(true);

    public void ResumeAnim() => Animator.SetAnimPause(false);

    /// <summary>Called when the obstacle has stopped at the end of its path.</summary>
    public void onGetTargetPos() => Animator.isOnTargetPos = true;
}
