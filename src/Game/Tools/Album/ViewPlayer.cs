using System.Diagnostics;
using Scamper.Game.Ads;
using Scamper.Game.App;
using Scamper.Game.MapFlow;
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Tools;

/// <summary>Brings a game to a view's stage and shows the view, in whichever host steps the game.</summary>
/// <param name="step">Advances the game by one frame.</param>
public sealed class ViewPlayer(PanelView view, Action step)
{
    /// <summary>How long a stage may take to load, by the computer's clock. The game's is no measure: many frames pass while other threads read the roads.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromMinutes(2);

    /// <summary>What the player of every view owns.</summary>
    static readonly (ItemID Item, int Count)[] Stock =
    [
        (ItemID.Coin, 12860), (ItemID.Diamond, 140), (ItemID.Shield, 3), (ItemID.DoubleCoin, 2), (ItemID.Magnet, 5), (ItemID.StartFly, 1),
        (ItemID.Apple, 24), (ItemID.Honey, 6), (ItemID.Melon, 12), (ItemID.Peach, 4), (ItemID.Role2, 1),
    ];

    SceneObject[] stage = [];

    public PanelView View => view;

    /// <summary>The name of the template that the view is to show.</summary>
    public string PanelName => view.Name.Split('-')[0];

    /// <summary>The visible panels that the view has opened, bottom first.</summary>
    public List<SceneObject> Opened => Manager.showUIList.FindAll(panel => !stage.Contains(panel) || IsNamed(panel));

    static UIManager Manager => UIManager.instance!;

    /// <param name="phone">Takes the place of the view's own.</param>
    public static GameSetup Setup(PanelView view, string dataFolder, string? phone = null)
    {
        var game = Launch.Setup(dataFolder, phone: phone ?? view.Phone);
        return game with
        {
            Seed = 1,
            Start = () =>
            {
                game.Start();
                Launch.SkipLessons();
                if (view.Stage == ViewStage.Bare)
                {
                    Launch.StartApp(loadsGame: false).Owner.Survives = true;
                    Scenes.Load("Backdrop");
                }
                foreach (var (item, count) in Stock) ItemManager.instance!.AddItem(item, count);
            },
        };
    }

    public bool IsNamed(SceneObject panel) => Manager.NameOf(panel)?.Split('/')[^1] == PanelName;

    public void ReachStage()
    {
        // The stock and the runs of the views earn achievements, whose banner would cover every panel.
        if (PanelName != "AchievementBanner") Scenes.FindComponent<AchievementTipsUI>()?.DestroyNow();
        // The phone's first answers, such as the server's list, come after the first frame, and its adverts take a second to load.
        Wait(0.2f);
        if (KRVSDKAssist.isAdsOpen(VideoPos.Revive)) Wait(1.5f);
        if (view.Stage != ViewStage.Bare) WaitFor("the menu", () => MainUI.instance.Alive());
        if (view.Stage == ViewStage.Run)
        {
            AssetManager.self!.isShowStartScene = false;
            MainUI.LeaveForHub();
            RoleUI.instance!.OnClickStartEndlessGame();
            Wait(1);
        }
        stage = [.. Manager.showUIList];
    }

    public void Show(float seconds)
    {
        view.Show();
        Wait(seconds);
    }

    /// <summary>Hides what the view has opened, without the consequences that a panel's own close button may have.</summary>
    public void Close()
    {
        foreach (var panel in Enumerable.Reverse(Opened)) Manager.HidePanel(Manager.NameOf(panel)!, false);
        step();
    }

    void Wait(float seconds)
    {
        for (var frame = 0; frame < seconds / HeadlessHost.FrameTime; frame++)
        {
            step();
            // A start page or an interstitial would cover the view.
            Launch.ClosePhonePage();
        }
    }

    void WaitFor(string what, Func<bool> isThere)
    {
        for (var start = Stopwatch.GetTimestamp(); !isThere();)
            if (Stopwatch.GetElapsedTime(start) < Patience) step();
            else throw new TimeoutException($"{view.Name}: the game has not reached {what}");
    }
}
