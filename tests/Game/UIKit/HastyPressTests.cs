using Scamper.Game.Platform;
using Scamper.Game.UIKit;
using static Scamper.Tests.PanelHands;

namespace Scamper.Tests;

public sealed class HastyPressTests
{
    public sealed class PreciousPanel : IptvPanel
    {
        public int Presses;

        public override bool IsCostlyToClose => true;

        public void OnClose() => Presses++;
    }

    [Theory]
    [InlineData("default", null)]
    [InlineData("default", Key.Enter)]
    [InlineData("default", Key.Escape)]
    [InlineData("tv", Key.Enter)]
    [InlineData("tv", Key.Escape)]
    public void NoPressTakesWhatHasOnlyJustCome(string phone, Key? key)
    {
        using var game = Bare(phone);
        game.AddPanel("Cover", "<IptvPanel/>");
        game.AddPanel("Precious", """<PreciousPanel/><Template path="Kit/ButtonGreen" name="Take" click="OnClose"><Shortcut Key="Enter"/></Template>""");
        var panel = Panels.Open<PreciousPanel>("Precious")!;
        AssertOnlyALaterPressCounts();

        Panels.Show("Cover");
        game.Run(1);
        Panels.Hide("Cover");
        AssertOnlyALaterPressCounts();

        VantoroManager.instance.vantoroSDK.showActivityPage(true);
        game.Run(1);
        if (key is null) game.ClosePage();
        else game.Player.Key(key.Value);
        Assert.Null(game.Page);
        AssertOnlyALaterPressCounts();

        void AssertOnlyALaterPressCounts()
        {
            panel.Presses = 0;
            // A finger that hammers on does not mean the panel, however long it has been there.
            for (var i = 0; i < 4; i++)
            {
                Press();
                game.Run(0.2f);
            }
            Assert.Equal(0, panel.Presses);
            game.Run(0.4f);
            Press();
            Assert.Equal(1, panel.Presses);
        }

        void Press()
        {
            if (key is null) game.Player.Tap(panel.Owner.FindBelow("Take")!);
            else game.Player.Key(key.Value);
        }
    }
}
