/*
 * Follows a table from the packaged files and from updated copies in the data folder into a list
 * of rows. FileUtil.loadConfig prefers the updated copy, and falls back on the packaged one when
 * the updated copy breaks. Load and Updated are the shared helpers: one turns a load into a short
 * text, the other gives the path of the updated copy for a test to damage. Further tests cover
 * reloading, scrambled files, the names allowed for each kind, and pictures, which follow the same
 * order of copies.
 */
using System.Text;

namespace Scamper.Tests;

/// <summary>Which copy of a table is read, and what becomes of broken ones.</summary>
public sealed class TableTests : IDisposable
{
    /// <summary>
    /// The replacements in Boot take effect only once a test copies that template, so the other
    /// tests still read prices itself. The second one is disabled, so evil keeps its own table,
    /// whose entity declaration must be refused.
    /// </summary>
    readonly TestGame game = new(
        ("tables/data/prices.xml", Table("packaged")),
        ("tables/data/prices_tv.xml", Table("television")),
        ("tables/data/evil.xml", "<!DOCTYPE a [<!ENTITY b \"c\">]>" + Table("&b;")),
        ("pictures/Icons/Pear.svg", """<svg xmlns="http://www.w3.org/2000/svg" width="64" height="64"/>"""),
        ("templates/Boot.xml", """
            <Object><FileUtil>
              <replaceCfgNames oriFileName="prices" replacedFileName="prices_tv"/>
              <replaceCfgNames oriFileName="evil" replacedFileName="prices" enable="false"/>
            </FileUtil></Object>
            """));

    public void Dispose() => game.Dispose();

    public sealed class Row
    {
        public string name = "";
        public int price = 1;
    }

    /// <summary>
    /// The root is named as XML serialization names a list of Row, and price is left out to keep
    /// its initial value.
    /// </summary>
    static string Table(string name) => $"<ArrayOfRow><Row><name>{name}</name></Row></ArrayOfRow>";

    static string Load(string table, bool isDefault = false)
    {
        var rows = new List<Row>();
        // The result tells whether an updated copy was found broken, not whether rows were loaded,
        // so both go into the text.
        var wasBroken = FileUtil.loadConfig(table, ref rows, null, isDefault);
        return (rows.Count == 0 ? "nothing" : rows[0].name) + (wasBroken ? " after a broken one" : "");
    }

    static string Updated(string table) => PathConfig.getFilePath(ConfigType.XML, table, true);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AnUpdatedCopyGoesFirstUntilItBreaks(bool scrambled)
    {
        Assert.Equal("packaged", Load("prices"));
        FileUtil.writeConfigToFile("prices", new List<Row> { new() { name = "新的" } }, scrambled);
        // In the scrambled form the name must not be readable in the raw file.
        Assert.Equal(scrambled, !File.ReadAllText(Updated("prices")).Contains("新的"));
        Assert.Equal(("新的", "packaged"), (Load("prices"), Load("prices", isDefault: true)));

        var bytes = File.ReadAllBytes(Updated("prices"));
        // Nine missing bytes spoil the plain and the scrambled form alike. The tuple below is
        // evaluated from left to right, so File.Exists looks after the load has deleted the copy,
        // and the load after that no longer reports a broken one.
        File.WriteAllBytes(Updated("prices"), bytes[..^9]);
        Assert.Equal(("packaged after a broken one", false), (Load("prices"), File.Exists(Updated("prices"))));
        Assert.Equal("packaged", Load("prices"));
    }

    [Fact]
    public void AMalformedTableLeavesTheResultAlone()
    {
        // A packaged table that is refused gives no rows, just like a missing one, and is not
        // reported as a broken update.
        Assert.Equal(("nothing", "nothing"), (Load("evil"), Load("missing")));
        Assert.Equal((true, false, false), (FileUtil.HasCfg("prices"), FileUtil.HasCfg("missing"), FileUtil.HasCfg("../settings")));
        var rows = new List<Row>();
        // An empty text, a foreign root, an unknown element and a price that is no number each
        // make the whole table fail, and the list passed by reference stays as it was.
        foreach (var text in (string[])["", "<html/>", "<ArrayOfRow><Rwo/></ArrayOfRow>", "<ArrayOfRow><Row><price>much</price></Row></ArrayOfRow>"])
            Assert.False(LTool.OpenSerializedInfoByContent(text, ref rows));
        Assert.Empty(rows);
    }

