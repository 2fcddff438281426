using Scamper.Game.Bridge;
using Scamper.Game.LevelData;
using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>Takes the runner along a curve of its own, through the objects below it, and leaves him in a lane.</summary>
public sealed class RoadSplineTrigger : StoredRoadTrigger
{
    /// <summary>How long the curve takes at a speed of 1.</summary>
    public float Duration = 10;
    public float speed = 1;

    /// <summary>The lane in which the curve ends.</summary>
    public int trackId;

    float left;

    protected override void Meet(PlayerControl runner)
    {
        if (speed <= 0 || Owner.Children.Count < 2)
        {
            EngineLog.Error($"{Owner} leads nowhere: it has a speed of {speed} and {Owner.Children.Count} nodes");
            return;
        }
        var curve = Owner.GetOrAdd<SplineController>();
        curve.SplineRoot = Owner;
        curve.OrientationMode = eOrientationMode.TANGENT;
        curve.AutoClose = false;
        curve.HideOnExecute = false;
        left = curve.Duration = Duration / speed;
        runner.Lanes.LockShiftPath(0);
        runner.Lanes.curOffX = 0;
        runner.Course.SetSplineController(true, curve);
    }

    protected override void OnUpdate()
    {
        if (left > 0 && Master.gameState == GameState.Running && (left -= Clock.Delta) <= 0) Release();
    }

    /// <summary>The road can be released before the runner has reached the end of the curve.</summary>
    protected override void OnDisabled()
    {
        if (left > 0) Release();
    }

    void Release()
    {
        left = 0;
        // A runner who was revived meanwhile has already left the curve.
        if (PlayerControl.self is not { } runner || !runner.Lanes.IsLockShift()) return;
        runner.Lanes.UnlockShift();
        runner.Lanes.Enter(trackId);
        runner.Course.SetSplineController(false, null);
    }

    public RoadSplineData Serialize() => VolumeForm.Store(Owner, new RoadSplineData
    {
        splineNodesPos = [.. Owner.Children.Select(node => node.LocalPosition)],
        splineNodesRot = [.. Owner.Children.Select(node => node.LocalRotation)],
        speed = speed,
        trackId = trackId,
    });

    public void Deserialize(RoadSplineData data)
    {
        speed = data.speed;
        trackId = data.trackId;
        Place(data);
        Owner.DestroyChildren();
        var nodes = (data.splineNodesPos ?? []).Zip(data.splineNodesRot ?? []);
        foreach (var (position, rotation) in nodes)
            Owner.AddChild(SplineController.NodeName(Owner.Children.Count + 1)).SetLocalPose(position, rotation);
    }
}
