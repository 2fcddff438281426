using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.Runner;
using Scamper.Game.Store;
using Scamper.Game.UIKit;
using Scamper.Studio.Playing;
using static Scamper.Tests.AppGame;

namespace Scamper.Tests;

public sealed class HubTests : ProgressionGame
{
    static RoleUI Hub => RoleUI.instance!;

    [Fact]
    public void EveryRoleCanBeBoughtRaisedAndRunWith()
    {
        BootToHub();
        SetCount(ItemID.Coin, 10_000_000);
        foreach (var role in Roles.Rows.Reverse())
        {
            Round.ToRole(role.itemId);
            if (!role.isGet()) Round.Press(nameof(RoleUI.OnClickBuyBtn));
            Round.Press(nameof(RoleUI.OnClickUpgradeBtn));
            for (var level = 1; level < 5; level++) Round.Press(nameof(RoleUpgradeUI.OnClickUpgradeBtn));
            Round.CloseAllAbove(UIPanelNames.ROLEUI);
            Assert.True(Hub.objMaxLevelBtn.Active);
            Round.Start();
            Assert.Equal((role.Index, 5), (MobbleGameManager.getInstance().mInf!.GetRoleId(), PlayerControl.self!.life));
            DataController.instance!.BackTOUI();
            RoleUI.Show(-1);
        }
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void DuringASwitchNoButtonActs()
    {
        BootToHub();
        SetCount(ItemID.Coin, 1_000_000);
        Game.Player.Swipe(new(300, 700), new(500, 700));
        Assert.Equal((14, true), (Hub.cur_RoleIndex, Hub.Is_Lock));
        Hub.carousel.OnClickPreRole();
        Hub.OnClickStartEndlessGame();
        Hub.OnClickBuyBtn();
        Hub.OnClickUpgradeBtn();
        Hub.OnClose();
        Game.Run(1.5f);
        Assert.True(Panels.IsTop(UIPanelNames.ROLEUI));
        Assert.Equal((114, false, 1_000_000), (Hub.cur_RoleAttr!.itemId, Hub.Is_Lock, CountOf(ItemID.Coin)));
    }

    [Fact]
    public void AModelWithoutClipsDoesNotLockTheHub()
    {
        BootToHub();
        DemoSceneManager.Instance.m_RoleAnimation!.DestroyNow();
        Hub.Refresh(-1);
        Round.Press(nameof(RoleCarousel.OnClickNextRole));
        Game.Run(1);
        Assert.Equal((101, false), (Hub.cur_RoleAttr!.itemId, Hub.Is_Lock));
        Assert.Equal(["人物切换动画组件丢失"], Game.Errors);
    }

    [Fact]
    public void TheHeavyRoleCracksTheScreenWhenHeLands()
    {
        BootToHub();
        var shadow = DemoSceneManager.Instance.demoSceneProjector;
        Hub.ShowRoles(11);
        Round.WaitFor("the entrance", () => !shadow.Enabled).WaitFor("the crack", () => Hub.carousel.breakScreen.Active);
        Game.Run(0.5f);
        Assert.Equal((true, false), (shadow.Enabled, Hub.carousel.breakScreen.Active));
    }

    [Theory]
    [InlineData(101, 50, 6000, "50西瓜", 0, 6000)]
    [InlineData(101, 49, 6000, "6000金币", 49, 0)]
    [InlineData(104, 0, 42_000, "42000金币", 0, 0)]
    [InlineData(104, 0, 41_999, "6元", 0, 41_999)]
    public void TheStartButtonAsksForWhatItTakesAndHisRunBegins(int role, int melons, int coins, string price, int melonsLeft, int coinsLeft)
    {
        BootToHub();
        SetCount(ItemID.Melon, melons);
        SetCount(ItemID.Coin, coins);
        Round.ToRole(role).Press(nameof(RoleUI.OnClickStartEndlessGame));
        Assert.Contains($"花费{price}立即购买", NeedBuyTipUI.instance!.textTip.Text);
        Round.Press(nameof(NeedBuyTipUI.OnClickConfirmBtn));
        if (price.EndsWith('元')) Game.ConfirmPage();
        Round.WaitFor("the run", () => !Panels.IsOpen(UIPanelNames.ROLEUI));
        Assert.Equal((1, melonsLeft, coinsLeft), (CountOf((ItemID)role), CountOf(ItemID.Melon), CountOf(ItemID.Coin)));
    }

    [Theory]
    [InlineData("waits", true)]
    [InlineData("browses", false)]
    [InlineData("opens the pets", false)]
    [InlineData("leaves", false)]
    [InlineData("runs with another", false)]
    public void ALatePaymentGrantsTheRoleAndStartsOnlyForAPlayerWhoStillWaits(string player, bool starts)
    {
        BootToHub();
        Hub.Refresh(104);
        Round.Press(nameof(RoleUI.OnClickStartEndlessGame)).Press(nameof(NeedBuyTipUI.OnClickConfirmBtn));
        PayLate(5);
        if (player is "browses" or "runs with another") Hub.Refresh(100);
        if (player == "runs with another") Round.Start();
        if (player == "opens the pets") PetUI.Show(0);
        if (player == "leaves") Hub.OnClose();
        var (runs, selected) = (RunStart.GetEnterGameCount(), Roles.cur_RoleId);
        Round.WaitFor("the role", () => CountOf((ItemID)104) == 1);
        Assert.Equal(starts, RunStart.GetEnterGameCount() > runs);
        if (player != "leaves") Assert.Equal(selected, Roles.cur_RoleId);
    }

    [Fact]
    public void WithoutANetworkTheStartFallsBackToTheFirstRole()
    {
        BootToHub("offline");
        Round.ToRole(101).Press(nameof(RoleUI.OnClickStartEndlessGame));
        Assert.Contains("当前人物尚未购买！", Tips);
        Game.Run(1.5f);
        Assert.Equal(100, Hub.cur_RoleAttr!.itemId);
    }

    [Fact]
    public void ATriedRoleRunsOnceAndIsNotOwned()
    {
        BootToHub("ios");
        Round.ToRole(101);
        Assert.Equal((true, false), (Hub.objOnTrialBtn.Active, Hub.objBuyButton.Active));
        Round.Watch(nameof(RoleUI.OnClickOnTrialBtn));
        Assert.False(KRVSDK.HasBannerShow());
        Assert.Equal(1, MobbleGameManager.getInstance().mInf!.GetRoleId());
        Round.Die().GiveUp().Again();
        Assert.Equal((false, false, true), (Roles.Is_OnTrial, Hub.objOnTrialBtn.Active, Hub.objBuyButton.Active));
    }

    [Fact]
    public void ClosingTheGameInTheIntroCostsATryOutNeitherTheDaysTryNorItsVideo()
    {
        BootToHub("ios");
        AssetManager.self!.isShowStartScene = true;
        Round.ToRole(101).Watch(nameof(RoleUI.OnClickOnTrialBtn)).Host.Run(3);
        Assert.True(Roles.Is_OnTrial);
        Restart(loadsGame: true);
        Round.ToMenu().ToHub().ToRole(101).Press(nameof(RoleUI.OnClickOnTrialBtn)).Host.Step();
        Assert.Equal((true, true, null), (Roles.Is_OnTrial, Panels.IsOpen(UIPanelNames.GAMEUI), Game.Page));
        Restart(loadsGame: true);
        Round.ToMenu().ToHub().ToRole(101);
        Assert.False(Hub.objOnTrialBtn.Active);
    }

    [Fact]
    public void TheShoesScreenSellsAPairAndReturnsToItsRole()
    {
        BootToHub();
        SetCount(ItemID.Coin, 100_000);
        Round.Press(nameof(HubEntries.OnClickShoesBtn)).Press(nameof(ShoesUI.OnClickNextBtn));
        Round.Press(nameof(ShoesUI.OnClickBuyBtn)).Press(nameof(ShoesUI.OnClickUpgradeBtn)).Press(nameof(ShoesUI.OnClose));
        var pair = ShoesManager.instance!.Find(1501)!;
        var paid = LocalPrice.Of(pair.unlockPayconfigId)!.Value.Amount + LocalPrice.Of(pair.m_UpgradePayIdList[1])!.Value.Amount;
        Assert.Equal((true, 2, 100_000 - paid), (pair.isGet(), pair.Level, CountOf(ItemID.Coin)));
        Game.Run(1.5f);
        Assert.Equal(101, Hub.cur_RoleAttr!.itemId);
        Assert.True(DemoSceneManager.Instance.m_RoleModelControl!.objShoesModel!.Active);

        Round.ToRole(103).Press(nameof(HubEntries.OnClickShoesBtn));
        var screen = ShoesUI.instance!;
        var lit = Assert.Single(screen.marks.transNodeFather.GetAllBelow<Image>(), mark => mark.Picture == screen.m_NodeSelectedImageName);
        Assert.Equal(3, lit.Owner.SiblingIndex);
        SetCount(ItemID.Diamond, 500);
        Round.Press(nameof(ShoesUI.OnClickOnekeyUpgrade));
        pair = ShoesManager.instance.Find(1503)!;
        var price = LocalPrice.Of(pair.onekeyUpgradePayId)!.Value.Amount;
        Assert.Equal((true, pair.maxLevel, 500 - price), (pair.isGet(), pair.Level, CountOf(ItemID.Diamond)));
    }

    [Fact]
    public void APairsLevelsAreBoughtAtOneSpotSoThatAFurtherPressSpendsNoDiamonds()
    {
        BootToHub();
        SetCount(ItemID.Coin, 100_000);
        Round.Press(nameof(HubEntries.OnClickShoesBtn)).Press(nameof(ShoesUI.OnClickBuyBtn));
        List<Vector3> places = [];
        for (var pair = ShoesManager.instance!.Find(ShoesManager.FirstPair)!; !pair.IsAtMaxLevel; Round.Press(nameof(ShoesUI.OnClickUpgradeBtn)))
            places.Add(ShoesUI.instance!.defaultButton!.Owner.Position);
        Assert.Single(places.Distinct());
    }

    [Fact]
    public void NineVideosLightThePuzzleAndGrantItsRole()
    {
        Boot("ios");
        for (var video = 0; video < 9; video++)
        {
            if (video == 4) Restart();
            LightMobblePanel.Show();
            var panel = LightMobblePanel.instance!;
            var lit = panel.puzzles[0].pieces.Children.Count(piece => piece.Active);
            Assert.Equal((video, $"{9 - video}", 0), (lit, panel.countText.Text, CountOf((ItemID)102)));
            panel.LightMobbleCallBack();
        }
        Game.Run(1.1f);
        Round.Press(nameof(LightMobblePanel.OnClose), "Confirm");
        LightMobblePanel.Show();
        Assert.Equal((1, "功夫布兰", "9"), (CountOf((ItemID)102), LightMobblePanel.instance!.descText.Text, LightMobblePanel.instance.countText.Text));
    }
}
