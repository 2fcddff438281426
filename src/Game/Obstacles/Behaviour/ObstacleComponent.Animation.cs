namespace Scamper.Game.Obstacles;

/// <summary>Chooses the clip of each frame.</summary>
public sealed partial class ObstacleComponent
{
    /// <summary>Whether its clips let it move: one that mixes idle clips in stands still for them.</summary>
    bool CanMoveNow => animType != ObstacleAnimType.距离触发加随机动画 || anim?.IsPlaying(Active) == true;

    void UpdateAnimation()
    {
        if (anim is null || type == ObstacleType.折线移动) return;
        switch (animType)
        {
            case ObstacleAnimType.待机循环:
                if (isTriggered || anim.IsAnyPlaying || (curStandDelay += Clock.Delta) < standDelay) break;
                curStandDelay = 0;
                Play(Idle);
                break;
            case ObstacleAnimType.待机循环加距离触发:
                if (!isPlayActiveAnim && CheckActive(activeAnimDis)) StartActive();
                else if (!isPlayActiveAnim) GoOnIdling();
                break;
            case ObstacleAnimType.播放一次加距离触发 or ObstacleAnimType.距离触发一个动画:
                if (!isPlayActiveAnim && CheckActive(activeAnimDis)) StartActive();
                break;
            case ObstacleAnimType.距离触发加待机循环:
                if (isPlayActiveAnim || isTriggered || !CheckActive(activeAnimDis)) break;
                isPlayActiveAnim = true;
                this.StartRoutine(PlayActive2Idle());
                break;
            case ObstacleAnimType.待机循环加碰撞触发:
                if (!isPlayActiveAnim && isTriggered) StartActive();
                else if (!isPlayActiveAnim) Play(Idle);
                break;
            case ObstacleAnimType.随机动画:
                if (!isTriggered) Play(Idle);
                break;
            case ObstacleAnimType.循环抵达目标点触发:
                if (!isPlayActiveAnim && isOnTargetPos) StartActive();
                else if (!isPlayActiveAnim) Play(Idle);
                break;
            case ObstacleAnimType.距离触发加循环抵达目标点静止:
                if (isPlayActiveAnim && isOnTargetPos) anim.Stop();
                if (isPlayActiveAnim || !CheckActive(activeAnimDis)) break;
                isPlayActiveAnim = true;
                Play(Idle);
                break;
            case ObstacleAnimType.距离触发加随机动画:
                if (isPlayActiveAnim) MixInIdle();
                else if (CheckActive(activeAnimDis))
                {
                    StartActive();
                    curRandomTime = Dice.Range(minRandomTime, maxRandomTime);
                }
                break;
            case ObstacleAnimType.待机列表循环:
                if (!isTriggered) PlayList();
                break;
            case ObstacleAnimType.待机循环加距离触发加待机循环:
                if (!isPlayActiveAnim && CheckActive(activeAnimDis)) StartActive();
                else if (isPlayActiveAnim && !anim.IsAnyPlaying && idleParts is [_, var second, ..]) PlayFromStart(second);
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
        if (isPlayAnim && isRandomAnimTime) anim![Idle].NormalisedTime = Dice.Value;
        isPlayAnim = false;
        Play(Idle);
    }

    IEnumerator<Wait> PlayActive2Idle()
    {
        if (Active.Length > 0)
        {
            Play(Active);
            yield return Wait.Seconds(anim![Active].Length);
        }
        Prepare(Idle, animClip, WrapMode.Loop);
        Play(Idle);
        isCanbeTap = true;
    }

    void MixInIdle()
    {
        if (!IsAwake || (curRandomTime -= Clock.Delta) > 0) return;
        curRandomTime = Dice.Range(minRandomTime, maxRandomTime);
        if (!anim!.IsPlaying(Active) || DrawIdle() is not { } idle) return;
        (idle.Time, idle.Wrap) = (0, WrapMode.Once);
        Play(Idle);
        anim.PlayQueued(Active);
    }

    /// <summary>Starts the clips of the list whose times have come.</summary>
    void PlayList()
    {
        var last = curStandDelay;
        curStandDelay += Clock.Delta;
        foreach (var clip in animClipArry)
            if (clip.startTime >= last && clip.startTime < curStandDelay) Play(clip.name ?? "");
    }
}
