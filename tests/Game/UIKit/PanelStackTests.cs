using Scamper.Game.Store;
using Scamper.Game.Tools;
using Scamper.Game.UIKit;
using static Scamper.Tests.PanelHands;

namespace Scamper.Tests;

public sealed class PanelStackTests
{
    /// <summary>Notes the messages that its panel gets.</summary>
    public sealed class FocusProbe : Component
    {
        public string Heard = "";

        public void GainFocus() => Heard += "+";

        public void LooseFocus() => Heard += "-";

        public void Count() => Heard += "!";
    }

    public sealed class EarlyOpener : Component
    {
        protected internal override void OnCreated() => ServiceUI.Show();
    }

    [Fact]
    public void PanelsAreTouchedInTheOrderOfShowingAndEscapeClosesThemFromTheTop()
    {
        using var game = Bare();
        Manager.ShowPanel(UIPanelNames.SETTINGUI, 500);
        var music = Part("Music");
        game.Tap("Service");
        Assert.Equal(["SettingUI", "ServiceUI"], Stack);
        Assert.Equal(0, Manager.GetTopPanelZ());
        AppropriateUI.Show();
        game.Run(0.5f);
        game.Player.Tap(music);
        Assert.True(MusicManager.self!.isMusic);

        foreach (var left in new[] { 2, 1, 0, 0 })
        {
            game.Player.Key(Key.Escape);
            Assert.Equal(left, Stack.Length);
        }
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void FocusMessagesEventsAndThePoolFollowShowingAndHiding()
    {
        using var game = Bare();
        List<string> events = [];
        Manager.PanelEvent += (name, isShow, stack) => events.Add($"{name} {isShow} {stack.Count}");
        game.AddPanel("A", "<FocusProbe/>");
        game.AddPanel("B", "<FocusProbe/>");
        Manager.ShowPanel("A", 100);
        Manager.PrefarePanel("B");
        var (a, b) = (Manager.GetPanel("A")!, Manager.GetPanel("B")!);
        Assert.Equal((false, 1), (b.Active, b.LocalPosition.Z));
        var probe = Panels.OpenAbove<FocusProbe>("B", 500)!;
        Assert.Equal(600, Manager.GetTopPanelZ());

        Manager.ShowPanel("A", 0);
        Assert.Equal(["A", "B"], Stack);
        Assert.True(a.SiblingIndex > b.SiblingIndex);
        Assert.Null(Manager.GetTopPanel(2));
        Manager.HidePanel("B", true);
        Manager.HidePanel("Nothing", false);
        Manager.ShowPanel("Nothing", 0);
        game.Step();

        Assert.Equal(("+--++-", "+--"), (a.Get<FocusProbe>()!.Heard, probe.Heard));
        Assert.Equal(["A True 1", "B True 2", "A True 2", "B False 1", "Nothing False 1"], events);
        Assert.False(b.Alive());
        Assert.Contains("Nothing", Assert.Single(game.Errors));
    }

    [Fact]
    public void APanelCanBeOpenedBeforeTheManagerHasStarted()
    {
        using var game = TestGame.On("default");
        new SceneObject().Add<EarlyOpener>();
        Assert.Equal(["ServiceUI"], Stack);
    }

    [Theory, InlineData(1), InlineData(0)]
    public void APooledWindowPopsUpAtEveryShowingAlsoWhileTheGameIsFrozen(float timeScale)
    {
        using var game = Bare();
        Clock.Scale = timeScale;
        for (var i = 0; i < 2; i++)
        {
            ServiceUI.Show();
            Assert.True(Part("Window").LocalScale.X < 0.7f);
            game.Run(0.4f);
            Assert.Equal((1, 1), (Part("Window").LocalScale.X, Part("Veil").Get<Image>()!.Alpha));
            game.Player.Key(Key.Escape);
        }
    }

    [Fact]
    public void TipsRiseOneAfterAnotherTakeNoTouchAndLeaveNothing()
    {
        using var game = Bare();
        SettingUI.Show();
        game.Run(0.5f);
        for (var i = 0; i < 3; i++) Manager.showAlertTip("今日的特权奖励已经领取过了！");
        game.Run(0.5f);
        var heights = Manager.AlertTipPanel.Children.Select(tip => tip.LocalPosition.Y).ToArray();
        Assert.True(heights[0] > heights[1] && heights[1] > 100 && heights[2] == 100);

        game.Run(1);
        Assert.InRange(Manager.AlertTipPanel.Children[0].LocalPosition.Y - Part("Music").Position.Y, -30, 30);
        Assert.True(Part("Music").Get<Button>()!.IsReachable);
        game.Run(1);
        Assert.Empty(Manager.AlertTipPanel.Children);
    }

    [Fact]
    public void TipsThatComeTogetherNeverCoverEachOtherAndAFloodOfThemStaysOnTheScreen()
    {
        using var game = Bare();
        foreach (var tip in (string[])["购买成功！", "恭喜获得：\n钻石x30", string.Join('\n', Enumerable.Repeat("布兰x1", 16))]) Manager.showAlertTip(tip);
        for (; Manager.AlertTipPanel.Children.Count > 0; game.Step())
            Assert.All(Plates().Zip(Plates().Skip(1)), pair => Assert.True(pair.First.Bottom >= pair.Second.Top));

        for (var i = 0; i < 40; i++) Manager.showAlertTip("今天已经领取过了");
        Assert.All(Plates(), plate => Assert.True(plate.Top > Canvas.ScreenSize.Y / -2));

        static IEnumerable<(float Top, float Bottom)> Plates() => Manager.AlertTipPanel.GetAllBelow<Image>()
            .Select(plate => (Middle: plate.Owner.Position.Y, Half: plate.Size.Y * plate.Owner.LocalScale.Y / 2))
            .Select(plate => (plate.Middle + plate.Half, plate.Middle - plate.Half));
    }

    [Fact]
    public void OneKeyPressWorksOneReachableButton()
    {
        using var game = Bare();
        game.AddPanel("Keyed", """
            <FocusProbe/><Template path="Kit/Field" position="0 300"/>
            <Template path="Kit/ButtonGreen" click="Count"><Shortcut Key="Enter"/></Template>
            <Template path="Kit/ButtonGreen" position="0 -200" click="Count"><Shortcut Key="Enter"/></Template>
            <Template path="Kit/ButtonGreen" position="0 -400" click="Count"><Shortcut Key="P"/></Template>
            """);
        var probe = Panels.Open<FocusProbe>("Keyed")!;
        game.Run(0.5f);
        // The field takes the letter, but has no use for Enter.
        game.Player.Key(Key.P);
        game.Player.Key(Key.Enter);
        Assert.Equal("+!", probe.Heard);
        ServiceUI.Show();
        game.Run(0.5f);
        game.Player.Key(Key.Enter);
        Assert.Equal("+!-", probe.Heard);
    }

    [Fact]
    public void NoKeyPressesAButtonWithAPrice()
    {
        using var game = Bare();
        var keyed = Content.Paths<Template>("UI/currentUI")
            .SelectMany(path => Content.Load<Template>(path)!.Prototype.GetAllBelow<Shortcut>(inactiveToo: true)).ToList();
        Assert.NotEmpty(keyed);
        Assert.DoesNotContain(keyed, key => key.Owner.GetBelow<PayPriceHelper>(inactiveToo: true) is not null);
    }

    [Fact]
    public void TheSettingsSwitchMusicAndTheKeyThatClosesAPageOfThePhoneReachesNoPanel()
    {
        using var game = Bare();
        SettingUI.Show();
        game.Tap("Music");
        Assert.Equal((false, "音乐：开"), (MusicManager.self!.isMusic, TextOf("Music")));
        game.Tap("Service");
        game.Tap("Complain");
        Assert.Contains(game.Page!.Owner.GetAllBelow<Label>(), label => label.Text == "客服");
        game.Run(1);
        game.Player.KeyDown(Key.Escape);
        game.Run(0.5f);
        Assert.Null(game.Page);
        Assert.Equal(["SettingUI", "ServiceUI"], Stack);
    }

    [Fact]
    public void APanelAtRestAllocatesNothing()
    {
        using var game = Bare("tv");
        WidgetSample.Show();
        SettingUI.Show();
        game.Run(3);
        Garbage.Ends(() => game.Step(30));
    }
}
