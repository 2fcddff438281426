using Scamper.Game.LevelData;

namespace Scamper.Game.Tools;

/// <summary>Shows authors how a jump from here leads: the way of the feet, and that of the head.</summary>
public sealed class JumpLine : Component
{
    const float Longest = 5;

    public float jumpSpeed = 65, gravity = 300, runSpeed = 200, height = 8;

    protected override void OnUpdate()
    {
        if (Authoring.IsOn) GuidePen.Jump(Owner, jumpSpeed, gravity, runSpeed, height, Longest, floor: Owner.Position.Y);
    }
}
