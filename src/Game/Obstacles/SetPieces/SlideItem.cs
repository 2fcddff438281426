using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>A solid bar that opens for a runner who slides. On a path nothing solid stops him, so there it is always a trigger.</summary>
public sealed class SlideItem : Hazard
{
    /// <summary>Whether it stands on a path, and kills a runner who enters it upright.</summary>
    public bool isSpline;

    public override TriggerType? Asks => TriggerType.下滑;

    protected override void Step() =>
        Open(PlayerControl.self is { Course.characterState: CharacterState.旧版道路引导线模式 } or { FitsUnderBars: true } or { invincible: true });

    protected override void OnEntered(Collider other)
    {
        if (!other.IsRunner() || PlayerControl.self is not { } runner) return;
        if (!isSpline || runner.FitsUnderBars) MobbleGameManager.Meta?.AddSlideObstacle();
        else if (!runner.invincible && !runner.Contacts.BreakShield(Smashing.WholeOf(Owner))) runner.SetDead(DeadMode.Hithead);
    }
}
