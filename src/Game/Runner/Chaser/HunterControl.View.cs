using Scamper.Game.Obstacles;
using Scamper.Game.Spawning;

namespace Scamper.Game.Runner;

/// <summary>The camera during the taunt.</summary>
public sealed partial class HunterControl
{
    /// <summary>The point from which the camera watches, and the speed at which it moves there.</summary>
    public SceneObject? cameraTarget;
    public float cameraDamping = 5;

    /// <summary>Brings the camera closer to its place by one frame: round the runner, who stays in view all the way.</summary>
    void LeadRound(SceneObject camera, SceneObject target)
    {
        // The camera's move eases in.
        var share = cameraDamping * Clock.Delta * MathF.Min(1, 3 * (modeCtrl?.TauntAnimNormalTime ?? 1));
        // On a slope the runner is higher or lower than the chaser, and it is he who must stay in the picture.
        var place = target.Position + Maths.Up * (Runner.Owner.Position.Y - Owner.Position.Y);
        var middle = place + target.Forward * Vector3.Dot(target.Forward, Runner.Owner.Position - place);
        var away = Maths.Lerp(Vector3.Distance(camera.Position, middle), Vector3.Distance(place, middle), share);
        var way = Maths.Slerp(Maths.Look(middle - camera.Position), target.Rotation, share).Turn(Maths.Forward);
        camera.SetPose(middle - way * away, Maths.Lerp(camera.Rotation, Maths.Look(way), 10 * cameraDamping * Clock.Delta));
    }

    /// <summary>Puts the camera's place to the side where there is more road, and takes away what lies between there and the runner.</summary>
    static void ClearView(SceneObject target)
    {
        if (target.LocalPosition.X > 0 == Runner.curPath > 0)
        {
            target.LocalPosition *= new Vector3(-1, 1, 1);
            target.LocalAngles *= new Vector3(1, -1, -1);
        }
        var (from, to) = (target.Position, Runner.Owner.Position);
        var near = new List<Collider>();
        Physics.Overlap((from + to) / 2, Vector3.Distance(from, to) / 2, near, Layers.Mask("Item", "Obstacle"));
        foreach (var thing in near)
            if (thing.Owner.GetAbove<ObstacleComponent>() is { } obstacle) obstacle.Owner.Active &= obstacle.isTriggered;
            else if (thing.Owner.Components.Any(static part => part is Coins or PickupSpawn or RoadTreat)) thing.Owner.Active = false;
    }
}
