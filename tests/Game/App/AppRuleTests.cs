using Scamper.Game.App;
using Scamper.Game.App.Dormant;
using Scamper.Game.Bridge;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;
using Scamper.Phone;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

public sealed class AppRuleTests
{
    static DataController App => DataController.instance!;
    static LightUpRoles LightUp => LightUpRoles.instance!;

    [Theory]
    [InlineData(0, "0")]
    [InlineData(0.01f, "1分钱")]
    [InlineData(0.1f, "1毛钱")]
    [InlineData(0.5f, "0.5元")]
    [InlineData(1, "一元")]
    [InlineData(10, "十元")]
    [InlineData(12.9f, "十二元")]
    [InlineData(30, "三十元")]
    [InlineData(105, "一百零五元")]
    [InlineData(110, "一百一十元")]
    [InlineData(200, "二百元")]
    [InlineData(1000, "1000元")]
    public void APriceReadsInChineseAsWhatItIs(float price, string text) => Assert.Equal(text, PriceTexts.GetChinesePrice(price));

    [Fact]
    public void ARowsPricesAreNamedTogether()
    {
        using var game = TestGame.On("default").WithManagers();
        var row = new PayConfigItem { priceInCoin = 500, priceInDiamond = 9, priceInMoney = 6 };
        Assert.Equal(["500金币或6元即可立即获取", ""], [PriceTexts.GetAnnotateText(row), PriceTexts.GetAnnotateText(new())]);
    }

    [Theory]
    [InlineData("30_20_3", 2, 0.31)]
    [InlineData("30_20_3", 3, 0)]
    [InlineData("30_0_3", 0, 0)]
    [InlineData("30_twenty_3", 0, 0)]
    [InlineData("30", 0, 0)]
    public void TheTapGameIsOfferedOnTheServersTerms(string terms, int shown, double share)
    {
        using var game = TestGame.On(PhoneProfile.Default.Serving(("DeadGiftBox", terms), ("ClickLimitCounts", "-4"))).WithManagers();
        Assert.Equal(share, Enumerable.Range(0, 20000).Count(_ => DeadGiftBox.IsShowDeadGiftBox(shown)) / 20000.0, 0.008);
        Assert.Equal(1, App.ClickLimitCounts);
    }

    [Fact]
    public void TheNewestRecordedItemThatCanStillRiseIsFound()
    {
        const string Key = "QUICKUPGRADE_ROLE";
        using var game = TestGame.On("default").WithManagers();
        Assert.Null(Newest());
        PlayerUtils.Save(Key, ",x");
        foreach (var role in new[] { 103, 103, 101, 103 }) UpgradeRecord.SaveUpgradeItemId(DealReason.QuickUpgrade, role, 0);
        UpgradeRecord.SaveUpgradeItemId(DealReason.Upgrade, 104, 2);
        Assert.Equal(("x,101,103", false), (PlayerUtils.GetString(Key, ""), PlayerUtils.HasKey("UPGRADE_ROLE_2")));
        Assert.Equal([103], Newest());
        ItemManager.instance!.UpgradeItemTo(103, 5);
        Assert.Equal([101], Newest());

        ItemManager.instance.AddItem(102, 1);
        Assert.Equal((104, 9, true), (LightUp.GetIOSVideoCurrentRoleID(), LightUp.GetIOSVideoCurrentRoleCount(), LightUp.IsIOSVideoGetRole()));

        static List<int>? Newest() => UpgradeRecord.GetUpgradeItemId(Key, 1, ItemType.Role, DealReason.QuickUpgrade, 0);
    }

    [Theory]
    [InlineData("default", -1, ItemID.Coin, "", false, null)]
    [InlineData("default", 100, ItemID.Coin, "花费", true, null)]
    [InlineData("default", -1, ItemID.Coin, "花费2元", false, "金币不足，是否进入钻石商店购买？")]
    [InlineData("telecom", -1, ItemID.Diamond, "花费2元", true, "花费\n2元")]
    [InlineData("ios", -1, ItemID.Magnet, "花费2元", false, null)]
    [InlineData("ios", -1, ItemID.Diamond, "花费2元", false, null)]
    public void EveryQuestionAboutSpendingIsAnsweredOnce(string phone, int code, ItemID item, string message, bool goesOn, string? question)
    {
        using var game = (phone == "telecom" ? TestGame.On(PhoneProfile.Default with { Card = new("CT", IsCT: true) }) : TestGame.On(phone)).WithManagers();
        var answers = new List<bool>();
        new CostCurrencyListener().OnCost(code, item, 1, message, answers.Add);
        Assert.Equal(question, DialogUI.instance?.DialogText.Text);
        DialogUI.instance?.OnButtonConfirmClicked();
        Assert.Equal([goesOn], answers);
    }

    [Theory]
    [InlineData(true, 220)]
    [InlineData(false, 0)]
    public void TheFootballRefundIsPaidOnceAndNeverTakesDiamonds(bool ownsRole, int diamonds)
    {
        using var game = TestGame.On("default").WithManagers();
        var refund = Content.Load<Template>("UI/currentUI/MainUI")!.Prototype.Get<WorldCupRefund>()!;
        var items = ItemManager.instance!;
        items.getItems().TryAdd(324, new(324) { Count = 0 });
        foreach (var (id, count, level) in new[] { (112, ownsRole ? 1 : 0, 5), (1512, 1, 2), (1513, 0, 3), (324, 1, 1) })
        {
            items.AddItem(id, count);
            items.UpgradeItemTo(id, level);
        }
        var before = CountOf(ItemID.Diamond);
        refund.Offer();
        refund.Offer();
        while (DialogUI.instance is { } dialog) dialog.OnButtonConfirmClicked();
        refund.Offer();
        Assert.Equal((before + diamonds, null), (CountOf(ItemID.Diamond), DialogUI.instance));
    }

