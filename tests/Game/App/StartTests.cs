using Scamper.Game;
using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Online;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;
using Scamper.Phone;
using Scamper.Studio.Playing;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

public sealed class StartTests
{
    [Fact]
    public void TheStartingStockIsGrantedOnceEvenWhenItHasBeenSpent()
    {
        using var game = TestGame.On("default").WithManagers();
        ItemID[] items = [ItemID.Coin, ItemID.Diamond, ItemID.Honey, ItemID.Magnet, ItemID.StartFly, ItemID.Water, ItemID.LotteryTicket, ItemID.WorldCupTicket];
        Assert.Equal([1000, 20, 5, 1, 1, 5, 1, 1], items.Select(CountOf));
        Assert.Equal(6, PlayerUtils.GetInt("WINTER_PARTY_DISPLAY_ITEM_INDEX1", -1));
        Assert.False(PlayerUtils.HasKey("isGuide"));
        foreach (var item in items) SetCount(item, 0);
        PlayerUtils.Save("WINTER_PARTY_DISPLAY_ITEM_INDEX1", -1);

        RestartAt(game, HeadlessHost.FirstDay);
        Assert.All(items, item => Assert.Equal(0, CountOf(item)));
        Assert.Equal((1, -1), (CountOf(ItemID.Role1), PlayerUtils.GetInt("WINTER_PARTY_DISPLAY_ITEM_INDEX1", 0)));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void AnOldSaveIsMovedIntoTheInventoryAndWhatCannotBeReadCountsAsAbsent()
    {
        using var game = TestGame.On("default");
        (string, int)[] plain = [("boughtRole2", 1), ("curLife2", 3), ("roleLevel2", 4), ("shoes_unlock_id_1", 1), ("shoes_level_id_1", 1), ("isGuide", 1)];
        foreach (var (key, value) in plain) Settings.SetInt(key, value);
        (string, string)[] scrambled = [("IsCollected1", "1"), ("Level1", "2"), ("coinReg", "77"), ("diamondReg", "many"), ("achievement_totalScore", "9")];
        foreach (var (key, value) in scrambled) Settings.SetText(key, MD5Code.Encode(value));
        PlayerUtils.Save("VIP_LEVEL", 1);
        game.WithManagers();

        Assert.Equal([(1, 3), (1, 3), (1, 2), (1, 1)],
            new[] { 102, 31, 1501, 803 }.Select(ItemManager.instance!.GetItem).Select(item => (item.Count, item.Level)));
        Assert.Equal((77, 20, 4), (CountOf(ItemID.Coin), CountOf(ItemID.Diamond), ExpManager.instance!.GetRoleExpLevel(102)));
        Assert.Equal((1, 9), (PlayerUtils.GetInt("isGuide", 0), PlayerUtils.GetInt("achievement_totalScore", 0)));

        // A save that an earlier migration left with less experience gets it back, once.
        foreach (var (isRepaired, expected) in new[] { (0, 4), (1, 1) })
        {
            ExpManager.instance!.SaveRoleExpLevel(102, 1);
            PlayerUtils.Save("EXPCONVERT", isRepaired);
            RestartAt(game, HeadlessHost.FirstDay);
            Assert.Equal((expected, 77), (ExpManager.instance!.GetRoleExpLevel(102), CountOf(ItemID.Coin)));
        }
    }

    [Fact]
    public void TheDailyCountersAreResetOnceADayAndNeverByTurningTheClockBackAndForth()
    {
        using var game = TestGame.On("default").WithManagers();
        foreach (var (day, loginDay, isReset) in new[] { (0, 0, false), (1, 1, true), (1, 1, false), (0, 1, false), (1, 1, false), (30, 2, true) })
        {
            LoginManager.instance!.m_TodayPoundTotalTimes = 21;
            CommonDefine.CurrentResurrectionGiftCount = 2;
            RestartAt(game, HeadlessHost.FirstDay.AddDays(day));
            var login = LoginManager.instance!;
            Assert.Equal((loginDay, isReset ? 0 : 21, isReset ? 0 : 2),
                (login.m_LogInDay, login.m_TodayPoundTotalTimes, CommonDefine.CurrentResurrectionGiftCount));
            Assert.Equal(loginDay > 0, login.Is_ShowPoundEggUI);
        }
        foreach (var nonsense in new[] { "2026_13_1_4", "2026_2_30_4", "yesterday", "2026_6_10" })
        {
            Settings.SetText("LOGIN_DAY", nonsense);
            Assert.Equal(0, LoginManager.instance!.GetLogInDay());
        }
        Assert.Equal([1, 2, 2, 3, 6, 20, 20], new[] { 1, 2, 6, 7, 82, 83, 100 }.Select(draw => LoginManager.instance!.RewardAt(draw).itemId));
    }

    [Fact]
    public void APartyOpensBetweenItsDatesAndClearsTheSnowmenOfTheOtherKindOnce()
    {
        using var game = TestGame.On("default").WithManagers();
        (DateTime Now, bool Winter, bool NewYear, bool Clears)[] starts =
        [
            (new(2018, 12, 17, 23, 59, 0), false, false, false), (new(2018, 12, 18), true, false, true), (new(2019, 1, 7), true, false, false),
            (new(2019, 1, 7, 0, 0, 1), false, false, false), (new(2019, 1, 28), true, true, true), (new(2019, 6, 1), true, true, false),
        ];
        foreach (var (now, winter, newYear, clears) in starts)
        {
            SetCount(ItemID.SnowMan, 9);
            RestartAt(game, now);
            var app = DataController.instance!;
            Assert.Equal((winter, newYear, clears ? 0 : 9), (app.isOpenWinterParty, app.isOpenNewYearParty, CountOf(ItemID.SnowMan)));
        }
    }

    [Fact]
    public void TheThirdStartOfAnIPhoneChecksNotificationsAndAsksForARating()
    {
        using var game = TestGame.On("ios").WithManagers();
        for (var start = 2; start <= 4; start++)
        {
            RestartAt(game, HeadlessHost.FirstDay);
            Assert.Equal((start == 3, start == 3), (game.Page is not null, DataController.Is_ShowCommentView));
        }
        DataController.instance!.ShowCommentView();
        Assert.True(Shows("喜欢一路撒欢吗？"));
        GameHelper.BridgeIOSSDK_ExitApp!();
        Assert.Equal(0, Application.ExitCode);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void ConsentIsAskedForAtTheMenuAndAUnicomUserGetsHisNoticeFromTheSecondStartOn()
    {
        using var game = TestGame.On("carrier");
        var round = game.StartRound().WaitFor("the menu", () => MainUI.instance is not null);
        Assert.False(Panels.IsOpen(UIPanelNames.CUUSERPANEL));
        round.CloseAllAbove(UIPanelNames.MAINUI).Press(nameof(MainUI.OnClickStartGameEndLess));
        game.Step();
        Assert.Equal(("MainUI", true), (Top, MainUI.instance!.Tip.Active));
        game.Run(3);
        Assert.False(MainUI.instance.Tip.Active);

        var consent = Scenes.FindComponent<Hyperlink>()!.Owner;
        foreach (var (letter, page) in new[] { (3, null), (12, "用户协议"), (17, null), (22, "隐私保护指引") })
        {
            var (low, high) = consent.Get<Label>()!.BoxesOf(letter, 1)[0];
            game.Run(0.4f);
            game.Player.Tap(Canvas.ToPointer(consent.Position + new Vector3((low + high) / 2, 0)));
            Assert.True(page is null ? game.Page is null : Shows(page), $"letter {letter}");
            round.ClosePage();
        }
        round.ToHub();

        game.Restart();
        game.StartRound().WaitFor("the menu", () => MainUI.instance is not null);
        Assert.Equal(("CUUserPanel", true), (Top, MainUI.instance!.toggle.On));
    }

    [Fact]
    public void TheAgreementIsStoredAsItsBoxIsTicked()
    {
        using var game = TestGame.On("default");
        var round = game.StartRound().ToMenu().Agree();
        round.Press(nameof(MainUI.OnClickCompetitionBtn)).Press(nameof(CompetitionUI.OnClose)).CloseAllAbove(UIPanelNames.MAINUI);
        round.Press(nameof(MainUI.OnClickChestBtn));
        Assert.Equal("TreasureChestUI", Top);
        foreach (var isTicked in new[] { true, false })
        {
            game.Restart();
            round = game.StartRound().ToMenu();
            Assert.Equal(isTicked, MainUI.instance!.toggle.On);
            round.Press(MainUI.instance.toggle);
        }
    }

    [Theory]
    [InlineData("RoleAttrConfig")]
    [InlineData("AdditionConfig")]
    [InlineData("pay_config")]
    public void AMissingTableIsNamedInTheLogAndLoadingStillEnds(string table)
    {
        using var sandbox = new Sandbox();
        var content = Path.Combine(sandbox.Folder, "content");
        LinkAllBut(Path.Combine(Launch.Home, "content"), content, "tables", "data", table + ".xml");
        new Round(sandbox.Start(folder => Launch.Setup(folder) with { ContentFolder = content })).ToMenu();
        Assert.Contains(sandbox.Errors, error => error.Contains(table));
        Assert.DoesNotContain(sandbox.Errors, error => error.Contains("Exception"));

        static void LinkAllBut(string from, string to, params string[] path)
        {
            Directory.CreateDirectory(to);
            foreach (var name in Directory.EnumerateFileSystemEntries(from).Select(Path.GetFileName).Where(name => name != path[0]))
                File.CreateSymbolicLink(Path.Combine(to, name!), Path.Combine(from, name!));
            if (path.Length > 1) LinkAllBut(Path.Combine(from, path[0]), Path.Combine(to, path[0]), path[1..]);
        }
    }

    [Fact]
    public void WithAllStoredValuesTurnedIntoNonsenseTheGameStillPlaysARound()
    {
        var saves = new DamagedSaves();
        Assert.All(DamagedSaves.Damages, damage => Assert.Null(saves.Try(saves.Keys, damage)));
    }

    [Fact]
    public void ARunNamedOnTheCommandLineStartsWithItsHudInItsCountry()
    {
        using var sandbox = new Sandbox();
        new Round(sandbox.Start(folder => Launch.Setup(folder, run: 4).On(PhoneProfile.Default)))
            .WaitFor("the run", () => Master.gameState == GameState.Running);
        Assert.Equal(("GameUI", 4), (Top, MapManager.Instance!.themeId));
        Assert.Empty(sandbox.Errors);
    }

    static void RestartAt(TestGame game, DateTime now)
    {
        game.Step();
        game.Restart();
        Clock.Calendar = () => now;
        game.WithManagers();
    }
}
