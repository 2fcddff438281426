using Scamper.Game;
using Scamper.Studio.Maps;

namespace Scamper.Studio;

/// <summary>A part of a lane in which the runner is hurt, unless he does what it asks for when he comes to it.</summary>
/// <param name="From">How far along the road it begins for him.</param>
/// <param name="Lane">-1, 0 or 1.</param>
readonly record struct Danger(float From, float To, int Lane, TriggerType Asks)
{
    /// <summary>The runner is as thick as this to each side.</summary>
    const float Girth = 2;

    /// <summary>The same on the road that follows one of some length.</summary>
    public Danger Behind(float length) => this with { From = From + length, To = To + length };

    /// <summary>All that can hurt somebody who runs at a speed over a road with one of its plans.</summary>
    public static IEnumerable<Danger> On(RoadMap map, int plan, float speed) =>
        from square in plan <= map.Plans ? map.Rows : []
        from lane in square.Row.Lanes[plan].Index()
        where lane.Item != '.'
        let obstacle = Content.Load<Template>($"{ObstaclePlans.Folder}/{map.Legend.Obstacles[lane.Item]}")!.Prototype.Get<ObstacleComponent>()!
        where obstacle.CheckPlayerHurt() || obstacle.triggerResult == TriggerResult.弹跳
        select Of(obstacle, square.Start + MapRow.Length / 2, lane.Index - 1, speed);

    static Danger Of(ObstacleComponent obstacle, float place, int lane, float speed)
    {
        var reach = obstacle.ObstacleTrans.Get<BoxCollider>()!.Size.Z / 2 + Girth;
        var comes = obstacle is { type: ObstacleType.两点移动, moveObstacleAttribute: var way } ? way.ActiveDistance * way.Speed / (way.Speed + speed) : 0;
        return new(place - comes - reach, place - comes + reach, lane, obstacle.triggerType);
    }
}
