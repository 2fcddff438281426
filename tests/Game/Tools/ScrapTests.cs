/*
 * Covers the XML and JSON test screens, the stored session settings and the list of resource
 * paths. Each test feeds in something damaged or out of range and checks that the result is a
 * default, an empty text or a logged error, not a failure.
 */
using Scamper.Game.Tools;

namespace Scamper.Tests;

/// <summary>The test screens and records that the game does not rely on.</summary>
public sealed class ScrapTests
{
    [Fact]
    public void TheXmlScreenLoadsWhatItSavedAndSurvivesADamagedFile()
    {
        using var game = new TestGame();
        // The verbatim string stores the backslash sequence itself, so the reader has to decode
        // it; its hex digits mix upper and lower case.
        File.WriteAllText(Path.Combine(game.DataFolder, "missionConfig"), @"a\u4E2d");
        Scenes.Load("Scraps");
        game.Step();
        Assert.Equal("a中\n", Scenes.FindComponent<JsonConfigReader>()!.label.Text);
        // Nothing is saved yet, so the first load shows the defaults.
        Assert.Equal("中文测试 ? 0 0", Press("load"));
        Press("save");
        Assert.Equal("ceshi1 测试2 1.23 50", Press("load"));
        Assert.DoesNotContain(null, Scenes.FindComponent<XmlOperator>()!.myData);
        File.WriteAllText(Path.Combine(game.DataFolder, "CeshiData.xml"), "<UserData");
        // A damaged file empties the labels; the old values must not stay.
        Assert.Equal("", Press("load"));
        Assert.Single(game.Errors);

        // Taps a button and joins the labels. Trim turns a row of empty labels into an empty
        // string.
        string Press(string button)
        {
            game.Player.Tap(Scenes.Find(button)!);
            return string.Join(' ', Scenes.FindComponent<XmlOperator>()!.values.Select(label => label.Text)).Trim();
        }
    }

    /// <summary>
    /// With no stored start the first session sets it, and the calendar moved by three days gives
    /// 3. A text that is no date gives 0.
    /// </summary>
    [Theory]
    [InlineData(null, 3)]
    [InlineData("yesterday", 0)]
    public void TheSettingsCountSessionsAndDaysWhateverIsStored(string? firstStart, int days)
    {
        using var game = new TestGame(("none", ""));
        Assert.Equal(1, ConfigParams.Instance.sessionsCount);
        if (firstStart is not null) Settings.SetText("FirstStart", firstStart);
        game.Step();
        game.Restart();
        Clock.Calendar = () => HeadlessHost.FirstDay.AddDays(3);
        Assert.Equal((2, days), (ConfigParams.Instance.sessionsCount, ConfigParams.Instance.daysFromFirstStart));
    }

    [Fact]
    public void AGroupOfPathsRefusesWhatItHoldsAndIgnoresWrongIndexes()
    {
        using var game = new TestGame(("none", ""));
        var group = new ResourceViewGroupData();
        group.AddPath(@"C:\Assets\Trees\pine.glb");
        // The same path as above once the drive, the Assets folder and the extension are taken
        // off, so it is refused and Count stays 1.
        group.AddPath("Trees/pine");
        group.RemoveAt(-1);
        Assert.Equal(["已存在：Trees/pine"], game.Errors);
        // With one path held, both -1 and 1 lie outside and give an empty text.
        Assert.Equal((1, "", ""), (group.Count, group.GetPath(-1), group.GetPath(1)));
        Assert.Equal(("Assets/Trees/pine.glb", "C:/Assets/Trees/pine"), (group.ProjectPath, group.PathWithoutExtend));
    }
}
