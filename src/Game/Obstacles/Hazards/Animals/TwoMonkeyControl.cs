using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>Two monkeys that carry something between them, against their forward direction. The runner slides under it.</summary>
public sealed class TwoMonkeyControl : ItemControl
{
    public override TriggerType? Asks => TriggerType.下滑;

    protected override Vector3 Heading => -Owner.Forward;

    protected override void Step()
    {
        Approach();
        Open(IsRunnerInvincible || PlayerControl.self is { FitsUnderBars: true });
    }

    protected override void OnEntered(Collider other)
    {
        if (other.IsRunner()) MobbleGameManager.Meta?.AddSlideObstacle();
    }
}
