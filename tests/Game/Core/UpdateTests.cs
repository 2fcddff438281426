/*
 * Runs ConfigUpdateManager against a local ConfigServer and checks which files it fetches, when it
 * uses them and what it leaves alone. A test describes a version with Offer, puts the files on the
 * server, and calls Check, which lets the game work until no routine runs and compares the number
 * of requests. Read then shows which copy of a table the game uses, and also registers the test as
 * its owner, so that reloads are noted in reloaded. Whatever Offer lists but nobody puts on the
 * server is a download that fails.
 */
namespace Scamper.Tests;

/// <summary>Files replaced after release, against a server on this machine.</summary>
public sealed class UpdateTests : IDisposable
{
    readonly ConfigServer server = new();
    /// <summary>
    /// The packaged list for version 3 says that the package already brings b in version 5, which
    /// one of the tests relies on.
    /// </summary>
    readonly TestGame game = new(
        ("tables/data/a.xml", Table("packaged")),
        ("tables/data/b.xml", Table("packaged")),
        ("tables/data/updateConfig3.xml", """
            <UpdateInfo><version>0</version><items><UpdateItem><fileName>b</fileName><version>5</version></UpdateItem></items></UpdateInfo>
            """));
    readonly List<string> reloaded = [];

    public void Dispose()
    {
        // The game ends first, while the server it may still be asking is there.
        game.Dispose();
        server.Dispose();
    }

    static string Table(string text) => $"<ArrayOfString><string>{text}</string></ArrayOfString>";

    string Read(string table)
    {
        var rows = new List<string>();
        // Each read registers the owner anew, which is needed after a restart if the reload is to
        // be heard.
        FileUtil.loadConfig(table, ref rows, reloaded.Add);
        return rows.Count == 0 ? "nothing" : rows[0];
    }

    void Offer(int version, string groups, params UpdateItem[] items)
    {
        // Urls are completed in place, so an item can be offered only once.
        foreach (var item in items) item.url = server.Address + item.url;
        // Spaces part the groups and commas the ids in them: "1,2 3" gives the groups 1,2 and 3,
        // and an empty text gives none.
        var lists = groups.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(ids => ids.Split(',').Select(int.Parse));
        server.Put($"7/updateConfig{version}.xml", XmlRecords.Write(new UpdateInfo
        {
            version = version,
            items = [.. items],
            groups = [.. lists.Select((ids, i) => new UpdeteGroup { groupId = i, groupIds = [.. ids] })],
        }));
    }

    static UpdateItem Item(string name, int version = 1, int id = 0, ConfigType type = ConfigType.XML, string? url = null) =>
        new() { fileName = name, version = version, id = id, type = type, url = url ?? name };

    /// <summary>Lets the game look for updates until it has done with all that it asks the server for.</summary>
    void Check(int version, int requests)
    {
        // Lists and requests start empty, so the count covers this check alone: one for the list,
        // if it is fetched, and one for each file asked for, found or not.
        reloaded.Clear();
        server.Asked.Clear();
        GameDataManager.setVal(G_DataType.GAME_APP_ID, 7);
        GameDataManager.setVal(G_DataType.CONFIG_VERSION, version);
        // A restart destroys the manager, so it is made again when needed. Its root has to be set
        // before Initialize starts the requests.
        if (!ConfigUpdateManager.instance.Alive()) new SceneObject("updates").Add<ConfigUpdateManager>().updateRoot = server.Address;
        ConfigUpdateManager.instance!.Initialize();
        game.StepUntil(() => !Routine.AnyRuns);
        Assert.Equal(requests, server.Asked.Count);
    }

    [Fact]
    public void ChangedFilesArriveOnceAndTheirOwnersAreTold()
    {
        Offer(1, "", Item("a"), Item("t.txt", type: ConfigType.TEXT), Item("p", type: ConfigType.PREFAB), Item("i", type: ConfigType.IMAGE));
        server.Put("a", Table("new"));
        foreach (var name in (string[])["t.txt", "p"]) server.Put(name, [1, 2, 3]);
        server.Put("i", PictureTests.Pixel);
        // This read makes the test the owner of a, without which reloaded would stay empty.
        Assert.Equal("packaged", Read("a"));
        Check(0, 0);
        // One list and four files make five requests.
        Check(1, 5);
        Assert.Equal(("new", "a"), (Read("a"), string.Join(" ", reloaded)));
        Assert.Equal([1, 2, 3], File.ReadAllBytes(PathConfig.getFilePath(ConfigType.TEXT, "t.txt", true)));
        Assert.Equal(1, ConfigUpdateManager.getCurVersion("_c_v_k_"));
        Check(1, 0);
        game.Restart();
        // What was fetched is remembered across the restart, so the same version costs no request.
        Check(1, 0);
        Assert.Equal("new", Read("a"));

        // A file that has vanished is noticed and fetched alone, without asking for the list
        // again.
        File.Delete(PathConfig.getFilePath(ConfigType.PREFAB, "p", true));
        Check(1, 1);
    }

