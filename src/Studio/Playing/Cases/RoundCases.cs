using Scamper.Game;
using Scamper.Game.Activities;
using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.MapFlow;
using Scamper.Game.Platform;
using Scamper.Game.Progression;
using Scamper.Game.Runner;
using Scamper.Game.UIKit;
using Scamper.Phone;

namespace Scamper.Studio.Playing;

public static class RoundCases
{
    public static IEnumerable<MonkeyCase> Rounds =>
    [
        .. Launch.Phones.Select(phone => Playing($"Whole rounds on {phone}", PhoneFiles.Packaged.Load(phone))),
        Playing("Whole rounds with garbled replies",
            PhoneFiles.Packaged.Load("adverts") with { Answers = new() { Text = """{"status":1,"param":7,"data":[{""" } }),
        Playing("Whole rounds without any Java class", PhoneProfile.Default with { MissingClasses = [.. JavaNames.All] }),
    ];

    public static IEnumerable<KillCase> Kills =>
    [
        new("The first start grants its stock and gifts once")
        {
            Scene = host => new Round(host).ToMenu(),
            MustHold = host =>
            {
                Setups.StartManagers(host);
                var owned = Array.ConvertAll([ItemID.Coin, ItemID.Diamond, ItemID.Role1, ItemID.Water, ItemID.LotteryTicket], ItemManager.CountOf);
                return owned is [1000, 20, 1, 5, 1] ? null : "the player owns " + string.Join(", ", owned);
            },
        },
        new("A run is paid out whole or not at all")
        {
            WayIn = host =>
            {
                var round = new Round(host).ToRun().Play(Skill.Good, 2).Die();
                PlayerControl.self!.AddCoin(120);
                Wallet.Note(ItemID.Coin);
                round.Host.Step();
            },
            Scene = host => new Round(host).GiveUp().Again(),
            MustHold = host =>
            {
                Setups.StartManagers(host);
                bool[] paid =
                [
                    Wallet.Gained(ItemID.Coin) > 0, ExpManager.instance!.curExp > 0,
                    ItemDropMgr.GetCardCount() > 0, Settings.Has("rank1"),
                ];
                return paid.Distinct().Count() == 1 ? null : "coins, experience, card and rank are paid: " + string.Join(", ", paid);
            },
        },
    ];

    /// <summary>What must hold on every screen of the round. It answers what is wrong, or null.</summary>
    public static string? WhatIsWrong()
    {
        if (Scenes.FindAll<GameUI>(inactiveToo: true).Count > 1) return "there are two HUDs";
        if (Wallet.FindDebt() is { } debt) return debt;
        var top = UIManager.instance!.GetTopPanel();
        // The flash uncovers a lesson that has begun anew.
        var isOverRun = top?.Get<GameUI>() is not null || top?.Get<GuideUI>() is not null || top?.Get<WhiteScreenUI>() is not null;
        return Master.gameState switch
        {
            GameState.Running when Panels.IsOpen(UIPanelNames.MAINUI) || Panels.IsOpen(UIPanelNames.ROLEUI) => "a run goes on behind the menus",
            GameState.Running when Round.IsDead => "a run goes on although its death is open",
            GameState.Running when KRVSDK.HasBannerShow() => "a banner has stayed into the run",
            GameState.Running when !isOverRun && top?.Get<IptvPanel>() is not null => $"a run goes on beneath {top}",
            GameState.Pause when top is null || top.Get<GameUI>() is not null => "the run is paused, and nothing leads on",
            _ => null,
        };
    }

    /// <summary>The monkey dies often, and is always short of diamonds, so that he meets every screen of a death.</summary>
    internal static MonkeyCase Playing(string name, PhoneProfile phone) => new(name)
    {
        Setup = folder => Launch.Setup(folder).On(phone),
        WayIn = host => new Round(host).ToMenu().Agree(),
        Steer = host =>
        {
            // On a football detour there is a shot at goal, in which nothing can kill him.
            var isEndless = GameUI.instnce is { cur_Game_type: GAME_TYPE.EndLess } && !MapManager.Instance!.IsWorldCupMode;
            if (isEndless && Master.gameState == GameState.Running && Dice.Range(0, 25) == 0) PlayerControl.self!.SetDead(DeadMode.Falloff);
            if (Panels.IsTop(UIPanelNames.MAINUI) && Dice.Range(0, 4) == 0 && MainUI.instance!.toggle is { On: false } agreement) agreement.Tap();
            if (VirtualPhone.Current!.Screen.Page is not null)
            {
                // The exit question is mostly closed, since the monkey would leave every few seconds.
                if (Panels.IsTop(UIPanelNames.MAINUI) && Dice.Range(0, 3) > 0) new Round(host).ClosePage();
            }
            else if (Dice.Range(0, 5) == 0)
            {
                // Left to himself he would press the shop's many buttons half of the time, and rarely run.
                if (Panels.IsTop(UIPanelNames.SHOPUI)) host.Key(Key.Escape);
                if (Panels.IsTop(UIPanelNames.ROLEUI)) RoleUI.instance!.OnClickStartEndlessGame();
            }
        },
        MustHold = WhatIsWrong,
    };
}
