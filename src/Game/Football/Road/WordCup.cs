using Scamper.Game.Bridge;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Game.Football;

/// <summary>A cup on the road, worth points.</summary>
public sealed class WordCup : RoadItem
{
    public int score = 1000;
    public bool isRoll = true;
    public float degreesInAFrame = 3;

    protected override void OnUpdate()
    {
        if (isRoll && IsOffered) Owner.LocalRotation *= Maths.Euler(0, 0, degreesInAFrame);
    }

    protected override void GiveTo(PlayerControl runner)
    {
        Sparkle(runner);
        MobbleGameManager.Meta?.PlayScoreAni();
        runner.AddScore(score);
    }
}
