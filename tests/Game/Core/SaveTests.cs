/*
 * Drives the settings store through restarts, crashes, power cuts and damaged files, and checks
 * which value comes back. A test changes values through Settings or PlayerUtils, lets the game
 * step so that they reach the disk, tampers with the files and then restarts. The save has a main
 * file, a .previous file and numbered copies, and the tests differ in which of these they spoil.
 * PlayTo supplies a counter that grows by one for each second of play, so the value read back
 * tells how much play was lost.
 */
namespace Scamper.Tests;

/// <summary>What the player has must outlive restarts, crashes and damaged files.</summary>
public sealed class SaveTests : IDisposable
{
    readonly TestGame game = new();

    /// <summary>
    /// The names of the other save files start with this path, followed by .previous, .copy-,
    /// .unreadable- or .lock.
    /// </summary>
    string SettingsFile => Path.Combine(game.DataFolder, "settings");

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
        // Every three UTF-8 bytes become four characters of six bits each, and a rest of one or
        // two bytes becomes two or three characters. "钻石 <1&2>" has 6 + 6 = 12 bytes and so 16
        // characters. The 64 possible values fill the range from '?' to '~'.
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
        // Read as a whole number, "-0.1" gives 0 and not the default 7, because the key exists.
        PlayerUtils.Save("k", -0.1f);
        Assert.Equal((0, -0.1f), (PlayerUtils.GetInt("k", 7), PlayerUtils.GetFloat("k", 7)));
        // Two hundred nines overflow an int, and that too reads as 0.
        PlayerUtils.Save("k", new string('9', 200));
        Assert.Equal(0, PlayerUtils.GetInt("k", 7));
        // An empty text counts as stored, so HasKey is true and no default is used.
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
            // Tabs, line ends and backslashes stand in both key and value, since the file itself
            // uses tabs and line ends to part its records.
            Settings.SetText("a\tb\\n\n", "c\n\\n\t");
            game.Step();
        }
        // No step follows this change, so the restart finds the 3 of the last finished frame.
        PlayerUtils.Save("count", 4);
        game.Restart();
        Assert.Equal((3, "c\n\\n\t"), (PlayerUtils.GetInt("count", 0), Settings.GetText("a\tb\\n\n")));

        var whole = File.ReadAllText(SettingsFile);
        // The main file is cut short, emptied, given a number that is none, or given a stray
        // backslash and an empty line. Each time the whole file is refused and the state of the
        // frame before, with count 2, is used.
        foreach (var damaged in (string[])[whole[..^20], "", whole.Replace("end", "i x\tnumber\nend"), whole.Replace("end", "t x\\\tends early\n\nend")])
        {
            File.WriteAllText(SettingsFile, damaged);
            game.Restart();
            Assert.Equal(2, PlayerUtils.GetInt("count", 0));
        }
    }

    [Theory]
    [InlineData("")]
    [InlineData("\0\0\0\0")]
    public void APowerCutCostsSomeSecondsOfPlay(string left)
    {
        PlayTo(25);
        game.CutPower(left);
        var kept = Settings.GetInt("second");
        // Of 25 seconds played, at most ten may be lost.
        Assert.InRange(kept, 15, 25);

        // The next one comes in the middle of a copy.
        PlayTo(kept + 1);
        // Single also proves that exactly one copy holds the newest second. With that one torn,
        // the game has to fall back on a copy that holds the second kept before.
        var torn = Directory.EnumerateFiles(game.DataFolder, "*.copy-*").Single(file => File.ReadAllText(file).Contains($"second\t{kept + 1}\n"));
        File.WriteAllText(torn, "i seco");
        game.CutPower(left);
        Assert.Equal(kept, Settings.GetInt("second"));
        Assert.Empty(Directory.EnumerateFiles(game.DataFolder, "*.unreadable*"));
    }

    [Fact]
    public void APowerCutThatBringsBackOldFilesCostsNoMore()
    {
        PlayTo(5);
        string[] files = [SettingsFile, SettingsFile + ".previous"];
        var old = files.Select(File.ReadAllText).ToArray();
        PlayTo(25);
        // Both the main and the previous file go back to about second 5, so only the numbered
        // copies can still bring 15 or more.
        foreach (var (file, text) in files.Zip(old)) File.WriteAllText(file, text);
        game.Restart();
        Assert.InRange(Settings.GetInt("second"), 15, 25);
    }

    [Theory]
    [InlineData(".previous")]
    [InlineData(".copy-1")]
    public void ASpareSaveThatCannotBeReadCostsNothing(string spare)
    {
        PlayTo(5);
        // FileShare.None keeps the spare from being opened during the restart. Play must then go
        // on and be saved as usual once the stream is closed.
        using (new FileStream(SettingsFile + spare, FileMode.Open, FileAccess.Write, FileShare.None)) game.Restart();
        Assert.Equal(5, Settings.GetInt("second"));
        PlayTo(6);
        game.Restart();
        Assert.Equal(6, Settings.GetInt("second"));
    }

    [Fact]
    public void ASaveWaitsForNoFlush()
    {
        PlayTo(1);
        using var disk = new ManualResetEventSlim();
        DiskQueue.IsImmediate = false;
        // This flush blocks until the event is set. It waits twice as long as the check below may
        // take, so it cannot end early and hide a save that waits for it.
        DiskQueue.AddFlush(() => disk.Wait(2 * TestGame.LongestWait));
        PlayTo(2);
        Assert.True(SpinWait.SpinUntil(() => File.ReadAllText(SettingsFile).Contains("second\t2\n"), TestGame.LongestWait));
        disk.Set();
    }

    [Fact]
    public void AnOlderSaveThatIsPutBackByHandIsPlayed()
    {
        PlayTo(5);
        var old = File.ReadAllText(SettingsFile);
        PlayTo(25);
        // Only the main file is old here, while .previous still comes from later play. That tells
        // a save put back on purpose from a power cut that brings back both, so 5 wins over 25.
        File.WriteAllText(SettingsFile, old);
        game.Restart();
        Assert.Equal(5, Settings.GetInt("second"));
        PlayTo(6);
        game.Restart();
        Assert.Equal(6, Settings.GetInt("second"));
    }

    [Fact]
    public void ACopyWithWindowsLineEndsIsReadAndWhatCannotBeReadIsKept()
    {
        Settings.SetText("name", "甲\r\n乙");
        game.Step();
        // The line ends of the file change, but the one inside the value has to come back exactly
        // as it was set.
        File.WriteAllText(SettingsFile, File.ReadAllText(SettingsFile).Replace("\n", "\r\n"));
        game.Restart();
        Assert.Equal("甲\r\n乙", Settings.GetText("name"));

        foreach (var newer in (string[])["v2 first", "v2 second"])
        {
            File.WriteAllText(SettingsFile, newer);
            // Without .previous there is no earlier state to fall back on, so the game starts anew
            // and saves over the name. The unreadable text must be moved aside first, under a
            // number not yet taken.
            File.Delete(SettingsFile + ".previous");
            game.Restart();
            Settings.SetInt("coins", 5);
            game.Step();
        }
        Assert.Equal("v2 first", File.ReadAllText(SettingsFile + ".unreadable-1"));
        Assert.Equal("v2 second", File.ReadAllText(SettingsFile + ".unreadable-2"));
    }

    [Fact]
    public void ADataFolderThatIsRemovedDuringPlayIsMadeAgain()
    {
        Directory.Delete(game.DataFolder, true);
        // For some frames no folder can be made there, as on a disk that has gone.
        File.WriteAllText(game.DataFolder, "");
        Settings.SetInt("coins", 5);
        // Coins is set only once, so the failed write has to be tried again in a later frame
        // without a new change.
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
        // The stream holds the lock file as another running game would, and the exception has to
        // name the folder. Both are released before the next restart, which then succeeds.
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
        // Nothing reaches the disk here, so the value lives in memory only.
        Settings.SetInt("coins", 6);
        game.Step();
        Assert.Equal(6, Settings.GetInt("coins"));
    }

    [Fact]
    public void EachInstallationStoresUnderKeysOfItsOwnAndKeepsThem()
    {
        var key = PlayerUtils.GetKey("count");
        // The step saves the key's origin, without which the restart could give another key.
        game.Step();
        game.Restart();
        Assert.Equal(key, PlayerUtils.GetKey("count"));
        using var other = new TestGame();
        Assert.NotEqual(key, PlayerUtils.GetKey("count"));
    }

    /// <summary>Plays on, and saves each second of play.</summary>
    void PlayTo(int second)
    {
        // Counting goes on from the stored value, so after a loss PlayTo(kept + 1) plays a single
        // second, and a second already reached plays none.
        while (Settings.GetInt("second") < second)
        {
            Settings.SetInt("second", Settings.GetInt("second") + 1);
            game.Run(1, 0.1f);
        }
    }
}
