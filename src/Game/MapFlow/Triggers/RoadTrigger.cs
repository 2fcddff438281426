using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>A trigger on a road at which something happens to the runner.</summary>
public abstract class RoadTrigger : Component
{
    /// <summary>The name by which the map chain knows the road, for a trigger directly below the road's root.</summary>
    protected string Road => Owner.Parent!.Name;

    protected abstract void Meet(PlayerControl runner);

    protected override void OnEntered(Collider other)
    {
        if (other.IsRunner() && PlayerControl.self is { } runner) Meet(runner);
    }

    /// <summary>Gives the runner the heading and the middle lane of a place, and puts him onto a path, or lets him run freely.</summary>
    internal static void Lead(PlayerControl runner, SceneObject place, SplineController? path)
    {
        runner.Owner.Rotation = place.Rotation;
        if (path.Alive()) path.Owner.Active = true;
        runner.Course.SetSplineController(path.Alive(), path);
        runner.Course.AdjustPlayerPos(place.Position);
    }
}
