using Scamper.Game.Platform;
using Scamper.Game.UIKit;
using Scamper.Phone;

namespace Scamper.Tests;

/// <summary>Works panels with real presses.</summary>
public static class PanelHands
{
    public static UIManager Manager => UIManager.instance!;

    /// <summary>The names of the visible panels, bottom first.</summary>
    public static string[] Stack => [.. Manager.showUIList.Select(Manager.GetPanelPrefabName)];

    /// <summary>The texts of the tips that are on the screen.</summary>
    public static string[] Tips => [.. Manager.AlertTipPanel.GetAllBelow<Label>().Select(label => label.Text)];

    /// <summary>A game with its managers and the server's list, but without any screen.</summary>
    public static TestGame Bare(string phone = "default") => Bare(PhoneFiles.Packaged.Load(phone));

    public static TestGame Bare(PhoneProfile phone)
    {
        var game = TestGame.On(phone);
        game.SkipScreens();
        return game;
    }

    /// <summary>An object of the top panel, by the names that lead to it.</summary>
    public static SceneObject Part(string path) =>
        path.Split('/').Aggregate(Manager.GetTopPanel()!, (above, name) => above.FindBelow(name) ?? throw new ArgumentException($"{above} has no {name}"));

    public static string TextOf(string path) => Part(path).GetBelow<Label>(inactiveToo: true)!.Text;

    /// <summary>Presses a key twice, as a hasty player does.</summary>
    public static void KeyTwice(this HeadlessHost player, Key key)
    {
        for (var press = 0; press < 2; press++)
        {
            player.Key(key);
            player.Run(0.2f);
        }
    }

    extension(TestGame game)
    {
        /// <summary>Steps a game that has just started until its managers are ready.</summary>
        public void SkipScreens()
        {
            PayConfigManager.Initialize();
            game.Step(3);
        }

        /// <summary>Taps an object of the top panel, once that has popped up.</summary>
        public void Tap(string path)
        {
            game.Run(0.5f);
            game.Player.Tap(Part(path));
        }

        /// <summary>Puts a panel under the root, where the manager finds it by its name.</summary>
        public void AddPanel(string name, string contents)
        {
            var file = Path.Combine(game.DataFolder, name + ".xml");
            File.WriteAllText(file, $"""<Object name="{name}" layer="UI" active="false">{contents}</Object>""");
            Template.Read(file).Copy(Manager.UIRoot).Name = name;
        }
    }
}
