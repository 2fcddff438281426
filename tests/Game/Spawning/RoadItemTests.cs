using Scamper.Game.Activities;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Spawning;

namespace Scamper.Tests;

/// <summary>What lies in the place of a coin now and then. The texts show a road as it lies there: "o" is a coin, "-" an empty place, and a letter
/// a thing from the table below.</summary>
public sealed class RoadItemTests
{
    static readonly Dictionary<char, string> Templates = new()
    {
        ['S'] = nameof(AssetManager.shoesPrefab),
        ['J'] = nameof(AssetManager.jewelPrefab),
        ['P'] = nameof(AssetManager.pineapplePrefab),
        ['B'] = nameof(AssetManager.bananaPrefab),
        ['L'] = nameof(AssetManager.lollipopPrefab),
        ['M'] = nameof(AssetManager.objSnowManPrefab),
        ['W'] = nameof(AssetManager.objWaterPrefab),
        ['F'] = nameof(AssetManager.objFertilizePrefab),
        ['D'] = nameof(AssetManager.puzzlePrefab),
    };

    public sealed class Thing : Component;

    static CoinRoad Make(string yes, params float[] rows)
    {
        var road = new CoinRoad(true, rows);
        foreach (var (letter, field) in Templates)
        {
            var thing = new SceneObject($"{letter}") { LocalPosition = new(0, -1000, 0) };
            thing.Add<Thing>();
            typeof(AssetManager).GetField(field)!.SetValue(road.Assets, new Template { Prototype = thing });
        }
        foreach (var question in yes.Split(' ')) Screens.Answers[question] = true;
        new SceneObject("Jewels").Add<JewelManager>();
        // Nobody comes to collect anything.
        Master.gameState = GameState.Pause;
        return road;
    }

    static string Lie(CoinRoad road)
    {
        road.Lay();
        var places = new string('-', road.Layout.coin!.Children.Sum(row => (int)row.Get<SplineController>()!.Duration)).ToCharArray();
        var start = road.Layout.coin.Children[0].Get<SplineController>()!.GetPointAtPercent(0).Z;
        foreach (var coin in road.Lying<Coins>()) Mark(coin, 'o');
        foreach (var thing in road.Lying<Thing>().Where(thing => thing.Owner.Position.Y > -100)) Mark(thing, thing.Owner.Name[0]);
        return new(places);

        void Mark(Component item, char letter) => places[(int)MathF.Round((item.Owner.Position.Z - start) / 10)] = letter;
    }

    static void OpenBox(CoinRoad road, float reach = 1000) => road.Layout.HideNormalCoins(road.Game.Place, reach);

    static void Clear(CoinRoad road)
    {
        road.Road.Active = false;
        road.Game.Step(2);
        road.Road.Active = true;
    }

    [Theory]
    [InlineData("", "ooooooo")]
    [InlineData("IsDropBox", "oooDooo")]
    [InlineData("IsShowSnowMan", "Mooooooo")]
    [InlineData("IsShowSnowMan IsShowWater", "MWoooooo")]
    [InlineData("IsShowWater IsShowFertilize", "Woooooo")]
    [InlineData("IsShowFertilize IsDropBox", "FooDooo")]
    [InlineData("IsCurShoesCanShowOnce", "SSSSSSSS")]
    public void ARowGetsWhatTheScreensAskFor(string yes, string expected)
    {
        using var road = Make(yes, expected.Length);
        Assert.Equal(expected, Lie(road));
    }

    [Fact]
    public void NoCoinLiesBeforeASnowman()
    {
        using var road = Make("IsShowSnowMan", 3, 3, 3);
        HashSet<string> seen = [];
        for (var i = 0; i < 30; i++)
        {
            seen.Add(Lie(road));
            Clear(road);
        }
        Assert.Equal(["------Moo", "---Mooooo", "Moooooooo"], seen.Order(StringComparer.Ordinal));
        // The snowman is always the same.
        Assert.Equal(Templates.Count + 1, Scenes.FindAll<Thing>(true).Count);
        Assert.Equal(Templates.Count, Scenes.FindAll<Thing>().Count);
    }

    [Fact]
    public void FruitComesAfterManyCoinsAndTakesNobodysPlace()
    {
        using var road = Make("IsShowSnowMan", 6);
        var places = JewelManager.instance!;
        (places.PineappleCount, places.BananaCount, places.LollipopCount) = (320, 500, 719);
        Assert.Equal("PBLMoo", Lie(road));
        Assert.Equal((6, 5, 4), (places.PineappleCount, places.BananaCount, places.LollipopCount));
    }

    [Fact]
    public void JewelsComeWhileTodayHasAny()
    {
        using var road = Make("", 40);
        var places = JewelManager.instance!;
        places.jewelItems = [new() { mType = JewelType.REDJEWEL, mRate = 40, mLimit = 2, mTodayCount = 2 }, new() { mType = JewelType.PEARL, mRate = 0 }];
        Assert.Equal(JewelType.PEARL, places.GetRandomItem());
        places.CoinCount = 9;
        var lying = Lie(road);
        Assert.StartsWith("J", lying);
        Assert.All(lying.Split('J')[1..^1], coins => Assert.InRange(coins.Length, 4, 8));
        Clear(road);
        places.jewelItems[1].mLimit = 1;
        places.jewelItems[1].mTodayCount = 1;
        Assert.Equal(JewelType.NONE, places.GetRandomItem());
        Assert.DoesNotContain('J', Lie(road));
        Assert.Equal(Templates.Count, Scenes.FindAll<Thing>().Count);
    }

    [Fact]
    public void ABoxTakesAwayWhatLiesNowWithinItsReachAndNothingElse()
    {
        using var road = Make("IsDropBox", 5);
        Lie(road);
        OpenBox(road, 125);
        Assert.Equal(2, road.Lying<Coins>().Count);
        OpenBox(road);
        Assert.Empty(road.Lying<Coins>());
        Clear(road);
        // By now the coins may lie on another road.
        var elsewhere = road.Assets.GetCoin()!;
        OpenBox(road);
        Assert.True(elsewhere.Active);
    }

    [Fact]
    public void ACoinBoxLeavesACollectedPickupOnTheRoadThatHasItNow()
    {
        using var road = Make("IsDropBox", 5);
        var pool = SpawnManager.Instance!;
        SceneObject? treasure = null;
        pool.Lent += (lent, _) => treasure = lent;
        Lie(road);
        pool.PutbackSpawnObject(treasure!);
        var elsewhere = road.Assets.CreatePuzzle()!;

        OpenBox(road);

        Assert.Equal((treasure, true), (elsewhere, elsewhere.Active));
    }
}
