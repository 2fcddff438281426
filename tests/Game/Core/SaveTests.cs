namespace Scamper.Tests;

/// <summary>What the player has must outlive restarts, crashes and damaged files.</summary>
public sealed class SaveTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("", 0)]
    [InlineData("a", 2)]
    [InlineData("ab", 3)]
    [InlineData("abc", 4)]
    [InlineData("abcd", 6)]
    [InlineData("钻石 <1&2>", 16)]
    public void TheScrambleCanBeReversed(string text, int length)
    {
        var scrambled = MD5Code.Encode(text);
        Assert.Equal((length, text), (scrambled.Length, MD5Code.Decode(scrambled)));
        Assert.All(scrambled, c => Assert.InRange(c, '?', '~'));
        // A single character too many is left out.
        Assert.Equal(text, MD5Code.Decode(length % 4 == 0 ? scrambled + "?" : scrambled));
    }

    [Fact]
    public void ValuesAreTextsAndOnlyMissingOnesGiveTheDefault()
    {
        Assert.Equal((7, 0.5f, "none"), (PlayerUtils.GetInt("k", 7), PlayerUtils.GetFloat("k", 0.5f), PlayerUtils.GetString("k", "none")));
        PlayerUtils.Save("k", 12);
        Assert.Equal((12, 12f, "12"), (PlayerUtils.GetInt("k", 7), PlayerUtils.GetFloat("k", 0.5f), PlayerUtils.GetString("k", "none")));
        PlayerUtils.Save("k", -0.1f);
        Assert.Equal((0, -0.1f), (PlayerUtils.GetInt("k", 7), PlayerUtils.GetFloat("k", 7)));
        PlayerUtils.Save("k", new string('9', 200));
        Assert.Equal(0, PlayerUtils.GetInt("k", 7));
        PlayerUtils.Save("k", "");
        Assert.Equal((true, 0, ""), (PlayerUtils.HasKey("k"), PlayerUtils.GetInt("k", 7), PlayerUtils.GetString("k", "none")));
        Assert.Null(PlayerPrefsWrapper.GetByteArray("bytes", null));
        PlayerPrefsWrapper.SetByteArray("bytes", [0, 255]);
        Assert.Equal([0, 255], PlayerPrefsWrapper.GetByteArray("bytes", null));
    }

    [Fact]
    public void ACrashLosesNoMoreThanTheFrameAndADamagedFileNoMoreThanTheLastChange()
    {
        for (var frame = 1; frame <= 3; frame++)
        {
            PlayerUtils.Save("count", frame);
            Settings.SetText("a\tb\\n\n", "c\n\\n\t");
            game.Step();
        }
        PlayerUtils.Save("count", 4);
        game.Restart();
        Assert.Equal((3, "c\n\\n\t"), (PlayerUtils.GetInt("count", 0), Settings.GetText("a\tb\\n\n")));

        var file = Path.Combine(game.DataFolder, "settings");
        var whole = File.ReadAllText(file);
        foreach (var damaged in (string[])[whole[..^20], "", whole.Replace("end", "i x\tnumber\nend"), whole.Replace("end", "t x\\\tends early\n\nend")])
        {
            File.WriteAllText(file, damaged);
            game.Restart();
            Assert.Equal(2, PlayerUtils.GetInt("count", 0));
        }
    }

    [Fact]
    public void ACopyWithWindowsLineEndsIsReadAndWhatCannotBeReadIsKept()
    {
        Settings.SetText("name", "甲\r\n乙");
        game.Step();
        var file = Path.Combine(game.DataFolder, "settings");
        File.WriteAllText(file, File.ReadAllText(file).Replace("\n", "\r\n"));
        game.Restart();
        Assert.Equal("甲\r\n乙", Settings.GetText("name"));

        foreach (var newer in (string[])["v2 first", "v2 second"])
        {
            File.WriteAllText(file, newer);
            File.Delete(file + ".previous");
            game.Restart();
            Settings.SetInt("coins", 5);
            game.Step();
        }
        Assert.Equal("v2 first", File.ReadAllText(file + ".unreadable-1"));
        Assert.Equal("v2 second", File.ReadAllText(file + ".unreadable-2"));
    }

    [Fact]
    public void ADataFolderThatIsRemovedDuringPlayIsMadeAgain()
    {
        Directory.Delete(game.DataFolder, true);
        // For some frames no folder can be made there, as on a disk that has gone.
        File.WriteAllText(game.DataFolder, "");
        Settings.SetInt("coins", 5);
        game.Step(2);
        File.Delete(game.DataFolder);
        game.Step();
        game.Restart();
        Assert.Equal(5, Settings.GetInt("coins"));
    }

    [Fact]
    public void ASecondGameInTheSameDataFolderDoesNotStart()
    {
        Settings.SetInt("coins", 5);
        game.Step();
        using (new TestGame())
        using (new FileStream(Path.Combine(game.DataFolder, "settings.lock"), FileMode.Open, FileAccess.Write, FileShare.None))
            Assert.Contains(game.DataFolder, Assert.Throws<DataFolderInUseException>(game.Restart).Message);
        game.Restart();
        Assert.Equal(5, Settings.GetInt("coins"));
    }

    [Fact]
    public void WhereNothingCanBeReadOrWrittenTheGameStartsAllTheSame()
    {
        Settings.SetInt("coins", 5);
        game.Step();
        // The folder is no folder any more, as on a disk that has gone.
        Directory.Delete(game.DataFolder, true);
        File.WriteAllText(game.DataFolder, "");
        game.Restart();
        Settings.SetInt("coins", 6);
        game.Step();
        Assert.Equal(6, Settings.GetInt("coins"));
    }

    [Fact]
    public void EachInstallationStoresUnderKeysOfItsOwnAndKeepsThem()
    {
        var key = PlayerUtils.GetKey("count");
        game.Step();
        game.Restart();
        Assert.Equal(key, PlayerUtils.GetKey("count"));
        using var other = new TestGame();
        Assert.NotEqual(key, PlayerUtils.GetKey("count"));
    }
}
