namespace Scamper.Game.Tools;

/// <summary>Shows authors how a jump from here leads: the way of the feet, and that of the head.</summary>
public sealed class JumpLine : Component
{
    const float Step = 0.01f, Longest = 5;

    public float jumpSpeed = 65, gravity = 300, runSpeed = 200, height = 8;

    protected override void OnUpdate()
    {
        if (!Authoring.IsOn) return;
        Vector3 feet = Owner.Position, head = Owner.Up * height;
        for (var time = Step; time <= Longest; time += Step)
        {
            var next = feet + (Owner.Up * (jumpSpeed - gravity * time / 2) + Owner.Forward * runSpeed) * Step;
            DebugLines.Line(feet, next, new(1, 0, 0));
            DebugLines.Line(feet + head, next + head, new(1, 1, 0));
            if (next.Y <= Owner.Position.Y) return;
            feet = next;
        }
    }
}
