using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>A floor that holds only a runner who jumps onto it: it is solid from a jump until he has left it.</summary>
public sealed class DownDeadTrigger : Component
{
    /// <summary>The runner's capsule still rests on the floor when its middle is this far beyond the edge.</summary>
    const float Overhang = 2;

    BoxCollider? floor;

    protected override void OnEnabled()
    {
        floor = Owner.Get<BoxCollider>();
        floor?.IsTrigger = true;
    }

    protected override void OnUpdate()
    {
        if (floor is null || PlayerControl.self is not { } runner) return;
        floor.IsTrigger = !runner.Steps.isJump && (floor.IsTrigger || !IsBelow(runner.Owner.Position));
    }

    bool IsBelow(Vector3 place)
    {
        var beyond = Vector3.Abs(Owner.ToLocal(place) - floor!.Centre) - floor.Size / 2;
        return beyond.X < Overhang && beyond.Z < Overhang;
    }
}
