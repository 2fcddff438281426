using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>The box of an activity, of which the runner can take one in a run.</summary>
public sealed class ActivityTrigger : RoadItem
{
    /// <summary>The chance, in percent, that a contact takes it.</summary>
    public int prob = 100;

    public void activeActivity()
    {
        PlayerControl.self?.canGetActTreature = false;
        ShowChild(false);
        MobbleGameManager.Meta?.activtyActivity();
    }

    protected override bool IsPresent() => PlayerControl.self is null or { canGetActTreature: true, isShowBox: true };

    protected override bool Ignores(PlayerControl runner) => prob < Dice.Range(0, 101);

    protected override void GiveTo(PlayerControl runner) => activeActivity();

    protected override void OnUpdate()
    {
        if (IsOffered && PlayerControl.self is { canGetActTreature: false }) ShowChild(false);
    }
}