    [Theory]
    [InlineData("\"50%_20000\"", 10000, 25)]
    [InlineData("50%_20000", 0, 1)]
    [InlineData("49.5_20000", 100000, 100)]
    [InlineData("0%_0", 0, 1)]
    [InlineData("100%_0", 5, 100)]
    public void TheShareOfPlayersBeatenIsEstimatedFromTheLastAnswer(string answer, int score, int share)
    {
        using var game = new TestGame();
        BeatRate.Read(answer)!.Value.setBeatInfo();
        Assert.Equal(share, BeatRate.getBeatInfo(score));
        Assert.All(new[] { "", "50%", "half_3", "50%_far", "NaN_3", "{\"status\":0}" }, nonsense => Assert.Null(BeatRate.Read(nonsense)));
    }

    [Fact]
    public void ARedeemCodesWindowTakesWhatIsTypedUntilACodeIsAccepted()
    {
        using var game = TestGame.On("default").WithManagers();
        InputUI.Show();
        var round = new Scamper.Studio.Playing.Round(game.Player).Press(nameof(InputUI.OnSure));
        Assert.Equal(("InputUI", true), (Top, Shows("请输入兑换码！")));
        game.Player.Type("TOBBINO");
        game.Phone.Profile = PhoneFiles.Packaged.Load("offline");
        round.Press(nameof(InputUI.OnSure));
        Assert.Equal("InputUI", Top);
        game.Phone.Profile = PhoneProfile.Default;
        game.Answer(new() { Delay = 1 });
        round.Press(nameof(InputUI.OnSure));
        Assert.Equal("LoadWaitUI", Top);
        game.Run(1.1f);
        Assert.Equal(("InputUI", true), (Top, Shows("兑换码不对")));
        game.Player.Type("\b");
        round.Press(nameof(InputUI.OnSure));
        game.Run(1.1f);
        Assert.Equal((10, false, false), (CountOf(ItemID.Melon), Panels.IsOpen(UIPanelNames.INPUTUI), Panels.IsOpen(UIPanelNames.LOADWAITUI)));
    }

    [Theory]
    [InlineData("default", true)]
    [InlineData("tv", false)]
    public void AFieldHasTheKeysOnlyWhileItsPanelIsOnTopAndNeverByItselfOnTv(string phone, bool hasKeys)
    {
        using var game = TestGame.On(phone).WithManagers();
        foreach (var panel in new[] { UIPanelNames.INPUTUI, UIPanelNames.JOINCHALLENGEUI })
        {
            Panels.Show(panel);
            game.Step();
            Assert.Equal(hasKeys, InputField.AnyFocused);
            Panels.Show(UIPanelNames.HELPUI);
            game.Step();
            Assert.False(InputField.AnyFocused);
            game.Player.Key(Key.Escape);
            Assert.Equal(hasKeys, InputField.AnyFocused);
            game.Run(1);
            game.Player.Key(Key.Escape);
            Assert.Equal((false, false), (Panels.IsOpen(panel), InputField.AnyFocused));
        }
    }

    [Fact]
    public void TheConfirmKeyOfARemoteChoosesAFieldAndThenSubmitsIt()
    {
        using var game = TestGame.On("tv").WithManagers();
        InputUI.Show();
        var field = Scenes.FindComponent<InputField>()!;
        new Scamper.Studio.Playing.Round(game.Player).Press(field);
        Assert.Equal((true, false), (field.Focused, Shows("请输入兑换码！")));
        game.Player.Key(Key.Enter);
        Assert.Equal((false, true), (field.Focused, Shows("请输入兑换码！")));
    }

    [Fact]
    public void ACodeThatIsAcceptedAfterItsWindowWasLeftPaysAndSparesTheNextWindow()
    {
        using var game = TestGame.On("default").WithManagers();
        game.Answer(new() { Delay = 5 });
        InputUI.Show();
        Scenes.FindComponent<InputField>()!.Text = "TOBBIN";
        new Scamper.Studio.Playing.Round(game.Player).Press(nameof(InputUI.OnSure)).Press(nameof(LoadWaitUI.OnClose)).Press(nameof(InputUI.OnClose));
        InputUI.Show();
        LoadWaitUI.Show();
        game.Run(5);
        Assert.Equal((10, "LoadWaitUI", true), (CountOf(ItemID.Melon), Top, Panels.IsOpen(UIPanelNames.INPUTUI)));
    }

    [Fact]
    public void SmallComponentsHideShrinkAndDressUp()
    {
        using var game = TestGame.On("default").WithManagers();
        App.isOpenNewYearParty = true;
        var thing = new SceneObject();
        var (image, festive) = (thing.Add<Image>(), Content.Load<Picture>("Icons/Gift")!);
        thing.Add<EffectHide>();
        var (swap, press) = (thing.Add<ChangeResourcesImage>(), thing.Add<ButtonAnim>());
        (swap.NeedChange, swap.ResourcesSprite, press.m_ScaleObjs) = ([image], [festive, festive], [thing]);
        for (var showing = 0; showing < 2; showing++)
        {
            thing.Active = true;
            press.OnPointerDown();
            game.Run(1.4f);
            Assert.Equal((true, 0.8f, festive), (thing.Active, thing.LocalScale.X, image.Picture));
            press.OnPointerUp();
            game.Run(0.3f);
            Assert.False(thing.Active);
        }
    }
}
