using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>A trigger on a row of coins, which makes the whole row fly to the runner.</summary>
public sealed class AbsorbCoinsTrigger : Component
{
    readonly List<Coins> coinList = [];
    bool isTriggered;

    /// <summary>Adds a coin of the row, each time that it is laid.</summary>
    public void AddCoins(Coins coin) => coinList.Add(coin);

    protected override void OnEnabled()
    {
        coinList.Clear();
        isTriggered = false;
    }

    protected override void OnEntered(Collider other)
    {
        if (isTriggered || !other.IsRunner()) return;
        isTriggered = true;
        foreach (var coin in coinList) coin.StartMoveToPlayer();
        coinList.Clear();
    }
}
