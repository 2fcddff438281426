/*
 * Exercises the advert module through its own calls against a simulated phone, covering daily
 * caps, site limits, broken server replies, saved state and long spells of failed loading. Most
 * tests build a server document with Pool, Document and With, pass the profile to Start, and then
 * request adverts or use Watch. Start restarts the game and lets the pools load, while the saved
 * counters and the cached document carry over from one Start to the next within a test. Time
 * passes only as the tests step it, so every wait is written out in seconds.
 */
using System.Text.Json.Nodes;
using Scamper.Game.Ads;
using Scamper.Game.Platform;
using Scamper.Phone;

namespace Scamper.Tests;

/// <summary>The advert module against the phone, without any screen.</summary>
public sealed class AdModuleTests : IDisposable
{
    /// <summary>
    /// Loading is the time a start needs to fill its pools. PlayFlag is the pause left after an
    /// advert, so that a refused request comes from the site's limit and not from the advert just
    /// closed.
    /// </summary>
    const float Loading = 2, PlayFlag = 3.1f;

    readonly TestGame game = TestGame.On(PhoneProfile.Default);

    static PhoneProfile Open => PhoneFiles.Packaged.Load("overseas");

    static bool HasVideo => LAdsAPI.hasReadyAd(-1, AdType.Video);

    public void Dispose() => game.Dispose();

