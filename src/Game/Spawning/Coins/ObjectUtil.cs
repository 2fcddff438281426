using Scamper.Game.MapFlow;

namespace Scamper.Game.Spawning;

/// <summary>Lays the coins of a template road each time that the road is used, and takes them back when it has been passed.</summary>
public sealed partial class ObjectUtil : Component
{
    /// <summary>Holds the rows. Each is a path whose duration is the number of its coins.</summary>
    public SceneObject? coin;

    /// <summary>An object that is switched on whenever the road is.</summary>
    public SceneObject? other;

    SplineController[] coinControllers = [];
    int nextRow = int.MaxValue;

    readonly List<SceneObject> coins = [];

    // The pickups that a coin box takes away with the coins. One that was collected may lie on another road by then.
    readonly List<SpawnLease> normalShowCoins = [];

    protected override void OnCreated()
    {
        if (coin.Alive()) coinControllers = [.. coin.Children.Select(row => row.Get<SplineController>()).OfType<SplineController>()];
        if (skill.Alive()) item_pos = [.. skill.Children];
    }

    protected override void OnEnabled()
    {
        if (other.Alive()) other.Active = true;
    }

    /// <summary>Lays the first row at once, and each other one a frame later.</summary>
    public void ShowCoins()
    {
        if (coinControllers.Length == 0) return;
        DrawItems();
        nextRow = 0;
        LayRow(nextRow++);
    }

    protected override void OnUpdate()
    {
        if (nextRow < coinControllers.Length) LayRow(nextRow++);
    }

    /// <summary>Hides the road's coins, for a coin box to show its own.</summary>
    public void HideNormalCoins()
    {
        foreach (var laid in coins) laid.Active = false;
        foreach (var item in normalShowCoins) SpawnManager.Instance?.Leased(item)?.Active = false;
    }

    void LayRow(int row)
    {
        var path = coinControllers[row];
        path.Setup();
        var absorber = path.Owner.Get<AbsorbCoinsTrigger>();
        for (var i = 0; i < path.CoinCount; i++)
        {
            var (point, rotation) = path.CoinPose(i);
            if (!LayItem(row, isMiddle: i == path.CoinCount / 2, point)) LayCoin(point, rotation, absorber);
            CountPlace();
        }
    }

    void LayCoin(Vector3 point, Quaternion rotation, AbsorbCoinsTrigger? absorber)
    {
        if (AssetManager.self!.GetCoin() is not { } laid) return;
        laid.SetPose(point, rotation);
        coins.Add(laid);
        if (laid.Get<Coins>() is { } each) absorber?.AddCoins(each);
    }

    protected override void OnDisabled()
    {
        nextRow = int.MaxValue;
        foreach (var laid in coins) AssetManager.self?.PutbackCoin(laid);
        coins.Clear();
        normalShowCoins.Clear();
        foreach (var item in borrowedItems) SpawnManager.Instance?.Putback(item);
        borrowedItems.Clear();
    }
}
