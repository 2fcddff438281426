using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Obstacles;

/// <summary>A harmless animal that the runner kicks out of his way.</summary>
public abstract class KickableAnimal : ModelBorrower
{
    /// <summary>The animal as it flies away.</summary>
    public Template? monkeyPrefab;

    /// <summary>For the build group, after a revive.</summary>
    public void ResetStart() => Reset();

    protected override void OnEntered(Collider other)
    {
        if (!other.IsRunner() || PlayerControl.self is not { } runner) return;
        RecycleChild();
        Smashing.Smash(Owner);
        if (monkeyPrefab?.CopyTo(Owner.Position) is { } monkey)
        {
            monkey.Rotation = Owner.Rotation;
            monkey.Add<KickFlyaway>();
        }
        runner.KickObject();
        MusicManager.self?.PlayMonkeySound();
        if (MobbleGameManager.Meta is { } game) ReportKick(game);
    }

    protected virtual void ReportKick(MobbleGameInf game)
    {
        game.AttackObstacle(ItemType.Monkey);
        game.KickAnimal();
    }
}
