/*
 * Checks how the coins of a road are laid, collected, counted and drawn in. Most tests build a
 * CoinRoad with the rows they need, lay the coins through it, let the game run for a time worked
 * out from the speed, and then compare the runner's PlayCoin with the coins still lying. The road
 * owns the game, so its disposal at the end of a test also ends that game. The last test uses the
 * road only for its clock.
 */
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Spawning;

namespace Scamper.Tests;

public sealed class CoinTests
{
    [Theory]
    [InlineData(450, 1 / 60f)]
    [InlineData(450, 1 / 15f)]
    [InlineData(300, 1 / 30f)]
    public void NoCoinIsRunThroughAndNoneCountsTwice(float speed, float frame)
    {
        using var road = new CoinRoad(false, 50);
        road.Lay();
        (road.Runner.speed, road.Runner.curSpeed) = (speed / 2, speed);
        // At 450 a second and 15 frames a second the runner moves 30 a frame, three coin gaps at
        // once. The last coin lies 590 ahead, so a run of 700 passes them all.
        road.Game.Run(700 / speed, frame);
        Assert.Equal((50, 50), (road.Runner.PlayCoin, (int)road.Runner.Score));
        Assert.Empty(road.Lying<Coins>());
    }

    /// <summary>The coins of a road come a second after it. One that is taken out and laid again before that still has them once.</summary>
    [Fact]
    public void ARoadThatIsSoonLaidAgainHasItsCoinsOnce()
    {
        using var road = new CoinRoad(false, 6);
        Master.gameState = GameState.Pause;
        var node = road.Road.Get<MapNode>()!;
        node.Open(null);
        road.Game.Run(0.5f);
        node.Close();
        node.Open(null);
        road.Game.Run(0.7f);
        // By now 1.2 s have gone by since the first opening but only 0.7 s since the second, so
        // coins here would come from the laying that Close had to cancel.
        Assert.Empty(road.Lying<Coins>());
        road.Game.Run(0.5f);
        Assert.Equal(6, road.Lying<Coins>().Count);
    }

    [Fact]
    public void RowsHaveAsManyCoinsAsTheirPathsSay()
    {
        // The duration is cut to a whole number: 5.9, 3 and 1 give 5 + 3 + 1 = 9 coins, although
        // the shortest path still has two nodes.
        using var road = new CoinRoad(false, 5.9f, 3, 1);
        for (var turn = 0; turn < 3; turn++)
        {
            road.Lay();
            var start = road.Lying<Coins>()[0].Owner.Position.Z;
            Assert.Equal([0, 10, 20, 30, 40, 50, 60, 70, 80], road.Lying<Coins>().Select(coin => MathF.Round(coin.Owner.Position.Z - start)));
            road.Road.Active = false;
            Assert.Empty(road.Lying<Coins>());
            road.Road.Active = true;
        }
        // Inactive coins are counted too, so three layings have to reuse the same nine objects.
        Assert.Equal(9, Scenes.FindAll<Coins>(true).Count);
        Assert.Empty(road.Game.Errors);
    }

    [Theory]
    [InlineData(false, false, 10)]
    [InlineData(true, false, 10)]
    [InlineData(true, true, 20)]
    public void CoinsCountDoubleWhileTheScreensSaySo(bool screens, bool doubled, int expected)
    {
        using var road = new CoinRoad(screens, 2);
        if (doubled) Screens.Answers["IsPlaytimeDoubleCoin"] = true;
        road.Lay();
        road.Lying<Coins>()[0].coinValue = 10;
        // With the second coin off, only the one worth 10 is collected, which makes 10, or 20 when
        // doubled.
        road.Lying<Coins>()[1].Owner.Active = false;
        var score = road.Runner.Score;
        road.Game.Run(1.5f);
        Assert.Equal(expected, road.Runner.PlayCoin);
        Assert.True(road.Runner.Score >= score + expected);
    }

    [Theory]
    [InlineData(80)]
    [InlineData(160)]
    public void TheMagnetBringsCoinsFromAllLanes(float speed)
    {
        using var road = new CoinRoad(true, 20);
        Screens.Answers["IsMagnet"] = true;
        road.Lay();
        road.Runner.curSpeed = speed;
        foreach (var coin in road.Lying<Coins>()) coin.Owner.Position += new Vector3(15, 0, 0);
        // The first one lies just out of reach.
        road.Lying<Coins>()[0].Owner.Position = road.Game.Place + new Vector3(0, 0, 110);
        road.Game.Step();
        // Nothing may have been drawn nearer than 95 after one step.
        Assert.Equal(20, road.Lying<Coins>().Count(coin => coin.Owner.Position.Z > road.Game.Place.Z + 95));
        road.Game.Run(400 / speed);
        Assert.Equal(20, road.Runner.PlayCoin);
    }

    [Fact]
    public void ARowWithAVolumeFliesToWhoeverEntersIt()
    {
        using var road = new CoinRoad(false, 8, 3);
        var row = road.Layout.coin!.Children[0];
        // The volume sits on the row object itself, 20 ahead, while the path keeps its offset from
        // it, so the runner enters the volume long before he reaches a coin.
        row.Position = road.Game.Place with { Z = road.Game.Place.Z + 20 };
        row.Add<AbsorbCoinsTrigger>();
        var volume = row.Add<BoxCollider>();
        (volume.IsTrigger, volume.Size) = (true, new(40, 40, 2));
        road.Lay();
        road.Game.Run(0.8f);
        // Nobody has come as far as the coins lay. Those of the other row lie still.
        Assert.Equal(8, road.Runner.PlayCoin);
        Assert.Equal(3, road.Lying<Coins>().Count);
    }

    [Fact]
    public void EachCoinShowsASparkForItsTime()
    {
        using var road = new CoinRoad(false, 3);
        road.Lay();
        road.Runner.curSpeed = 100;
        List<int> shown = [];
        for (var i = 0; i < 120; i++)
        {
            road.Game.Step();
            shown.Add(Scenes.FindAll<CoinEffect>().Count);
        }
        // The first one burns as long as the last: half a second.
        Assert.Equal(3, shown.Max());
        // Each frame adds the number of sparks it shows, so the sum of 84 to 93 means 28 to 31
        // frames for each of the three.
        Assert.InRange(shown.Sum(), 3 * 28, 3 * 31);
        Assert.Equal(0, shown[^1]);
    }

    [Fact]
    public void ARowClimbsTheScaleUntilItIsLeft()
    {
        using var road = new CoinRoad(false, 2);
        var row = new SceneObject("Row").Add<ContinueCoinManager>();
        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 6, 5, 4, 3, 2, 1, 2], Enumerable.Range(0, 14).Select(_ => row.Count()));
        // A pause of 0.9 s keeps the place on the scale, and 1.1 s starts it again at 1.
        road.Game.Run(0.9f);
        Assert.Equal(3, row.Count());
        road.Game.Run(1.1f);
        Assert.Equal(1, row.Count());
    }
}
