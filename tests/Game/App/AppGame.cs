using Scamper.Game;
using Scamper.Game.UIKit;
using Scamper.Phone;
using Scamper.Studio.Playing;

namespace Scamper.Tests;

/// <summary>Starts the meta-game in a test's game, and reads its inventory and screens.</summary>
public static class AppGame
{
    /// <summary>Starts the managers only: no loading screen, game scene or menu follows.</summary>
    public static TestGame WithManagers(this TestGame game)
    {
        Launch.StartApp(loadsGame: false);
        game.Step(3);
        return game;
    }

    /// <summary>Starts the whole game; the round waits at the loading screen.</summary>
    public static Round StartRound(this TestGame game)
    {
        Launch.StartApp();
        return new(game.Player);
    }

    /// <summary>The default phone, with some parameters of the server's list replaced.</summary>
    public static PhoneProfile Serving(this PhoneProfile phone, params (string Key, string Value)[] parameters)
    {
        var list = phone.ServerList.ToDictionary();
        foreach (var (key, value) in parameters) list[key] = System.Text.Json.Nodes.JsonValue.Create(value);
        return phone with { ServerList = list };
    }

    public static int CountOf(ItemID item) => ItemManager.CountOf(item);

    public static void SetCount(ItemID item, int count) => ItemManager.instance!.AddItem(item, count - CountOf(item));

    /// <summary>The texts of all tips, also of those that have risen and gone.</summary>
    public static List<string> Tips => [.. UIManager.instance!.AlertTipPanel.GetAllBelow<Label>(inactiveToo: true).Select(label => label.Text)];

    /// <summary>Whether a visible label reads so.</summary>
    public static bool Shows(string text) => Scenes.FindAll<Label>().Exists(label => label.Text == text);

    /// <summary>The name of the panel on top, without its folder.</summary>
    public static string? Top => UIManager.instance!.GetTopPanel() is { } panel ? UIManager.instance.NameOf(panel)!.Split('/')[^1] : null;
}
