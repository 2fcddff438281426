using Scamper.Game;
using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Progression;
using Scamper.Game.Runner;
using Scamper.Game.Tools;
using Scamper.Game.UIKit;

using Scamper.Phone;

namespace Scamper.Studio.Playing;

/// <summary>Plays the round from the loading screen to the result by presses, as a player does: with the pointer, or with the remote's keys in the
/// TV edition. A step that finds nothing to press throws, and says what was within reach.</summary>
public sealed class Round(HeadlessHost host)
{
    /// <summary>The seconds of game time that a step waits for its screen.</summary>
    const float Patience = 20;

    /// <summary>The seconds that a panel is given to pop up before it is pressed.</summary>
    const float Settling = 0.4f;

    public HeadlessHost Host => host;

    /// <summary>Whether a death has opened the tap game or the revive offer.</summary>
    public static bool IsDead => Death.Open is not null;

    /// <summary>Waits for the loading screen to end, and closes the notices over the menu.</summary>
    /// <param name="withLessons">Whether a new profile keeps its tutorial run, the lesson of the revive offer and the intro.</param>
    public Round ToMenu(bool withLessons = false)
    {
        if (!withLessons)
        {
            Launch.SkipLessons();
            UIGuideManager.UI_IsGuide = false;
        }
        WaitFor("the menu", () => Panels.IsOpen(UIPanelNames.MAINUI));
        if (!withLessons) AssetManager.self!.isShowStartScene = false;
        return CloseAllAbove(UIPanelNames.MAINUI);
    }

    /// <summary>Ticks the agreement in the menu.</summary>
    public Round Agree() => MainUI.instance!.toggle.On ? this : Press(MainUI.instance.toggle);

    /// <summary>From the menu to the hub.</summary>
    public Round ToHub() => Agree().Press(nameof(MainUI.OnClickStartGameEndLess)).CloseAllAbove(UIPanelNames.ROLEUI);

    /// <summary>From the hub into the run, with the first role if the hub shows one that the player does not own.</summary>
    /// <param name="waitsOutOffer">Whether the seconds pass in which the start flight is offered, and the HUD stands still.</param>
    public Round Start(bool waitsOutOffer = true)
    {
        if (RoleManager.instance!.Current?.isGet() == false) Press(nameof(RoleUI.OnClose)).CloseAllAbove(UIPanelNames.MAINUI).ToHub();
        return Press(nameof(RoleUI.OnClickStartEndlessGame))
            .WaitFor("the run",
                () => !DeclineVideo() && !EndPause() && Master.gameState == GameState.Running && !(waitsOutOffer && GameUI.instnce is { is_PushStartFly: true }));
    }

    /// <summary>From the loading screen into a plain run.</summary>
    public Round ToRun() => ToMenu().ToHub().Start();

    /// <summary>Lets the bot run until a death opens its screen, or for some seconds at most.</summary>
    public Round Play(Skill skill, float seconds = float.PositiveInfinity, float frameTime = HeadlessHost.FrameTime)
    {
        var bot = new Bot(host, skill);
        for (; seconds > 0 && (DeclineVideo() || Master.gameState is GameState.Running or GameState.Die) && !IsDead; seconds -= frameTime) bot.Step(frameTime);
        return this;
    }

    /// <summary>Kills the runner, as often as he gets up by himself, and waits for the death's screen.</summary>
    public Round Die() => WaitFor("the death's screen", () =>
    {
        DeclineVideo();
        if (Master.gameState != GameState.Running) return Master.gameState == GameState.Die && PlayerControl.self!.life <= 0 && HasDeathScreen();
        PlayerControl.self!.StopPlayerBlink();
        PlayerControl.self.SetDead(DeadMode.Falloff);
        return false;
    }, Clock.LongestFrame);

    /// <summary>Declines every way back into the run. The result screen is then open, perhaps beneath a pop-up.</summary>
    public Round GiveUp() => WaitFor("the result", () =>
    {
        if (!IsDead) return true;
        LookAndPress(Key.Escape);
        return false;
    });

    /// <summary>From the result screen to the hub.</summary>
    public Round Again() => CloseAllAbove(UIPanelNames.RESULTUI).Press(nameof(ResultUI.OnClickRestartBtn)).CloseAllAbove(UIPanelNames.ROLEUI);

    /// <summary>Closes the phone's page, if one is open.</summary>
    public Round ClosePage() => WaitFor("the phone's page to close", () =>
    {
        if (VirtualPhone.Current?.Screen.Page is { IsReady: true }) host.Key(Key.Escape);
        return VirtualPhone.Current?.Screen.Page is null;
    });

