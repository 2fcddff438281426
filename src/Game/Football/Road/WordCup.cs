using Scamper.Game.Bridge;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Game.Football;

/// <summary>A cup on the road, worth points.</summary>
public sealed class WordCup : RoadItem
{
    const float DegreesInAFrame = 3;

    public int score = 1000;
    public bool isRoll = true;

    protected override void OnUpdate()
    {
        if (isRoll && IsOffered) Owner.LocalRotation *= Maths.Euler(0, 0, DegreesInAFrame);
    }

    protected override void GiveTo(PlayerControl runner)
    {
        Sparkle(runner);
        MobbleGameManager.Meta?.PlayScoreAni();
        runner.AddScore(score);
    }
}
