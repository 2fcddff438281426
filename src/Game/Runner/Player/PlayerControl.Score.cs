using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>The run's counters. A new run resets them; a revive keeps them.</summary>
public sealed partial class PlayerControl
{
    /// <summary>Metres and points for a unit of road.</summary>
    const float DistanceRate = 0.08f, ScoreRate = 0.16f;

    /// <summary>Bounds of the distance counted in one frame, so that a teleport adds none.</summary>
    const float MostInFrame = 10, LeastInFrame = 0.1f;

    /// <summary>The length of a competition run, in seconds; the countdown shows from <see cref="tipTime"/> on.</summary>
    public float totleTime = 1800, tipTime = 1;

    /// <summary>The runner's position when the distance was last counted.</summary>
    public Vector3 preLocation;

    readonly Tally avoidObstacles = new(first: 1), reachItems = new(first: 6);

    public int life { get; set; } = 1;
    public float Score { get; set; }
    public float Distance { get; set; }
    public float RunTime { get; set; }
    public int PlayCoin { get; set; }
    public int RedEnvelope { get; set; }

    public void AddScore(int _value)
    {
        Score += _value;
        DynamicData.RunScore = Score;
    }

    public void AddCoin(int _value) => PlayCoin += _value;

    public void AddRedEnvelope(int _value) => RedEnvelope += _value;

    public void AvoidObstacles(int id) => avoidObstacles.Add(id);

    public int GetAvoidObstacle(int id) => avoidObstacles.Of(id);

    public void ReachItems(int id) => reachItems.Add(id);

    public int GetReachItem(int id) => reachItems.Of(id);

    /// <summary>Counts a frame's time, distance and score. Nothing counts without a meta-game, and while a rope waits for the player.</summary>
    void calcMotion()
    {
        if (MobbleGameManager.Meta is not { } game || game.IsGuide() || ropeFlap.IsFrozen) return;
        RunTime += Clock.Delta;
        DynamicData.RunTime = RunTime;
        if (game.isJoinCompetition()) CountDown(game);
        if (!Movement.IsFight) CountRoad();
    }

    void CountRoad()
    {
        var way = MathF.Min(MostInFrame, -Owner.DistanceAhead(preLocation));
        preLocation = Owner.Position;
        if (way < LeastInFrame) return;
        Distance += DistanceRate * way;
        Score += ScoreRate * way;
        DynamicData.RunDistance = Distance;
        DynamicData.RunScore = Score;
    }

    void CountDown(MobbleGameInf game)
    {
        var isOver = RunTime >= totleTime;
        // The revive screen reads this key.
        PlayerPrefsWrapper.SetInt("isShowFuckCount", isOver ? 1 : 0);
        if (isOver) Dying.EndByTime(game);
        else if (RunTime >= tipTime) game.showLimitTime(totleTime - RunTime);
    }
}