    [Fact]
    public void AReplacedTableReloadsUnderTheNameThatItsOwnerKnows()
    {
        Content.Load<Template>("Boot")!.Copy();
        var rows = new List<Row>();
        var told = new List<string>();
        FileUtil.loadConfig("prices", ref rows, told.Add);
        // This owner throws when told. The error has to be logged and must not keep the tables
        // after it from reloading.
        FileUtil.loadConfig("missing", ref rows, _ => throw new InvalidOperationException("broken owner"));
        Assert.Equal(("television", "nothing"), (rows[0].name, Load("evil")));
        foreach (var arrived in (string[])["missing", "prices", "prices_tv"]) FileUtil.ReloadConfig(arrived);
        // The rows came from prices_tv, yet the owner hears prices, the name it asked for, and
        // hears it once although both names arrived.
        Assert.Equal(["prices"], told);
        Assert.Single(game.Errors, text => text.Contains("broken owner"));
    }

    [Fact]
    public void AFileIsScrambledOnceAndReadsBackAsItWas()
    {
        var path = game.DataFolder + "/a/b.txt";
        // No file exists yet, so scrambling has to pass quietly and reading gives an empty text.
        LTool.EncryptFile(path);
        Assert.Equal("", LTool.DecryptFile(path));
        FileUtil.writeToFile(Encoding.UTF8.GetBytes("\uFEFF红包 1"), path);
        var scrambled = File.ReadAllBytes(path);
        Assert.Equal([5, 0, 0, 0], scrambled[..4]);
        Assert.InRange(scrambled[8], 16, 77);
        LTool.EncryptFile(path);
        // These bytes are scrambled already and must not be scrambled again, as a single
        // DecryptFile has to give the text. The byte order mark is gone by then.
        FileUtil.writeToFile(scrambled, path);
        Assert.Equal("红包 1", LTool.DecryptFile(path));

        // Something stands in the way of writing, as a full disk would.
        Directory.CreateDirectory($"{path}.{Environment.ProcessId}.new");
        // A folder occupies the name under which the new content is first written, so saving
        // reports false and the old content stays whole.
        Assert.False(LTool.SerializeInfo(new Row(), path, true));
        Assert.Equal("红包 1", LTool.DecryptFile(path));
    }

    [Theory]
    [InlineData(ConfigType.XML, "a", true)]
    [InlineData(ConfigType.TEXT, "a/b.txt", true)]
    [InlineData(ConfigType.XML, "../a", false)]
    [InlineData(ConfigType.IMAGE, "a/../../XML/a", false)]
    [InlineData(ConfigType.TEXT, "/tmp/a", true)]
    [InlineData(ConfigType.TEXT, "..", false)]
    [InlineData(ConfigType.TEXT, "", false)]
    [InlineData(ConfigType.NONE, "a", false)]
    [InlineData((ConfigType)9, "a", false)]
    public void NamesStayInTheFolderOfTheirKind(ConfigType type, string name, bool allowed)
    {
        // A leading slash is allowed because the path still ends up below the folder. Names that
        // climb out are refused, even into the folder of another kind, as are empty names and
        // kinds without a folder.
        Assert.Equal(allowed, PathConfig.IsAllowed(type, name));
        if (allowed) Assert.StartsWith(game.DataFolder + "/temp/", Path.GetFullPath(PathConfig.getTmpFilePath(type, name)));
        else Assert.Throws<ArgumentException>(() => PathConfig.getFilePath(type, name, true));
    }

    [Fact]
    public void AnUpdatedPictureIsDecodedAndABrokenOneGivesWayToThePackagedOne()
    {
        var updated = PathConfig.getFilePath(ConfigType.IMAGE, "Icons/Pear", true);
        Directory.CreateDirectory(Path.GetDirectoryName(updated)!);
        File.WriteAllBytes(updated, PictureTests.Pixel);
        var widths = new List<float?>();
        FileUtil.getImg("Icons/Pear", (picture, _) => widths.Add(picture?.Width));
        // Three bytes are no picture, so the packaged one with its width of 64 is used and the
        // broken file is deleted. For a picture that exists nowhere the callback still comes, with
        // null.
        File.WriteAllBytes(updated, [1, 2, 3]);
        FileUtil.getImg("Icons/Pear", (picture, _) => widths.Add(picture?.Width));
        FileUtil.getImg("Icons/Nothing", (picture, _) => widths.Add(picture?.Width));
        Assert.Equal([1, 64, null], widths);
        Assert.False(File.Exists(updated));
    }
}
