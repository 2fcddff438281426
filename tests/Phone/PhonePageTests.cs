using Scamper.Game.Platform;

namespace Scamper.Tests;

public sealed class PhonePageTests : PlatformGame
{
    readonly List<bool> shared = [];

    void OpenPage() => Sdk.shareWeiXin(1234, shared.Add);

    [Fact]
    public void APressThatBeginsInTheFirstHalfSecondDoesNothing()
    {
        OpenPage();
        var button = Canvas.ToPointer(Game.Page!.blue.Owner.Position);
        Game.Run(0.3f);
        Game.Player.Tap(button);
        Game.Player.Key(Key.Enter);
        Game.Player.Press(button);
        Game.Run(0.5f);
        Game.Player.Release(button);
        Game.Step(2);
        Assert.Empty(shared);
        Game.ConfirmPage();
        Assert.Equal([true], shared);
    }

    [Fact]
    public void AHammeringThumbConfirmsNoPageThatOpensMeanwhile()
    {
        OpenPage();
        for (var press = 0; press < 8; press++)
        {
            Game.Run(press % 2 == 0 ? 0.2f : 0.4f);
            Game.Player.Key(Key.Enter);
        }
        Assert.Empty(shared);
        Game.Run(0.5f);
        Game.Player.Key(Key.Enter);
        Assert.Equal([true], shared);
    }

    [Theory]
    [InlineData(true, Key.Enter), InlineData(false, Key.Left, Key.Enter), InlineData(true, Key.Left, Key.Right, Key.Enter), InlineData(false, Key.Escape)]
    public void KeysWorkThePage(bool confirms, params Key[] keys)
    {
        OpenPage();
        Game.Run(0.6f);
        foreach (var key in keys) Game.Player.Key(key);
        Assert.Equal([confirms], shared);
    }

    [Fact]
    public void TheGameSeesNeitherInputUnderAPageNorTheKeyThatClosedIt()
    {
        var seen = 0;
        Game.Player.Stepped += () => seen += Pointer.Touches.Count + Enum.GetValues<Key>().Count(key => Keys.Down(key) || Keys.Held(key) || Keys.Released(key));
        OpenPage();
        Game.Run(0.6f);
        Game.Player.Swipe(new(100, 100), new(300, 100));
        Game.Player.Key(Key.Up);
        Game.Player.KeyDown(Key.Escape);
        Game.Step(5);
        Assert.Null(Game.Page);
        Game.Player.KeyUp(Key.Escape);
        OpenPage();
        Game.ClosePage();
        Assert.Equal(0, seen);
        Game.Player.Key(Key.Escape);
        Assert.Equal(2, seen);
    }

    [Fact]
    public void PagesWaitForEachOtherAndAreAnnounced()
    {
        List<(bool, int)> announced = [];
        VantoroManager.OnSDKDialogShowEvent2 += (shown, count) => announced.Add((shown, count));
        Sdk.openKefu();
        Payments.paymentSdk.exitGame();
        Assert.Contains(Sdk.getUid(), Game.Page!.Words);
        Game.ClosePage();
        Assert.Null(Application.ExitCode);
        Game.ConfirmPage();
        Assert.Equal([(true, 1), (false, 0), (true, 1), (false, 0)], announced);
        Assert.Equal(0, Application.ExitCode);
    }

    [Fact]
    public void AnIdlePhoneAllocatesNothing() => Garbage.Ends(Game.Phone.Outbox.Deliver);
}
