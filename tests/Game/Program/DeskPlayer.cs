using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;
using Scamper.Phone;

namespace Scamper.Tests;

/// <summary>A player inside the real program. After each frame he looks at the game, but he acts only through the <see cref="Desk"/>.
/// He prints every screen that comes up, and his coins in the menu. A visit yields the seconds to wait.</summary>
static class DeskPlayer
{
    public const string VisitVariable = "SCAMPER_VISIT", ErrorMark = "error: ";

    /// <summary>Seconds of the game's frames, so that a slow machine has as many frames as a fast one at least.</summary>
    const float Moment = 0.5f, Patience = 300;

    static float time;

    static string? Top => UIManager.instance.Alive() ? UIManager.instance.GetTopPanel()?.Name.Replace("(Clone)", "") : null;

    public static void SitDown()
    {
        var visit = (Environment.GetEnvironmentVariable(VisitVariable) == nameof(FirstVisit) ? FirstVisit() : SecondVisit())
            .SelectMany(step => step).GetEnumerator();
        var (next, screen) = (0f, "");
        WindowHost.Drawn += seconds =>
        {
            if (time == 0) EngineLog.Written += Report;
            time += Math.Clamp(seconds, HeadlessHost.FrameTime, Clock.LongestFrame);
            if (Top is { } top && top != screen)
            {
                screen = top;
                Console.WriteLine(screen);
            }
            if (time >= next && visit.MoveNext()) next = time + visit.Current;
        };

        static void Report(string text, string trace, LogKind kind)
        {
            if (kind == LogKind.Error) Console.WriteLine(ErrorMark + text);
        }
    }

    public static IEnumerable<IEnumerable<float>> FirstVisit()
    {
        yield return BackToMenu();
        yield return Until(() => MainUI.instance!.toggle.On, () => Desk.Click(MainUI.instance!.toggle.Owner));
        yield return Until(() => Top != "MainUI", () => Press(nameof(MainUI.OnClickStartGameEndLess)));
        yield return Until(() => !Panels.IsOpen(UIPanelNames.ROLEUI), () => PressOrGoBack(nameof(RoleUI.OnClickStartEndlessGame)));
        yield return FollowTheGuide();
        yield return Until(() => Top == "PauseUI", () => Press(nameof(GameUI.OnClickPause)));
        yield return Until(() => Top != "PauseUI", () => Press(nameof(PauseUI.OnClickResume)));
        // He takes his hands off until the run is over.
        yield return Until(() => Death.Open is not null, () => { });
        yield return Until(() => Panels.IsOpen(UIPanelNames.RESULTUI), () =>
        {
            if (Death.Open is not null) Desk.Key("Escape");
        });
        yield return BackToMenu();
        yield return Leave();
    }

    public static IEnumerable<IEnumerable<float>> SecondVisit() => [BackToMenu(), Leave()];

    static IEnumerable<float> BackToMenu()
    {
        foreach (var wait in Until(() => Top == "MainUI" && Find(nameof(MainUI.OnClose)) is not null, GoBack)) yield return wait;
        Console.WriteLine($"{ItemManager.instance!.GetItem(ItemID.Coin).Count} coins");
    }

    /// <summary>The phone asks whether he means it.</summary>
    static IEnumerable<float> Leave() => Until(() => false, () =>
    {
        if (VirtualPhone.Current!.Screen.Page is null) PressOrGoBack(nameof(MainUI.OnClose));
        else Desk.Key("Return");
    });

    /// <summary>Sideways by the mouse, up and down by keys.</summary>
    static IEnumerable<float> FollowTheGuide()
    {
        for (var end = time + Patience; GameUI.is_Guide; GiveUpAfter(end))
        {
            var page = GuideUI.instance is { Running: true } guide ? guide.currentGuideGuide : Gesture.none;
            if (page is Gesture.left or Gesture.right)
                foreach (var wait in Desk.Swipe(new(page == Gesture.left ? -200 : 200, 0))) yield return wait;
            else if (page is Gesture.up or Gesture.down) Desk.Key(page == Gesture.up ? "Up" : "Down");
            else if (page == Gesture.Helmet) Press(nameof(HudProps.OnClickShield));
            yield return Moment;
        }
    }

    /// <summary>Acts again and again, since a press may come while a panel is still moving.</summary>
    static IEnumerable<float> Until(Func<bool> isDone, Action act)
    {
        for (var end = time + Patience; !isDone(); GiveUpAfter(end))
        {
            act();
            yield return Moment;
        }
    }

    static void GiveUpAfter(float end)
    {
        if (time > end) throw new TimeoutException($"Stuck in {Master.gameState} on {Top}, with {string.Join(", ", Touchable.AllReachable())}");
    }

    static void GoBack()
    {
        if (Top is not (null or "LoadingUI" or "MainUI")) Desk.Key("Escape");
    }

    static void PressOrGoBack(string operation)
    {
        if (!Press(operation) && Top != "RoleUI") GoBack();
    }

    static bool Press(string operation)
    {
        if (Find(operation) is not { } button) return false;
        Desk.Click(button.Owner);
        return true;
    }

    static Touchable? Find(string operation) => Touchable.AllReachable().Find(each => each is Button button && button.Click?.Operation == operation);
}
