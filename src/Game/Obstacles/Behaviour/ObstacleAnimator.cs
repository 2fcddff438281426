namespace Scamper.Game.Obstacles;

/// <summary>Plays an obstacle's clips as its <see cref="ObstacleAnimType"/> says.</summary>
sealed class ObstacleAnimator(ObstacleComponent obstacle)
{
    bool isPlayActiveAnim, isPlayAnim, isAnimPause;
    float curStandDelay, curRandomTime;

    // The names in an idle clip that is followed by another.
    string[] idleParts = [];

    /// <summary>Whether the obstacle has reached the end of its path.</summary>
    public bool isOnTargetPos { get; set; }

    /// <summary>Whether a tap can reach the obstacle.</summary>
    public bool isCanbeTap { get; private set; }

    /// <summary>Whether the clips let the obstacle move: one that mixes idle clips in stands still for them.</summary>
    public bool CanMoveNow => obstacle.animType != ObstacleAnimType.距离触发加随机动画 || Player?.IsPlaying(Active) == true;

    ClipPlayer? Player => obstacle.anim;
    string Idle => obstacle.animClip?.name ?? "";
    string Active => obstacle.activeAnimClip?.name ?? "";
    bool IsNear => obstacle.CheckActive(obstacle.activeAnimDis);

    /// <summary>Sets the clips up, each time that the obstacle is shown.</summary>
    public void EnableAnim()
    {
        isPlayActiveAnim = isOnTargetPos = isCanbeTap = false;
        obstacle.InitAnim();
        if (Player is null || obstacle.IsScripted) return;
        SetAnimPause(false);
        switch (obstacle.animType)
        {
            case ObstacleAnimType.待机循环:
                if (Prepare(Idle, obstacle.animClip, WrapMode.Once) is not { } first) break;
                first.NormalisedTime = Dice.Value;
                Player.Play(Idle);
                isCanbeTap = true;
                curStandDelay = 0;
                break;
            case ObstacleAnimType.待机循环加距离触发 or ObstacleAnimType.待机循环加碰撞触发:
                isPlayAnim = Prepare(Idle, obstacle.animClip, WrapMode.Loop) is not null;
                Pose(Active, obstacle.activeAnimClip);
                break;
            case ObstacleAnimType.播放一次加距离触发:
                Pose(Active, obstacle.activeAnimClip);
                break;
            case ObstacleAnimType.距离触发加待机循环 or ObstacleAnimType.距离触发加随机动画 or ObstacleAnimType.距离触发一个动画:
                EnableStanding();
                break;
            case ObstacleAnimType.随机动画:
                if (DrawIdle() is { } drawn)
                {
                    drawn.NormalisedTime = Dice.Value;
                    drawn.Wrap = WrapMode.Loop;
                }
                break;
            case ObstacleAnimType.距离触发加循环抵达目标点静止:
                Player.Stop();
                Prepare(Idle, obstacle.animClip, WrapMode.Loop);
                break;
            case ObstacleAnimType.待机列表循环:
                curStandDelay = 0;
                break;
            case ObstacleAnimType.待机循环加距离触发加待机循环:
                idleParts = Idle.Split(',');
                foreach (var part in idleParts) Prepare(part, obstacle.animClip, WrapMode.Loop);
                Prepare(Active, obstacle.activeAnimClip, null);
                Play(idleParts[0]);
                break;
        }
    }

    /// <summary>Obstacles that wait for the runner hold the first pose of their clip, unless they always animate.</summary>
    void EnableStanding()
    {
        if (!obstacle.animStop)
        {
            if (Player!.Default is not { } usual) return;
            Player[usual].Speed = 1;
            Player[usual].Time = 0;
            Player[usual].Wrap = WrapMode.Loop;
            Player.Play(usual);
        }
        else if (Active.Length == 0) Pose(Idle, obstacle.activeAnimClip);
        else Pose(Active, obstacle.activeAnimClip, obstacle.animType switch
        {
            ObstacleAnimType.距离触发加随机动画 => WrapMode.Loop,
            ObstacleAnimType.距离触发一个动画 => obstacle.activeAnimClip!.wrapMode,
            _ => null,
        });
    }

