/*
 * Follows a runner through whole countries and checks the order of the roads, the change of sky
 * and haze, what the pool keeps, and what an early exit leaves behind. Each test makes its own
 * Journey, which boots the game with two ordinary roads per country and collects the entered roads
 * as "scene_number". Tests compare that list with an expected string, or hang a check on Watch,
 * which runs after every frame and so catches jumps that a look at the end would miss.
 */
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;

namespace Scamper.Tests;

public sealed class ThemeChangeTests
{
    /// <summary>
    /// Two ordinary roads, then the roads that lead out. Town stops short of its last one because
    /// that depends on the goal: 2_92 before the snow, 2_91 before the mountains.
    /// </summary>
    const string Forest = "1_0 1_0 1_90 1_93 1_91", Town = "2_0 2_0 2_90 2_93", Snow = "4_11 4_0 4_90 4_93 4_91";

    /// <summary>The first journey leaves the mountains out and the second has them. Sky and light never jump, and are a country's own on its roads.</summary>
    [Fact]
    public void TwoRoundsLeadThroughAllCountries()
    {
        using var journey = new Journey();
        var (countries, haze) = (Scenes.FindComponent<Landscape>()!.Countries, Atmosphere.Current.Haze);
        journey.Watch = () =>
        {
            // Compared with the frame before, not with a goal, so that a slow fade passes and a
            // sudden change fails.
            Assert.Equal(haze.B, Atmosphere.Current.Haze.B, 0.01f);
            haze = Atmosphere.Current.Haze;
            if (journey.Roads is not [.., [_, _, '9', '0'] road]) return;
            // The first character of the road name gives the country: "2_90" leads to index 1.
            var country = countries[road[0] - '1'];
            Assert.Equal(country.Haze.B, haze.B, 0.001f);
            Assert.Equal([country], countries.Where(each => each.Horizon.Active));
        };
        Assert.Equal($"{Forest} {Town} 2_92 {Snow} {Forest} {Town} 2_91 3_0 3_0 3_90 3_93 3_91 4_11", journey.Run(31));
        Assert.Equal((2, 2), (ThemeChange.PlayFlyTimer, journey.Chain.totalMapCount));
        Assert.Empty(journey.Errors);
    }

    [Fact]
    public void LaterJourneysHaveTheMountainsHalfTheTime()
    {
        using var journey = new Journey(Theme.Town);
        // The count that two full rounds end with; from here on the choice is left to chance.
        ThemeChange.PlayFlyTimer = 2;
        // The theme is put back to the town before every draw, so that each one is the same
        // decision. ToList makes the draws happen once; a lazy query would draw anew for each
        // assertion below.
        var themes = Enumerable.Range(0, 60).Select(_ =>
        {
            journey.Chain.themeId = Theme.Town;
            SceneLoadManager.self!.ChangeScene(Theme.Mountains);
            return journey.Chain.themeId;
        }).ToList();
        // An even chance gives about 30 of 60; the 12 to either side leave room for luck.
        Assert.InRange(themes.Count(theme => theme == Theme.Mountains), 18, 42);
        Assert.DoesNotContain(Theme.Town, themes);
    }

    [Fact]
    public void ASmallDeviceKeepsTheForestAndOneOtherCountry()
    {
        using var journey = new Journey(isSmallDevice: true);
        Assert.Equal([1], Pooled());
        // Five roads end the forest, so the town is pooled by then; five more end the town, and
        // the snow has taken its place.
        journey.Run(5);
        Assert.Equal([1, 2], Pooled());
        journey.Run(5);
        Assert.Equal([1, 4], Pooled());
        Assert.Empty(journey.Errors);

        // Counts a country by its one-digit roads only: Road_2_0 yields 2, while Road_2_90 and
        // Road_4_11 are passed over.
        static IEnumerable<int> Pooled() => (
            from road in AssetManager.self!.Owner.Children
            let parts = road.Name.Split('_')
            where parts is ["Road", "1" or "2" or "3" or "4", { Length: 1 }]
            select int.Parse(parts[1])).Distinct().Order();
    }

