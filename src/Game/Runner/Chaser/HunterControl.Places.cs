namespace Scamper.Game.Runner;

/// <summary>The chaser's position: a distance behind the runner along his trail.</summary>
public sealed partial class HunterControl
{
    /// <summary>The height above the ground at which the chaser appears.</summary>
    const float DropHeight = 5;

    /// <summary>How far ahead he looks to see where the road turns, and how fast he turns with it.</summary>
    const float LookAhead = 4, TurnRate = 10;

    readonly Trail trail = new();

    /// <summary>The distance behind the runner, along the road.</summary>
    float behind;

    /// <summary>Places the chaser behind the runner. False if the trail is still too short.</summary>
    bool SetStartPoint()
    {
        if (!trail.Find(maxDistance, out var place) || !trail.Find(maxDistance - LookAhead, out var next)) return false;
        behind = maxDistance;
        curOffX = Runner.Lanes.curOffX;
        Owner.Rotation = Maths.Look((next - place) with { Y = 0 });
        controller.Teleport((place + Owner.Right * curOffX) with { Y = Runner.Owner.Position.Y });
        if (FindGround(Owner, 50, 150, out var ground)) controller.Teleport(ground.Point + Maths.Up * DropHeight);
        return true;
    }

    /// <summary>Moves the chaser to his place on the trail, in his lane; his vertical motion is separate.</summary>
    void MoveAlongTrail(float rise)
    {
        if (!trail.Find(behind, out var place) || !trail.Find(MathF.Max(0, behind - LookAhead), out var next))
        {
            isStopRun = true;
            return;
        }
        Owner.Rotation = Maths.Lerp(Owner.Rotation, Maths.Look((next - place) with { Y = 0 }), Clock.Delta * TurnRate);
        controller.Move((place + Owner.Right * curOffX - Owner.Position) with { Y = rise });
    }

    /// <summary>Whether there is solid ground below an object.</summary>
    /// <param name="mustHave">Whether finding nothing at all counts as a gap, as a death zone does.</param>
    static bool HasGround(SceneObject who, bool mustHave) =>
        FindGround(who, 5, 100, out var ground) ? ground.Object is not { Tag: "Dead", Name: "DeadFall" } : !mustHave;

    static bool FindGround(SceneObject who, float above, float length, out RayHit ground) =>
        Physics.Ray(who.Position + Maths.Up * above, -Maths.Up, length, out ground, ~Layers.Mask("UI"), triggers: false, ignored: who);
}
