using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>A coin on the road. A collected coin only hides; its row returns it to the pool.</summary>
public sealed class Coins : RoadTrigger
{
    /// <summary>The coin's worth in coins and in score.</summary>
    public int coinValue = 1;

    /// <summary>The part of it that spins.</summary>
    public SceneObject? goldTr;

    /// <summary>The model shown while coins count double.</summary>
    public SceneObject? xigua1_2;

    bool isMove2Player;

    /// <summary>Makes the coin fly to the runner without a magnet, from wherever it lies.</summary>
    public void StartMoveToPlayer() => isMove2Player = true;

    protected override void OnEnabled() => isMove2Player = false;

    protected override void OnUpdate()
    {
        if (xigua1_2.Alive()) xigua1_2.Active = DoubleCoin.Shows;
        if (goldTr.Alive()) CoinSpin.Turn(goldTr);
        if (PlayerControl.self is { } runner && (Magnet.IsOn ? Magnet.Reaches(Owner, runner.Owner) : isMove2Player)) Magnet.MoveToPlayer(Owner, runner);
    }

    protected override void Meet(PlayerControl runner)
    {
        ContinueCoinManager.PlayCoin();
        runner.effects.createAwardSpard();
        var amount = DoubleCoin.Of(coinValue);
        runner.AddCoin(amount);
        runner.AddScore(amount);
        Owner.Active = false;
    }
}
