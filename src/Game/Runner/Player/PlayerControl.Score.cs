namespace Scamper.Game.Runner;

/// <summary>The run's counters. A new run resets them; a revive keeps them.</summary>
public sealed partial class PlayerControl
{
    /// <summary>The length of a competition run, in seconds; the countdown shows from <see cref="tipTime"/> on.</summary>
    public float totleTime = 1800, tipTime = 1;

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
}