    /// <summary>Presses Escape until a panel is on top.</summary>
    public Round CloseAllAbove(string panel) => WaitFor(panel + " on top", () =>
    {
        host.Run(Settling);
        if (Panels.IsTop(panel) && Touchable.AllReachable().Exists(touchable => touchable.Owner.Root == Panels.Get(panel)!.Root)) return true;
        host.Key(Key.Escape);
        return false;
    });

    /// <summary>Presses the button within reach that calls an operation.</summary>
    /// <param name="name">The name of the button's object, where several call the operation.</param>
    public Round Press(string operation, string? name = null)
    {
        WaitFor($"a button for {operation} {name}", () => !SkipInterstitial() && Find() is not null);
        host.Run(Settling);
        WaitFor("the interstitial to close", () => !SkipInterstitial());
        return Press(Find() ?? throw Stuck($"the button for {operation} to stay"));

        Touchable? Find() => Touchable.AllReachable().Find(touchable =>
            touchable is Button button && button.Click?.Operation == operation && (name ?? button.Owner.Name) == button.Owner.Name);
    }

    /// <summary>Presses a video button, and watches its clip to the end.</summary>
    public Round Watch(string operation, string? name = null)
    {
        Press(operation, name).WaitFor("the video", () => VirtualPhone.Current!.Screen.Page is AdvertPage { IsVideo: true });
        WaitFor("the video's end", () => VirtualPhone.Current!.Screen.Page is not AdvertPage { IsVideo: true }, Clock.LongestFrame);
        host.Step(2);
        return this;
    }

    /// <summary>Closes the offer of a video that holds up the run, and says whether there was one.</summary>
    public bool DeclineVideo()
    {
        var isOffered = Master.gameState == GameState.Pause && (Panels.IsTop(UIPanelNames.UIGetStartFly) || Panels.IsTop(UIPanelNames.UIGetBoxShow));
        if (isOffered) LookAndPress(Key.Escape);
        return isOffered;
    }

    /// <summary>Closes the pause menu, which opens by itself after a loss of the focus, and says whether it was open.</summary>
    bool EndPause()
    {
        var isOpen = Panels.IsTop(UIPanelNames.PAUSEUI);
        if (isOpen) LookAndPress(Key.Enter);
        return isOpen;
    }

    /// <summary>Answers the shared dialog.</summary>
    public Round Answer(bool confirms)
    {
        WaitFor("the dialog", () => DialogUI.instance is not null);
        host.Run(Settling);
        return Press(confirms ? DialogUI.instance!.buttonConfirm2 : DialogUI.instance!.ButtonCancel);
    }

    public Round Press(Touchable target)
    {
        Look();
        if (IptvManager.Instance is not { } remote || target.Owner.GetAbove<IptvPanel>() is null) host.Tap(target.Owner);
        else if (target.Owner.Get<Exempt>() is not null && target.Owner.Get<Shortcut>() is { } shortcut) host.Key(shortcut.Key);
        else
        {
            MoveFocus(remote, target);
            host.Key(Key.Enter);
        }
        return this;
    }

    public Round WaitFor(string what, Func<bool> condition, float frameTime = HeadlessHost.FrameTime)
    {
        for (var end = Clock.Real + Patience; !condition(); host.Step(1, frameTime))
            if (Clock.Real > end) throw Stuck(what);
        return this;
    }

    void LookAndPress(Key key)
    {
        Look();
        host.Key(key);
    }

    /// <summary>Waits until the player can have seen what has come, since no press counts before.</summary>
    void Look()
    {
        while (ViewChange.IsRecent) host.Step();
    }

    /// <summary>Heads for the target's row and then along it; every third arrow is a random one, to get out of dead ends.</summary>
    void MoveFocus(IptvManager remote, Touchable target)
    {
        var random = new Random(0);
        WaitFor($"the focus on {target.Owner}", () =>
        {
            if (remote.Focused == target) return true;
            var way = target.Owner.Position - (remote.Focused?.Owner.Position ?? default);
            var arrow = MathF.Abs(way.Y) > remote.yOffsetMax ? way.Y > 0 ? Key.Up : Key.Down : way.X > 0 ? Key.Right : Key.Left;
            host.Key(random.Next(3) == 0 ? Key.Left + random.Next(4) : arrow);
            return false;
        });
    }

    /// <summary>Closes an interstitial, and says whether there was one.</summary>
    bool SkipInterstitial()
    {
        var isShown = VirtualPhone.Current?.Screen.Page is AdvertPage { IsVideo: false };
        if (isShown) host.Key(Key.Escape);
        return isShown;
    }

    static bool HasDeathScreen() => GameUI.instnce is { Owner.Active: false };

    static InvalidOperationException Stuck(string what) => new(
        $"Waited in vain for {what} in {Master.gameState}, with {UIManager.instance?.GetTopPanel()} on top. "
        + $"Within reach: {string.Join(", ", Touchable.AllReachable().Select(touchable => touchable.Owner.Name))}");
}
