/*
 * Feeds road maps from the project's content to the checks and reads their complaints from the
 * error list of the test game. Each test alters only a copy of the map in memory, so the map as
 * read still supplies the line numbers for the expected messages. The game must exist before a
 * check runs, because it collects what is logged.
 */
using Scamper.Game;
using Scamper.Studio;
using Scamper.Studio.Maps;

namespace Scamper.Tests;

/// <summary>The content check names the line of what a road begins and does not end, and of what stands in the way of a take-off.</summary>
public sealed class StretchCheckTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("1_14", "Tiger", "EndRide", "a ride")]
    [InlineData("1_13", "Giant", "EndGiant", "a giant's walk")]
    [InlineData("1_9", "CameraFar", "CameraBack", "a moved camera")]
    [InlineData("4_10", "CameraNear", "CameraBack", "a moved camera")]
    [InlineData("1_43", "TutorialStart", "TutorialEnd", "a lesson")]
    public void AStretchWithoutItsEndIsNamed(string road, string start, string end, string what)
    {
        var map = Read(road);
        // The whole map runs beside the cut one, so the single error also proves that a stretch
        // with its end stays unnamed.
        StretchCheck.Run([map, map with { Things = [.. map.Things.Where(thing => thing.Name != end)] }]);
        Assert.Equal($"Road_{road}, line {map.Things.First(thing => thing.Name == start).Line}: here begins {what} that has no end",
            Assert.Single(game.Errors));
    }

    [Fact]
    public void CoinsBesideTheGiantsLaneAreNamed()
    {
        var map = Read("1_13");
        StretchCheck.Run([map]);
        Assert.Empty(game.Errors);

        // Moving the end to the end of the road lengthens the walk until it passes coins that the
        // real walk does not reach.
        StretchCheck.Run([map with { Things = [.. map.Things.Select(thing => thing.Name == "EndGiant" ? thing with { Along = map.Length } : thing)] }]);
        Assert.Contains(game.Errors, error => error.EndsWith("there are coins beside the lane of the giant from line 14", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData("Dash", 5, true)]
    [InlineData("Dash", 24, false)]
    [InlineData("HighJump", 5, false)]
    [InlineData("HighJump", 11, true)]
    [InlineData("Monkey", 25, true)]
    public void ATakeOffIntoAnObstacleIsNamed(string thing, int rowsBefore, bool isHit)
    {
        var map = Read("1_15");
        var (row, along) = map.Rows.First(each => each.Row.Lanes[1][1] == '-');
        TakeOffCheck.Run([map with { Things = [new(thing, 7, along - rowsBefore * MapRow.Length)] }]);
        Assert.Equal(isHit,
            game.Errors.Contains($"Road_1_15, line {row.Line}: what stands there in obstacle plan 1 is in the way of those who take off in line 7"));
    }

    [Fact]
    public void AMushroomThatThrowsHimOffABentRoadIsNamed()
    {
        var map = Read("4_2");
        FlightCheck.Run([map]);
        Assert.Empty(game.Errors);

        // Every stretch is bent, so the mushroom is on a turning road wherever it stands.
        FlightCheck.Run([map with { Stretches = [.. map.Stretches.Select(stretch => stretch with { Turn = 20 })] }]);
        var row = map.Rows.First(each => each.Row.Lanes[1][1] == '*').Row;
        Assert.Contains($"Road_4_2, line {row.Line}: what stands there in obstacle plan 1 throws the runner straight on where the road turns", game.Errors);
    }

    [Theory]
    [InlineData(950, 0)]
    [InlineData(400, 1)]
    public void AFlyerPickupInSightOfTheNextRoadIsNamed(float beforeEnd, int errors)
    {
        var map = Read("1_2");
        TakeOffCheck.Run([map with { Things = [new("Flyer", 7, map.Length - beforeEnd)] }]);
        Assert.Equal(errors, game.Errors.Count(error => error.StartsWith("Road_1_2, line 7: a flyer's pickup", StringComparison.Ordinal)));
    }

    /// <summary>
    /// The first character picks the folder, so 1_14 is read from scene1 and a scene number can
    /// have only one digit.
    /// </summary>
    static RoadMap Read(string road) => RoadMapReader.Read(Path.Combine(Launch.Home, "content", "maps", $"scene{road[0]}", $"Road_{road}.txt"));
}
