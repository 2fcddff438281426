using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Tests;

/// <summary>A straight road with rows of coins in its middle lane.</summary>
sealed class CoinRoad : IDisposable
{
    /// <param name="rows">How many coins each row has, as its path says it. The first row begins 100 ahead of the runner;
    /// all follow one another, 10 for each coin.</param>
    public CoinRoad(bool screens, params float[] rows)
    {
        Game = new(screens);
        new SceneObject("SpawnManager").Add<SpawnManager>();
        // Without a road to load: the test has its own.
        var assets = new SceneObject("Assets") { Active = false };
        Assets = assets.Add<AssetManager>();
        Assets.Enabled = false;
        assets.Active = true;
        Assets.PropCoin = Content.Load<Template>("收集物/金币");

        Road = new("Road") { Active = false };
        Road.Add<MapNode>();
        Layout = Road.Add<ObjectUtil>();
        Layout.coin = new("Rows") { Parent = Road };
        var at = Game.Place.Z + 100;
        foreach (var duration in rows) at = AddRow(duration, at);
        Road.Active = true;
    }

    public RunningGame Game { get; }
    public AssetManager Assets { get; }
    public SceneObject Road { get; }
    public ObjectUtil Layout { get; }
    public PlayerControl Runner => Game.Runner;

    /// <summary>What lies on the road, from the first thing on.</summary>
    public List<T> Lying<T>() where T : Component => [.. Scenes.FindAll<T>().OrderBy(item => item.Owner.Position.Z)];

    public void Lay()
    {
        Layout.ShowCoins();
        Game.Step(Layout.coin!.Children.Count);
    }

    float AddRow(float duration, float start)
    {
        var row = new SceneObject("Row") { Parent = Layout.coin };
        var path = row.Add<SplineController>();
        (path.Duration, path.AutoClose, path.SplineRoot) = (duration, false, new("Nodes") { Parent = row });
        var count = Math.Max(2, (int)duration);
        for (var i = 0; i < count; i++) _ = new SceneObject($"pivot{i:D2}") { LocalPosition = new(0, 5, start + i * 10), Parent = path.SplineRoot };
        return start + count * 10;
    }

    public void Dispose() => Game.Dispose();
}
