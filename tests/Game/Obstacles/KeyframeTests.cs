/*
 * Plays the ski run with its obstacles that are timed to meet the runner, and checks that the
 * timing holds at different speeds and that damaged records do no more than report an error. The
 * tests run a RealRoad up to a condition and then look at the nearest obstacle of a given name.
 */
using Scamper.Game.Obstacles;

namespace Scamper.Tests;

/// <summary>Keyframe obstacles on the snow's real ski run.</summary>
public sealed class KeyframeTests
{
    const int SkiRun = 12;

    /// <summary>
    /// Gives null while no such obstacle stands. One that has been passed but still stands has a
    /// negative distance and so comes first.
    /// </summary>
    static ObstacleComponent? First(string name) =>
        Scenes.FindAll<ObstacleComponent>().Where(obstacle => obstacle.Owner.Name.StartsWith(name, StringComparison.Ordinal)).MinBy(Ahead);

    static float Ahead(ObstacleComponent obstacle) => obstacle.Owner.Position.Z - RealRoad.Runner.Owner.Position.Z;

    [Theory]
    [InlineData(100)]
    [InlineData(160)]
    public void TheyMeetTheRunnerWhateverHisSpeed(float speed)
    {
        using var road = new RealRoad(4, RealRoad.Row(0, 0, speed), RealRoad.Row(SkiRun, 1, speed), RealRoad.Row(0, 0, speed));

        // The hare's activation point lies on the road before its own at the higher speed.
        road.RunUntil(() => First("滑雪兔") is { } hare && Ahead(hare) < speed);
        // The hare is less than a second of running away here, at 100 as at 160, and has to have
        // come equally far sideways.
        Assert.Equal(15 + 25, First("滑雪兔")!.ObstacleTrans.Position.X, 3f);

        road.RunUntil(() => Ahead(First("玩具兵")!) < speed * RealRoad.Runner.respondTime);
        Assert.Equal(6 / 14f, First("玩具兵")!.anim!["Crash"].NormalisedTime, 0.06f);
        Assert.Empty(road.Game.Errors);
    }

    [Fact]
    public void OneWithoutFramesOrWithoutATrackIsNamedOnceAndTheRunGoesOn()
    {
        using var road = new RealRoad(4, RealRoad.Row(0, 0, 160), RealRoad.Row(SkiRun, 1, 160), RealRoad.Row(0, 0, 160));
        var infos = Scenes.FindAll<ObstacleGroup>(inactiveToo: true).SelectMany(group => group.obstacleInfoList);
        // The loop changes the roads' own records, also those of roads still inactive, before
        // their obstacles are met.
        foreach (var meeting in infos.Where(info => info.activeType == ActiveType.关键帧激活).Select(info => info.keyframeAttribute!))
            if (meeting.keyframeAnimType == KeyframeAnimType.行走循环) meeting.wayPointIndex = -1;
            else meeting.totalFrame = 0;

        road.RunUntil(() => RealRoad.Chain.passMapCount == 3);

        // Sorting makes the order in which the errors came unimportant. There must be just these
        // two, however many obstacles are damaged.
        Assert.Collection(road.Game.Errors.Order(), text => Assert.Contains("has no frames", text), text => Assert.Contains("on no track", text));
    }
}
