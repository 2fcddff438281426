/*
 * Keeps spare coins in a queue so that a coin is copied from PropCoin only when none is left.
 * InitCoin fills the queue over several frames, GetCoin takes from it, and PutbackCoin hides a
 * coin and queues it again.
 */
namespace Scamper.Game.MapFlow;

/// <summary>The coins of hand-built roads.</summary>
public sealed partial class AssetManager
{
    const int CoinsInAFrame = 30;

    public Template? PropCoin;
    public int PreLoadCoinNum = 200;

    readonly Queue<SceneObject> coinList = new();
    SceneObject? CoinsTR;

    IEnumerator<Wait> InitCoin()
    {
        CoinsTR = new("Coins") { Parent = Owner };
        for (var i = 0; i < PreLoadCoinNum && PropCoin is not null; i++)
        {
            PutbackCoin(PropCoin.CopyTo(initLocation));
            if (i % CoinsInAFrame == 0) yield return Wait.Frame;
        }
        yield return Wait.Frame;
    }

    /// <summary>A coin, switched on; none where the game has no coins.</summary>
    public SceneObject? GetCoin()
    {
        while (coinList.TryDequeue(out var coin))
        {
            // A coin destroyed while it was queued is dropped, and the next one is tried.
            if (!coin.Alive()) continue;
            coin.Active = true;
            return coin;
        }
        return PropCoin?.Copy(CoinsTR);
    }

    public void PutbackCoin(SceneObject? coin)
    {
        // A coin queued twice would be handed out to two places.
        if (!coin.Alive() || coinList.Contains(coin)) return;
        coin.Name = "coin";
        coin.Active = false;
        coin.Position = initLocation;
        if (CoinsTR.Alive()) coin.Parent = CoinsTR;
        coinList.Enqueue(coin);
    }
}
