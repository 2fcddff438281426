using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>The treasure box that lies among the coins now and then.</summary>
public sealed class PuzzleItem : RoadItem
{
    public SceneObject? normalObj;

    protected override void OnCreated() => normalObj?.Active = true;

    protected override void GiveTo(PlayerControl runner)
    {
        runner.effects.createAwardSpard();
        MobbleGameManager.Meta?.PlayBoxAni();
    }
}
