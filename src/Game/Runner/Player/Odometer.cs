using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>Counts the time of a run, and the distance and the score for the way that the runner has come. A competition run ends here when its
/// time is up.</summary>
public sealed class Odometer(PlayerControl runner)
{
    /// <summary>Metres and points for a unit of road.</summary>
    const float DistanceRate = 0.08f, ScoreRate = 0.16f;

    /// <summary>Bounds of the distance counted in one frame, so that a teleport adds none.</summary>
    const float MostInFrame = 10, LeastInFrame = 0.1f;

    /// <summary>The runner's position when the distance was last counted.</summary>
    public Vector3 preLocation;

    /// <summary>Counts a frame. Nothing counts without a meta-game, and while a rope waits for the player.</summary>
    internal void calcMotion()
    {
        if (MobbleGameManager.Meta is not { } game || game.IsGuide() || runner.ropeFlap.IsFrozen) return;
        runner.RunTime += Clock.Delta;
        DynamicData.RunTime = runner.RunTime;
        if (game.isJoinCompetition()) CountDown(game);
        if (!runner.Movement.IsFight) CountRoad();
    }

    void CountRoad()
    {
        var way = MathF.Min(MostInFrame, -runner.Owner.DistanceAhead(preLocation));
        preLocation = runner.Owner.Position;
        if (way < LeastInFrame) return;
        runner.Distance += DistanceRate * way;
        runner.Score += ScoreRate * way;
        DynamicData.RunDistance = runner.Distance;
        DynamicData.RunScore = runner.Score;
    }

    void CountDown(MobbleGameInf game)
    {
        var isOver = runner.RunTime >= runner.totleTime;
        // The revive screen reads this key.
        PlayerPrefsWrapper.SetInt("isShowFuckCount", isOver ? 1 : 0);
        if (isOver) runner.Dying.EndByTime(game);
        else if (runner.RunTime >= runner.tipTime) game.showLimitTime(runner.totleTime - runner.RunTime);
    }
}