    /// <summary>He leaves while the reload is under way, when it has just ended, on the transition road, and with the door ahead of him.</summary>
    [Theory]
    [InlineData("loading")]
    [InlineData("loaded")]
    [InlineData("transition")]
    [InlineData("door")]
    public void LeavingLeavesNothingOfAThemeChange(string when)
    {
        using var journey = new Journey(Theme.Town, isSmallDevice: true);
        // Taken before anything has changed, as the haze that the new run must start with again.
        var haze = Atmosphere.Current.Haze;
        journey.Until(() => when switch
        {
            "loading" => SceneLoadManager.self!.isLoading,
            "loaded" => journey.Chain.ThemeChange.isShowTranslate,
            _ => journey.Roads.Contains(when == "door" ? "4_11" : "2_92"),
        });
        journey.StartAnew();
        // StartAnew has emptied the list, so these are the first two roads of the new run, in the
        // town again.
        Assert.Equal("2_0 2_0", journey.Run(2));
        Assert.Equal((Theme.Town, haze), (journey.Chain.themeId, Atmosphere.Current.Haze));
        Assert.Null(Scenes.FindComponent<ToySceneDoor>());
        Assert.Empty(journey.Errors);
    }

    [Theory]
    [InlineData(nameof(AssetManager.SceneTranslateList), "1_0 1_0 1_91 2_0 2_0 2_92 4_11 4_0 4_91 1_0 1_0 1_91 2_0")]
    [InlineData(nameof(AssetManager.TranslateMapList), "1_0 1_0 1_90 1_93 2_0 2_0 2_90 2_93 4_11 4_0 4_90 4_93 1_0 1_0 1_90 1_93 2_0")]
    public void TheJourneyGoesOnWithoutTheRoadsBetween(string list, string roads)
    {
        using var journey = new Journey(change: assets => (list[0] == 'S' ? assets.SceneTranslateList : assets.TranslateMapList).Clear());
        Assert.Equal(roads, journey.Run(roads.Split(' ').Length));
        // The route changes country four times, but leaves the forest twice, and three errors are
        // expected for it.
        Assert.Equal(3, journey.Errors.Count);
        Assert.All(journey.Errors, error => Assert.Contains(list, error));
    }

    [Fact]
    public void ASceneChangeRoadCanBeLaidOutOfTurn()
    {
        using var journey = new Journey();
        // The road that is next now has to become the current one, as the added road takes its
        // place as next.
        var (entered, count) = (journey.Chain.nextMap, journey.Chain.totalMapCount);
        journey.Chain.ThemeChange.AddTranslateMap(Theme.Town);
        var road = journey.Chain.nextMap!.Get<MapNode>()!;
        Assert.Equal((entered, count + 1, true), (journey.Chain.curMap, journey.Chain.totalMapCount, road.isSceneTranslate));
        Assert.StartsWith("Road_2_90", road.Owner.Name);
        Assert.InRange(Vector3.Distance(entered!.Get<MapNode>()!.EndPoint!.Position, road.StartPoint!.Position), 0, 0.01f);
    }

    /// <summary>It never jumps: not at a joint, not where the segment roads end, and not when the runner takes the second track.</summary>
    [Fact]
    public void TheDoorKeepsAheadUntilHeRunsThroughIt()
    {
        using var journey = new Journey(Theme.Snow);
        var (door, runner) = (Scenes.FindComponent<ToySceneDoor>()!, PlayerControl.self!);
        journey.Run(1);
        runner.MoveRight();
        var (place, tookSecondTrack) = (door.Owner.Position, false);
        journey.Watch = () =>
        {
            Assert.InRange(Vector3.Distance(place, door.Owner.Position), 0, 9);
            place = door.Owner.Position;
            tookSecondTrack |= journey.Chain.curGround is { roadID: 2 };
            // The distance is held on the first three roads only; from the fourth on he may catch
            // up.
            if (journey.Roads.Count < 4) Assert.InRange(Vector3.Distance(place, runner.Owner.Position), door.distance * 0.9f, door.distance * 1.02f);
        };
        journey.Until(() => Vector3.Distance(place, runner.Owner.Position) < 20);
        Assert.Equal(Snow, string.Join(' ', journey.Roads));
        Assert.True(tookSecondTrack);
        // The watch reads the door's place, so it has to go before the door does.
        journey.Watch = null;
        journey.Run(1);
        Assert.False(door.Alive());
    }

    [Fact]
    public void AFlightInTheMountainsGetsOnlyTheirOpenRoadsAndUsesNoRows()
    {
        using var journey = new Journey(Theme.Mountains);
        // A third row, for road 4. The pattern below admits only roads 1 to 3 after the first, so
        // this row would show up if the flight used it.
        journey.Chain.mapRandom.mapContentArrList[2].mapContents.Add(MapContent.Parse("A:4_0:160"));
        PlayerControl.self!.StartFly(50, 40, 40, 1);
        Assert.Matches("^3_0( 3_[123]){3}$", journey.Run(4));
        Assert.Equal((1, null), (journey.Chain.mapRandom.SceneMapId, journey.Chain.curMapConfig));
    }
}
