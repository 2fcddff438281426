using Scamper.Game.Activities;

namespace Scamper.Tests;

public sealed class JewelTests
{
    const string Table = """
        <ArrayOfJewelItemFromList>
          <JewelItemFromList><id>2</id><mRate>30</mRate><mLimit>3</mLimit></JewelItemFromList>
          <JewelItemFromList><id>6</id><mRate>10</mRate></JewelItemFromList>
        </ArrayOfJewelItemFromList>
        """;

    /// <summary>A kind of which today has had enough never comes, however often it is drawn.</summary>
    [Theory]
    [InlineData(2, new[] { JewelType.BLUEJEWEL, JewelType.PEARL })]
    [InlineData(3, new[] { JewelType.PEARL })]
    public void TheTableSaysWhichJewelsComeAndHowManyADay(int today, JewelType[] expected)
    {
        using var game = new TestGame(("tables/data/JewelCfg.xml", Table));
        Settings.SetText("TodayCount2", MD5Code.Encode($"{today}"));
        var jewels = new SceneObject("Jewels").Add<JewelManager>();
        Assert.Equal(expected, Enumerable.Range(0, 200).Select(_ => jewels.GetRandomItem()).Distinct().Order());
        // Another day, and an update of the table.
        Settings.Delete("TodayCount2");
        FileUtil.ReloadConfig("JewelCfg");
        Assert.Equal([0, 0], jewels.jewelItems.Select(item => item.mTodayCount));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void StatisticsTellWhatThePlayerHas()
    {
        using var game = new TestGame(("tables/data/none.xml", ""));
        var jewels = new SceneObject("Jewels").Add<JewelManager>();
        Assert.Equal((false, JewelType.NONE, "0000_1_3_3_3_3_3"), (jewels.CheckJewelAvailable(), jewels.GetRandomItem(), jewels.GetJewelStringData()));
        Settings.SetText("Jewel00000", MD5Code.Encode("12"));
        Settings.SetText("Jewel6", MD5Code.Encode("4"));
        Assert.Equal(("0000_12_3_3_3_3_3", 4), (jewels.GetJewelStringData(), JewelManager.GetJewelValue(6, "any")));
    }
}