    /// <summary>Chooses the clip of this frame.</summary>
    public void UpdateAnimation()
    {
        if (Player is null || obstacle.IsScripted) return;
        switch (obstacle.animType)
        {
            case ObstacleAnimType.待机循环:
                if (obstacle.isTriggered || Player.IsAnyPlaying || (curStandDelay += Clock.Delta) < obstacle.standDelay) break;
                curStandDelay = 0;
                Play(Idle);
                break;
            case ObstacleAnimType.待机循环加距离触发 when !isPlayActiveAnim:
                if (IsNear) StartActive();
                else GoOnIdling();
                break;
            case ObstacleAnimType.播放一次加距离触发 or ObstacleAnimType.距离触发一个动画:
                if (!isPlayActiveAnim && IsNear) StartActive();
                break;
            case ObstacleAnimType.距离触发加待机循环:
                if (isPlayActiveAnim || obstacle.isTriggered || !IsNear) break;
                isPlayActiveAnim = true;
                obstacle.StartRoutine(PlayActive2Idle());
                break;
            case ObstacleAnimType.待机循环加碰撞触发 when !isPlayActiveAnim:
                if (obstacle.isTriggered) StartActive();
                else Play(Idle);
                break;
            case ObstacleAnimType.随机动画:
                if (!obstacle.isTriggered) Play(Idle);
                break;
            case ObstacleAnimType.循环抵达目标点触发 when !isPlayActiveAnim:
                if (isOnTargetPos) StartActive();
                else Play(Idle);
                break;
            case ObstacleAnimType.距离触发加循环抵达目标点静止:
                if (isPlayActiveAnim && isOnTargetPos) Player.Stop();
                if (isPlayActiveAnim || !IsNear) break;
                isPlayActiveAnim = true;
                Play(Idle);
                break;
            case ObstacleAnimType.距离触发加随机动画:
                if (isPlayActiveAnim) MixInIdle();
                else if (IsNear)
                {
                    StartActive();
                    curRandomTime = DrawInterval();
                }
                break;
            case ObstacleAnimType.待机列表循环:
                if (!obstacle.isTriggered) PlayList();
                break;
            case ObstacleAnimType.待机循环加距离触发加待机循环:
                if (!isPlayActiveAnim && IsNear) StartActive();
                else if (isPlayActiveAnim && !Player.IsAnyPlaying && idleParts is [_, var second, ..]) PlayFromStart(second);
                break;
        }
    }

    void StartActive()
    {
        isPlayActiveAnim = true;
        PlayFromStart(Active);
    }

    void GoOnIdling()
    {
        if (isPlayAnim && obstacle.isRandomAnimTime) Player![Idle].NormalisedTime = Dice.Value;
        isPlayAnim = false;
        Play(Idle);
    }

    IEnumerator<Wait> PlayActive2Idle()
    {
        if (Active.Length > 0)
        {
            Play(Active);
            yield return Wait.Seconds(Player![Active].Length);
        }
        Prepare(Idle, obstacle.animClip, WrapMode.Loop);
        Play(Idle);
        isCanbeTap = true;
    }

    float DrawInterval() => Dice.Range(obstacle.minRandomTime, obstacle.maxRandomTime);

    void MixInIdle()
    {
        if (!obstacle.IsAwake || (curRandomTime -= Clock.Delta) > 0) return;
        curRandomTime = DrawInterval();
        if (!Player!.IsPlaying(Active) || DrawIdle() is not { } idle) return;
        idle.Time = 0;
        idle.Wrap = WrapMode.Once;
        Play(Idle);
        Player.PlayQueued(Active);
    }

    /// <summary>Starts the clips of the list whose times have come.</summary>
    void PlayList()
    {
        var last = curStandDelay;
        curStandDelay += Clock.Delta;
        foreach (var clip in obstacle.animClipArry)
            if (clip.startTime >= last && clip.startTime < curStandDelay) Play(clip.name ?? "");
    }

    /// <summary>Rewinds a clip and sets how it plays; none where it has no name.</summary>
    ClipState? Prepare(string clip, ObstacleAnimClip? record, WrapMode? wrap)
    {
        if (clip.Length == 0) return null;
        var state = Player![clip];
        state.Speed = record?.speed ?? 1;
        state.Time = 0;
        state.Wrap = wrap ?? state.Wrap;
        return state;
    }

    /// <summary>Shows the first pose of a clip, and stands still.</summary>
    public void Pose(string clip, ObstacleAnimClip? record, WrapMode? wrap = null)
    {
        if (Prepare(clip, record, wrap) is null) return;
        Player!.Play(clip);
        Player.Sample();
        Player.Stop();
    }

    void Play(string clip)
    {
        if (clip.Length > 0) Player!.Play(clip);
    }

    void PlayFromStart(string clip)
    {
        if (clip.Length > 0) Player![clip].Time = 0;
        Play(clip);
    }

    /// <summary>Takes one of the idle clips by chance.</summary>
    ClipState? DrawIdle()
    {
        if (obstacle.idleAnimNames is not { Length: > 0 } names) return null;
        obstacle.animClip = new() { name = Dice.Pick(names), speed = obstacle.animClip?.speed ?? 1 };
        return Idle.Length > 0 ? Player![Idle] : null;
    }

    public void SetAnimPause(bool pause)
    {
        if (Player is null || obstacle.animType == ObstacleAnimType.无 || isAnimPause == pause) return;
        isAnimPause = pause;
        foreach (var state in Player.States) state.Speed = pause ? 0 : 1;
    }
}
