namespace Scamper.Game.MapFlow;

/// <summary>The pool of the coins of template roads.</summary>
/// <param name="CoinsTR">The parent of all coins, idle or not.</param>
sealed class CoinPool(SceneObject CoinsTR)
{
    readonly Queue<SceneObject> coinList = new();

    /// <summary>Takes an idle coin and switches it on; where there is none, copies the template.</summary>
    public SceneObject? Take(Template? template)
    {
        while (coinList.TryDequeue(out var coin))
        {
            if (!coin.Alive()) continue;
            coin.Active = true;
            return coin;
        }
        return template?.Copy(CoinsTR);
    }

    public void Put(SceneObject? coin)
    {
        if (!coin.Alive() || coinList.Contains(coin)) return;
        coin.Name = "coin";
        coin.Active = false;
        coin.Position = AssetManager.initLocation;
        if (CoinsTR.Alive()) coin.Parent = CoinsTR;
        coinList.Enqueue(coin);
    }
}
