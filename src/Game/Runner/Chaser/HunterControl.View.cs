using Scamper.Game.Obstacles;
using Scamper.Game.Spawning;

namespace Scamper.Game.Runner;

/// <summary>The camera during the taunt.</summary>
public sealed partial class HunterControl
{
    /// <summary>The point from which the camera watches, and the speed at which it moves there.</summary>
    public SceneObject? cameraTarget;
    public float cameraDamping = 5;

    /// <summary>Moves the camera towards its place by one frame. It orbits the runner, so that he stays in view all the way.</summary>
    void OrbitCamera(SceneObject camera, SceneObject target)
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

    /// <summary>Mirrors the camera's place to the side with more road, and hides what lies between it and the runner.</summary>
    static void ClearView(SceneObject target)
    {
        if ((target.LocalPosition.X > 0) == (Runner.Lanes.curPath > 0))
        {
            target.LocalPosition *= new Vector3(-1, 1, 1);
            target.LocalAngles *= new Vector3(1, -1, -1);
        }
        var from = target.Position;
        var to = Runner.Owner.Position;
        var near = new List<Collider>();
        Physics.Overlap((from + to) / 2, Vector3.Distance(from, to) / 2, near, Layers.Mask("Item", "Obstacle"));
        foreach (var thing in near) HideUnlessHit(thing.Owner);
    }

    /// <summary>Hides an obstacle or a pickup. The obstacle that the runner has run into stays.</summary>
    static void HideUnlessHit(SceneObject thing)
    {
        if (thing.GetAbove<ObstacleComponent>() is { } obstacle)
        {
            if (!obstacle.isTriggered) obstacle.Owner.Active = false;
        }
        else if (thing.Components.Any(static part => part is Coins or PickupSpawn or RoadTreat)) thing.Active = false;
    }
}
