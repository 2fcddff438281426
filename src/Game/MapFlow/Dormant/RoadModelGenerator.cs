using Scamper.Game.Tools;
using Scamper.Game.Track;

namespace Scamper.Game.MapFlow.Dormant;

/// <summary>On the root of a road's template: builds the road from the segment that the template has inside, as soon as it is copied.</summary>
public sealed class RoadModelGenerator : Component
{
    const string Model = "model";

    public bool isCreated { get; private set; }

    protected override void OnCreated()
    {
        if (!Authoring.IsOn) CreateRoadModel();
    }

    public void CreateRoadModel()
    {
        if (isCreated) return;
        isCreated = true;
        var behavior = Owner.GetBelow<SegmentGeneratorEditorBehavior>(inactiveToo: true);
        // Parents are created first, so the child may not have decoded its data yet.
        behavior?.Init();
        if (behavior?.segmentGenerator is not { } segment) return;
        Owner.FindPath(Model)?.DestroyNow();
        var place = behavior.Owner;
        var model = Owner.AddChild(Model);
        model.SetLocalPose(place.LocalPosition, place.LocalRotation, place.LocalScale);
        RoadModelConfig.CreateChunkFromSegmentGenerators(segment, Owner, model);
        if (Authoring.IsOn) place.Active = false;
        else place.DestroyNow();
    }

    /// <summary>For authors: takes the model down, so that the segment can be edited again.</summary>
    public void DeleteRoadMode()
    {
        if (!Authoring.IsOn || Owner.GetBelow<SegmentGeneratorEditorBehavior>(inactiveToo: true) is not { } behavior) return;
        isCreated = false;
        if (Owner.Get<Obstacles.Obstacles>() is { } plans)
        {
            foreach (var plan in plans.obstacle.Concat(plans.build)) plan.DestroyNow();
            plans.DestroyNow();
        }
        foreach (var name in (ReadOnlySpan<string>)[Model, "start", "Point_A", "Point_B"]) Owner.FindPath(name)?.DestroyNow();
        Owner.Get<Ground>()?.DestroyNow();
        Owner.Get<Spline>()?.DestroyNow();
        behavior.Owner.Active = true;
    }
}
