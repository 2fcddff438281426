namespace Scamper.Game.Activities;

/// <summary>The shaking of a ripe tree: its rewards fall by themselves, and faster for each tap. The gauge drains meanwhile.</summary>
public sealed class TreeHarvest : Component
{
    public RewardThrower thrower = null!;
    public EnergyGauge gauge = null!;

    /// <summary>The shortest time between two taps that count, and the time between two batches that fall by themselves.</summary>
    public float clickDelay = 0.2f, swingDelayTime = 1;

    /// <summary>The rewards by which the gauge drains in the time of one batch, and for one tap.</summary>
    public float batchDrain = 2, tapDrain = 1.2f;

    List<TreeDrop>? totalRewardIDs;
    Action? over;
    int totalRewardCount;
    float shownCount, batchTimer, currentClickDelay;

    public bool IsUnderWay => totalRewardIDs is not null;

    /// <param name="isOver">Called once, when the last reward has been thrown.</param>
    public void Begin(List<TreeDrop> rewards, Action isOver)
    {
        totalRewardIDs = rewards;
        over = isOver;
        shownCount = totalRewardCount = totalRewardIDs.Count;
        batchTimer = swingDelayTime;
        currentClickDelay = 0;
        MusicManager.PlayLoopMusicUI("MoneyTree", false, 0);
        ThrowBatch();
    }

    public void Tap()
    {
        if (!IsUnderWay || currentClickDelay > 0) return;
        currentClickDelay = clickDelay;
        shownCount -= tapDrain / swingDelayTime;
        ThrowBatch();
    }

    protected override void OnUpdate()
    {
        if (!IsUnderWay) return;
        currentClickDelay -= Clock.Delta;
        shownCount -= Clock.Delta * batchDrain / swingDelayTime;
        gauge.ShowShare(Math.Max(0, shownCount) / totalRewardCount);
        if ((batchTimer -= Clock.Delta) > 0) return;
        batchTimer = swingDelayTime;
        ThrowBatch();
    }

    /// <summary>The next opening finds the harvest over.</summary>
    protected override void OnDisabled() => Stop();

    void ThrowBatch()
    {
        thrower.ThrowBatch(totalRewardIDs!);
        if (totalRewardIDs!.Count > 0) return;
        Stop();
        over!();
    }

    void Stop()
    {
        if (IsUnderWay) MusicManager.StopLoopMusicUIAudioSource();
        totalRewardIDs = null;
    }
}