    [Fact]
    public void UnitsPlayByTheirWorthAndTheirCapsHoldUntilTheNextDay()
    {
        var phone = WithPools(Pool(1, "cheap|1|1|5", "dear|1|2|40"));
        Start(phone);
        // The dear unit has the higher ECPM, 40 against 5, and two plays a day, so it comes first
        // both times.
        Assert.Equal(["dear", "dear"], [Watch(), Watch()]);
        Start(phone);
        // The restart did not clear the counters: dear has used its 2 plays and only cheap is
        // left, with 1.
        Assert.Equal("cheap", Watch());
        Assert.False(HasVideo || KRVSDKAssist.isAdsOpen(-1));
        Start(phone);
        Assert.False(HasVideo);

        game.Restart(phone);
        // The calendar moves on after the restart but before any frame runs, so the module meets
        // the new day as it starts.
        Clock.Calendar = () => HeadlessHost.FirstDay.AddDays(1);
        game.Run(Loading);
        Assert.Equal("dear", Watch());
        // Yesterday's counters have left the saved file, yet the day of the first start is still
        // known.
        Assert.DoesNotContain($"{HeadlessHost.FirstDay:yyyy-MM-dd}", File.ReadAllText(DataHelper.SAVER_PATH));
        Assert.Equal(HeadlessHost.FirstDay.Date, LAdsAPI.FirstInitTime);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void TurningTheDevicesClockStartsNoNewDay()
    {
        Start(WithPools(Pool(1, "only|1|1|5")));
        Watch();
        Clock.Calendar = () => HeadlessHost.FirstDay.AddDays(1);
        // The date changes while the game is running, and over two minutes later the used-up cap
        // still holds. In the test above the new day counted because the game had restarted.
        game.Run(130, 1);
        Assert.False(HasVideo);
    }

    [Theory]
    [InlineData(100, 2, 3)]
    [InlineData(0, 9, 0)]
    public void ASitePlaysAtItsRateAndOnceMoreThanItsLimit(int rate, int limit, int plays)
    {
        // A cap of 99 plays keeps the unit itself from running out, so only the site's rate and
        // limit decide.
        var document = Document(Pool(0, "screen|0|99|1"));
        document["coverParam"] = new JsonArray(new JsonObject { ["site"] = 4, ["rate"] = rate, ["limit"] = limit });
        Start(With(document));
        var played = 0;
        // Five requests go past the limit: with a limit of 2, the first three play and the last
        // two are refused.
        for (var request = 0; request < 5; request++)
        {
            LAdsAPI.ShowAd(4, ok => played += ok ? 1 : 0);
            game.Step(2);
            game.Player.Key(Key.Escape);
            game.Run(PlayFlag, 0.1f);
        }
        Assert.Equal(plays, played);
        // Site 5 has no entry in coverParam.
        Assert.Equal(AdStatus.NO_ADVANCE, LAdsAPI.ShowAd(5, null));
    }

    [Fact]
    public void AVideoThatIsLeftIsNotCountedAndHoldsTheGamesTimeWhileItPlays()
    {
        Start(Open);
        List<bool> answers = [];
        LAdsAPI.ShowAd(-1, answers.Add);
        // The second request is turned away while the first plays, but its callback is still
        // answered, which accounts for the two false answers below.
        Assert.Equal(AdStatus.PLAYING, LAdsAPI.ShowAd(-2, answers.Add));
        game.Step(2);
        // Read only after two steps, when the video is up and the game's time already stands
        // still.
        var time = Clock.Time;
        game.Run(2);
        Assert.Equal(time, Clock.Time);
        game.Player.Key(Key.Escape);
        game.Run(1);
        Assert.True(Clock.Time > time);
        Assert.Equal([false, false], answers);
        Assert.Equal(0, AdHelper.Instance.GetAdPlayedTimesToDayAtPosition(-1));
    }

    /// <summary>
    /// The replies are no JSON at all, JSON of the wrong shape, and a document cut off midway.
    /// After each one the site is closed for that start, but the earlier good document stays cached
    /// and opens it again when the phone is offline.
    /// </summary>
    [Theory]
    [InlineData("garbage")]
    [InlineData("[1,2]")]
    [InlineData("""{"status":1,"data":[{"pool_type":1,"ad_detail":[""")]
    public void ABrokenReplyLeavesTheCachedDocumentForAnOfflineStart(string reply)
    {
        Start(Open);
        Start(Open with { Answers = new() { Text = reply } });
        Assert.False(KRVSDKAssist.isAdsOpen(-1));
        Start(Open with { Online = false });
        Assert.True(KRVSDKAssist.isAdsOpen(-1));
    }

    [Fact]
    public void UnusableEntriesOfADocumentAreSkipped()
    {
        // Only the first entry is usable, even though its ECPM is not a number. The others have
        // too few fields, an unknown type, and no plays a day.
        var pool = Pool(1, "good|1|9|x", "short|1", "unknownKind|77|9|1", "usedUp|1|0|1");
        // Pool puts the phone's own network before each entry, so one from a different network is
        // added by hand.
        pool["ad_detail"]!.AsArray().Add((JsonNode)"stranger|app||unit|1|9|1");
        // Limits the pool to the listed sites. The entry 7 does not open -7, and -1 is closed
        // because it is not listed.
        pool["pos_control"] = "-5,7";
        var document = Document(pool, new() { ["pool_type"] = "none" }, new() { ["pool_type"] = 2 });
        document["coverParam"] = new JsonArray(7, null, new JsonObject());
        Start(With(document));
        Assert.Equal("good", Assert.Single(PushDataManager.UnitsOf(AdType.Video)).mAdUnitID);
        Assert.Equal([true, false, false], ((int[])[-5, -7, -1]).Select(KRVSDKAssist.isAdsOpen));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void ATornStateFileKeepsTheCountersBeforeTheTearAndAnUnloadedOneIsLeftAlone()
    {
        Start(Open);
        Watch();
        // Cutting the last nine characters leaves the file ending in the middle of its content.
        var torn = File.ReadAllText(DataHelper.SAVER_PATH)[..^9];
        File.WriteAllText(DataHelper.SAVER_PATH, torn);
        // On this profile neither the loss of focus nor 40 seconds of running may write the file,
        // or the counters in it would be lost to the next start.
        Start(PhoneProfile.Default);
        game.Player.HasFocus = false;
        game.Run(40, 1);
        Assert.Equal(torn, File.ReadAllText(DataHelper.SAVER_PATH));
        Start(Open);
        Assert.Equal(1, AdHelper.Instance.GetAdPlayedTimesToDayAtPosition(-1));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void BrokenEventsThrowNothingAndPayNobody()
    {
        Start(Open);
        var answers = 0;
        LAdsAPI.ShowAd(-1, _ => answers++);
        // Six methods with five texts each send 30 malformed events while a real video plays. None
        // may answer its callback; the genuine end does so once, within the five seconds that
        // follow.
        foreach (var method in (string[])["onLoadSuccess", "onLoadFail", "onStartShow", "onPlaySuccess", "onPlayFail", "onClose"])
            foreach (var text in (string[])["", "{", "[]", """{"revert":7}""", """{"revert":{"pool":99,"unit":null},"code":"x"}"""])
                game.Phone.Outbox.Send(new("__dynamic_event__", method), text);
        game.Run(1);
        Assert.Equal(0, answers);
        game.Run(5);
        Assert.Equal(1, answers);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void AUnitIdInTwoPoolsIsNotBookedAsFailedAfterItHasLoaded()
    {
        // Both pools hold the same unit id, so a load has to be matched by its pool as well.
        Start(WithPools(Pool(0, "same|0|9|1"), Pool(1, "same|1|9|1")));
        // Runs long enough for a load wrongly left waiting to be booked as failed.
        game.Run(70, 0.5f);
        Assert.All([AdType.AD, AdType.Video], pool => Assert.Equal(0, LoaderManager.mLoader.getLoadFailTimes(PushDataManager.UnitsOf(pool)[0])));
    }

    [Theory]
    [InlineData("fail")]
    [InlineData("late")]
    [InlineData("twice")]
    [InlineData("never")]
    public void HoursOfTroubleLeaveNothingBehindAndThePoolsFillAgain(string trouble)
    {
        Start(Open);
        // The profile changes under a running game, so the module meets the trouble with its
        // document already loaded.
        game.Phone.Profile = trouble switch
        {
            "fail" => Open with { Online = false },
            "late" => Open with { Online = false, Answers = new() { Delay = 90 } },
            "twice" => Open with { Online = false, Answers = new() { Twice = true } },
            _ => Open with { Answers = new() { Never = true } },
        };
        var (loads, mostPending) = (0, 0);
        LoaderManager.LoadAdEvent = (_, _) => loads++;
        // Every pool is emptied and told to load, otherwise the adverts loaded earlier would hide
        // the trouble.
        foreach (var (pool, units) in PushDataManager.copyAds())
        {
            units.ForEach(unit => LoaderManager.removeReady(pool, unit));
            LoaderManager.startLoad(pool, "emptied");
        }
        game.Run(60, 1);
        // Counted after a minute of trouble, so that objects made for the first retries belong to
        // the baseline.
        var objects = Scenes.FindAll<Component>(inactiveToo: true).Count;
        for (var second = 0; second < 4 * 3600; second++)
        {
            game.Step(1, 1);
            mostPending = Math.Max(mostPending, Game.Ads.Handler.Instance.Pending + game.Phone.Outbox.Count);
        }
        Assert.False(HasVideo);
        // Over 14,400 seconds, at least 50 loads show that retrying never stops, and at most 2500,
        // about one in six seconds for all pools together, that it does not run wild.
        Assert.InRange(loads, 50, 2500);
        // The lower bound of 1 proves that the measurement saw waiting work at all.
        Assert.InRange(mostPending, 1, 40);
        Assert.InRange(Scenes.FindAll<Component>(inactiveToo: true).Count, 0, objects);

        game.Phone.Profile = Open;
        // Eight minutes leave room for the longest pause between retries before the pools must be
        // full.
        game.Run(8 * 60, 1);
        Assert.All([AdType.AD, AdType.Video, AdType.Banner], pool => Assert.NotNull(LoaderManager.getReadyAd(pool)));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void ABannerThatLoadsLateIsShownUnlessItWasHidden()
    {
        foreach (var isHidden in (bool[])[false, true])
        {
            game.Restart(Open);
            // Shorter than the loading time, so the banner is asked for before it can be ready.
            game.Run(0.3f);
            BannerUIShow.instance.InitDown();
            if (isHidden) BannerUIShow.instance.HideBanner();
            game.Run(Loading);
            // A shown banner lifts the lower edge of the interface camera's view; a hidden one
            // leaves it at 0.
            Assert.Equal((!isHidden, !isHidden), (LAdsAPI.HasBannerShow(), BannerUIShow.instance.uicamera.Viewport.Y > 0));
        }
    }

    [Fact]
    public void TheFloatingIconStandsAtItsOffsetsUntilItIsClosed()
    {
        Start(WithPools(Pool(8, "icon|8|9|1")));
        bool? shown = null;
        KRVSDK.ShowFloatIcon(1, 120, -300, (ok, _, _, _) => shown = ok);
        game.Step(2);
        Assert.Equal((true, new Vector3(120, -300, 0)), (shown, Scenes.Find("Place")!.Position));
        KRVSDK.closeFloatIcon();
        Assert.Null(Scenes.Find("Place"));
    }

    [Fact]
    public void TheModuleAllocatesNothingBetweenItsTimers()
    {
        Start(Open);
        // Start has already let the loads finish, so their allocations stay out of the
        // measurement.
        Garbage.Ends(() => game.Step(30));
    }

    /// <param name="units">Each "unit|type|plays a day|ECPM", on the phone's network.</param>
    static JsonObject Pool(int pool, params string[] units) =>
        new() { ["pool_type"] = pool, ["ad_detail"] = new JsonArray([.. units.Select(unit => (JsonNode)$"{Open.Adverts.Network}|app||{unit}")]) };

    static JsonObject Document(params JsonObject[] pools) => new() { ["data"] = new JsonArray(pools) };

    /// <summary>
    /// Replaces only the document; the network and other advert settings remain those of the
    /// packaged phone.
    /// </summary>
    static PhoneProfile With(JsonObject document) => Open with { Adverts = Open.Adverts with { Document = document } };

    static PhoneProfile WithPools(params JsonObject[] pools) => With(Document(pools));

    void Start(PhoneProfile phone)
    {
        game.Restart(phone);
        game.Run(Loading);
    }

    /// <summary>Watches a video to its end, waits for the pool to load again, and says which unit it was.</summary>
    string Watch()
    {
        // The unit is read before the show, because afterwards the pool holds a newly loaded
        // advert.
        var (unit, answers) = (LoaderManager.getReadyAd(AdType.Video)!.mAdUnitID, new List<bool>());
        LAdsAPI.ShowAd(-1, answers.Add);
        // 5.5 seconds see the clip to its end, and the rest lets the next one load, so calls can
        // follow one another.
        game.Run(5.5f + Loading, 0.1f);
        Assert.Equal([true], answers);
        return unit;
    }
}
