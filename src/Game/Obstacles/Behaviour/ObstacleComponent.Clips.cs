namespace Scamper.Game.Obstacles;

/// <summary>The obstacle's clips, and how each kind of animation starts when it is shown.</summary>
public sealed partial class ObstacleComponent
{
    public ObstacleAnimType animType;

    /// <summary>Plays the clips; the first player below the object where none is named.</summary>
    public ClipPlayer? anim;

    /// <summary>The idle clip, and the clip that answers the runner.</summary>
    public ObstacleAnimClip? animClip, activeAnimClip;

    /// <summary>For a list of clips.</summary>
    public List<ObstacleAnimClip> animClipArry = [];

    /// <summary>For idle clips that are drawn by chance.</summary>
    public string[]? idleAnimNames;

    /// <summary>Stands still until the runner is near. Otherwise its usual clip goes on all the time.</summary>
    public bool animStop = true;

    /// <summary>How near he must be. Below 0: how far he must have passed.</summary>
    public float activeAnimDis;

    /// <summary>The pause between two idle clips.</summary>
    public float standDelay;

    /// <summary>The idle clip begins somewhere in the middle, so that not all of a row do the same.</summary>
    public bool isRandomAnimTime;

    /// <summary>How often idle clips are mixed in.</summary>
    public float minRandomTime, maxRandomTime;

    bool isPlayActiveAnim, isPlayAnim, isAnimPause;
    float curStandDelay, curRandomTime;

    // The names in an idle clip that is followed by another.
    string[] idleParts = [];

    /// <summary>Whether the obstacle has reached the end of its path.</summary>
    public bool isOnTargetPos { get; private set; }

    /// <summary>Whether a tap can reach it.</summary>
    internal bool isCanbeTap { get; private set; }

    string Idle => animClip?.name ?? "";
    string Active => activeAnimClip?.name ?? "";

    /// <summary>Where parts are alternatives, the clip player of the active one is used.</summary>
    void InitAnim()
    {
        if (anim is not { Running: true }) anim = Owner.GetBelow<ClipPlayer>() ?? anim;
    }

    void EnableAnim()
    {
        (isPlayActiveAnim, isOnTargetPos) = (false, false);
        InitAnim();
        if (anim is null || type == ObstacleType.折线移动) return;
        ResumeAnim();
        switch (animType)
        {
            case ObstacleAnimType.待机循环:
                if (Prepare(Idle, animClip, WrapMode.Once) is not { } first) break;
                first.NormalisedTime = Dice.Value;
                anim.Play(Idle);
                (isCanbeTap, curStandDelay) = (true, 0);
                break;
            case ObstacleAnimType.待机循环加距离触发 or ObstacleAnimType.待机循环加碰撞触发:
                isPlayAnim = Prepare(Idle, animClip, WrapMode.Loop) is not null;
                Pose(Active, activeAnimClip);
                break;
            case ObstacleAnimType.播放一次加距离触发:
                Pose(Active, activeAnimClip);
                break;
            case ObstacleAnimType.距离触发加待机循环 or ObstacleAnimType.距离触发加随机动画 or ObstacleAnimType.距离触发一个动画:
                EnableStanding();
                break;
            case ObstacleAnimType.随机动画:
                if (DrawIdle() is { } drawn) (drawn.NormalisedTime, drawn.Wrap) = (Dice.Value, WrapMode.Loop);
                break;
            case ObstacleAnimType.距离触发加循环抵达目标点静止:
                anim.Stop();
                Prepare(Idle, animClip, WrapMode.Loop);
                break;
            case ObstacleAnimType.待机列表循环:
                curStandDelay = 0;
                break;
            case ObstacleAnimType.待机循环加距离触发加待机循环:
                idleParts = Idle.Split(',');
                foreach (var part in idleParts) Prepare(part, animClip, WrapMode.Loop);
                Prepare(Active, activeAnimClip, null);
                Play(idleParts[0]);
                break;
        }
    }

    /// <summary>Obstacles that wait for the runner hold the first pose of their clip, unless they always animate.</summary>
    void EnableStanding()
    {
        if (!animStop)
        {
            if (anim!.Default is not { } usual) return;
            (anim[usual].Speed, anim[usual].Time, anim[usual].Wrap) = (1, 0, WrapMode.Loop);
            anim.Play(usual);
        }
        else if (Active.Length == 0) Pose(Idle, activeAnimClip);
        else Pose(Active, activeAnimClip, animType switch
        {
            ObstacleAnimType.距离触发加随机动画 => WrapMode.Loop,
            ObstacleAnimType.距离触发一个动画 => activeAnimClip!.wrapMode,
            _ => null,
        });
    }

    /// <summary>Rewinds a clip and sets how it plays; none where it has no name.</summary>
    ClipState? Prepare(string clip, ObstacleAnimClip? record, WrapMode? wrap)
    {
        if (clip.Length == 0) return null;
        var state = anim![clip];
        (state.Speed, state.Time, state.Wrap) = (record?.speed ?? 1, 0, wrap ?? state.Wrap);
        return state;
    }

    /// <summary>Shows the first pose of a clip, and stands still.</summary>
    internal void Pose(string clip, ObstacleAnimClip? record, WrapMode? wrap = null)
    {
        if (Prepare(clip, record, wrap) is null) return;
        anim!.Play(clip);
        anim.Sample();
        anim.Stop();
    }

    void Play(string clip)
    {
        if (clip.Length > 0) anim!.Play(clip);
    }

    void PlayFromStart(string clip)
    {
        if (clip.Length > 0) anim![clip].Time = 0;
        Play(clip);
    }

    /// <summary>Takes one of the idle clips by chance.</summary>
    ClipState? DrawIdle()
    {
        if (idleAnimNames is not { Length: > 0 } names) return null;
        animClip = new() { name = Dice.Pick(names), speed = animClip?.speed ?? 1 };
        return Idle.Length > 0 ? anim![Idle] : null;
    }

    public void PauseAnim() => SetAnimPause(true);

    public void ResumeAnim() => SetAnimPause(false);

    void SetAnimPause(bool pause)
    {
        if (anim is null || animType == ObstacleAnimType.无 || isAnimPause == pause) return;
        isAnimPause = pause;
        foreach (var state in anim.States) state.Speed = pause ? 0 : 1;
    }
}