    [Fact]
    public void WhatIsBrokenOrHalfDeliveredChangesNothing()
    {
        Offer(1, "", Item("a"));
        server.Put("a", Table("first"));
        Check(1, 2);
        // The four cases are XML that breaks off, a forbidden document type, a delivery that stops
        // after 20, and an empty file. Each is downloaded, refused and leaves the first version in
        // use.
        foreach (var (text, sent) in
            ((string, int?)[])[("<ArrayOfString><string>", null), ("<!DOCTYPE a>" + Table("evil"), null), (Table("half"), 20), ("", null)])
        {
            server.Put("a2", text, sent);
            Offer(2, "", Item("a", 2, url: "a2"));
            Check(2, 2);
            Assert.Equal("first", Read("a"));
            // Without the stored list the next round fetches it again, so each round counts two
            // requests.
            File.Delete(PathConfig.getFilePath(ConfigType.XML, "updateConfig2", true));
        }
        // Here the list itself is no list, so nothing but that one request is made.
        server.Put("7/updateConfig2.xml", "<html>busy</html>");
        Check(2, 1);
        Assert.Equal("first", Read("a"));

        server.Put("i", PictureTests.Pixel);
        server.Put("i2", "busy");
        Offer(4, "", Item("i", type: ConfigType.IMAGE));
        Check(4, 2);
        // The newer picture cannot be decoded, so the older one must stay byte for byte.
        Offer(5, "", Item("i", 2, type: ConfigType.IMAGE, url: "i2"));
        Check(5, 2);
        Assert.Equal(PictureTests.Pixel, File.ReadAllBytes(PathConfig.getFilePath(ConfigType.IMAGE, "i", true)));
    }

    [Fact]
    public void AGroupIsUsedTogetherAndWaitsAcrossRestarts()
    {
        Offer(1, "1,2", Item("a", id: 1), Item("c", id: 2));
        server.Put("c", Table("new"));
        // The list, a and c are asked for, but a is missing on the server. As both belong to one
        // group, c has to wait although it has arrived.
        Check(1, 3);
        Assert.Equal(("packaged", "nothing"), (Read("a"), Read("c")));
        game.Restart();
        Read("a");
        Read("c");
        server.Put("a", Table("new"));
        // Only a is requested, as c was kept through the restart. With the group complete, both
        // are put to use and both owners are told.
        Check(1, 1);
        Assert.Equal("a c", string.Join(" ", reloaded));
        Assert.Equal(("new", "new"), (Read("a"), Read("c")));
    }

    [Fact]
    public void AnUpdateThatSucceedsLogsNoError()
    {
        // With all levels on, an error logged on the way to a successful update would show up in
        // game.Errors.
        Log.SetPrintLogTypes(PrintLogLevel.ALL);
        Offer(1, "1,2", Item("a", id: 1), Item("c", id: 2));
        foreach (var name in (string[])["a", "c"]) server.Put(name, Table("new"));
        Check(1, 3);
        Assert.Equal(("new", "new"), (Read("a"), Read("c")));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void ADownloadThatGotLostIsFetchedAgain()
    {
        Offer(1, "1,2", Item("a", id: 1), Item("c", id: 2));
        server.Put("c", Table("new"));
        Check(1, 3);
        // The waiting copy of c is deleted before its group is complete, so c has to be fetched a
        // second time together with a.
        File.Delete(PathConfig.getTmpFilePath(ConfigType.XML, "c"));
        server.Put("a", Table("new"));
        Check(1, 2);
        Assert.Equal(("new", "new"), (Read("a"), Read("c")));
    }

    [Fact]
    public void AFileThatThePackageBringsIsNotDownloadedAndHoldsUpNoGroup()
    {
        FileUtil.writeConfigToFile("b", new List<string> { "older update" }, true);
        // A text of the same name is another file.
        Offer(3, "1,2", Item("a", id: 1), Item("b", 5, 2), Item("b", 5, 3, ConfigType.TEXT));
        server.Put("b", "text");
        // The list, a and the text are requested, but not the table b. Since a fails, the group is
        // not used yet and the older update of b stays in place.
        Check(3, 3);
        Assert.Equal("text", File.ReadAllText(PathConfig.getFilePath(ConfigType.TEXT, "b", true)));
        Assert.Equal("older update", Read("b"));
        server.Put("a", Table("new"));
        Check(3, 2);
        // With a there the group is complete, and for b the packaged copy takes over from the
        // older update.
        Assert.Equal(("new", "packaged"), (Read("a"), Read("b")));
    }

    [Fact]
    public void NamesThatLeadOutOfTheirFolderWriteNothing()
    {
        Offer(1, "", Item("../evil"), Item("settings", type: ConfigType.NONE), Item("../../evil", type: ConfigType.TEXT), Item("a"));
        foreach (var name in (string[])["../evil", "settings", "../../evil", "a"]) server.Put(name, Table("new"));
        // Only the list and a are requested: names that lead out of their folder, and a kind
        // without a folder, are dropped before any download.
        Check(1, 2);
        Assert.Equal("new", Read("a"));
        Assert.Empty(Directory.GetFiles(game.DataFolder, "*evil*", SearchOption.AllDirectories));
        // An item named like the save file must not have put a table in its place.
        Assert.DoesNotContain("ArrayOf", File.ReadAllText(Path.Combine(game.DataFolder, "settings")));
    }

    [Fact]
    public void TheNewestListSaysWhereFilesLieAndWhichOnesThereAre()
    {
        Offer(1, "", Item("a"), Item("c"));
        server.Put("a", Table("first"));
        server.Put("c", Table("first"));
        Check(1, 3);
        Offer(2, "", Item("a", 2, url: "moved"), Item("b", 2));
        server.Put("moved", Table("second"));
        server.Put("b", Table("second"));
        Check(2, 3);
        // The second list no longer names c, so its update is not used any more, and as the
        // package has none, nothing is left to read.
        Assert.Equal(("second", "second", "nothing"), (Read("a"), Read("b"), Read("c")));
        Assert.Contains("moved", server.Asked);

        // The second version was a mistake: the server goes back to the first one.
        Check(1, 2);
        // Going back to a lower version works like any change of version: b, which the first list
        // does not name, is the packaged one again.
        Assert.Equal(("first", "packaged", "first"), (Read("a"), Read("b"), Read("c")));
    }
}
