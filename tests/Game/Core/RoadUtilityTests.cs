/*
 * Exercises the helpers for random numbers, XML records, dates, texts, the log and singletons
 * inside one TestGame. xUnit makes a new instance for each test, so each gets a fresh game, and
 * Dispose ends it. The log and singleton tests read their results from game.Errors, which gathers
 * messages in the order they were written.
 */
using Scamper.Game;

namespace Scamper.Tests;

/// <summary>What the road system counts on: repeatable numbers, texts, dates and records.</summary>
public sealed class RoadUtilityTests : IDisposable
{
    /// <summary>
    /// The packaged record leaves out name and open, so that a read shows whether the initial
    /// values of Plan survive.
    /// </summary>
    readonly TestGame game = new(
        ("tables/PreloadingData/forest.xml", """<?xml version="1.0"?><Plan><counts><int>3</int><int>4</int></counts><kind>红包</kind></Plan>"""));

    public void Dispose() => game.Dispose();

    public sealed class Plan
    {
        public string name = "unnamed";
        public G_DataType kind;
        public bool open = true;
        public float length;
        public Vector3 place;
        public List<int> counts = [];
        public Plan[] parts = [];
    }

    [Fact]
    public void TheSameSeedGivesTheSameNumbers()
    {
        var random = new RandomGenerator();
        random.Init(1);
        ulong[] first = [random.NextRandom(), random.NextRandom(), random.NextRandom()];
        Assert.Equal([16807UL, 282475249, 1622650073], first);
        random.Reset();
        Assert.Equal(16807, random.valueInt);
        for (var i = 0; i < 1000; i++)
        {
            Assert.InRange(random.Range(3, 9), 3, 8);
            Assert.InRange(random.Range(-1f, 1f), -1, 1);
        }
        random.Init(0);
        Assert.Equal((0UL, 3, 3f), (random.NextRandom(), random.Range(3, 9), random.Range(3f, 9f)));
    }

    [Fact]
    public void RecordsAreWrittenAndReadBackAndKeepWhatTheTextLeavesOut()
    {
        // A name works with its extension, as here, and a record that does not exist gives null
        // instead of throwing.
        var read = XMLReader<Plan>.ImportXMLDataInPlayingMode("PreloadingData/forest.xml")!;
        Assert.Equal(("unnamed", G_DataType.红包, true), (read.name, read.kind, read.open));
        Assert.Equal([3, 4], read.counts);
        Assert.Null(XMLReader<Plan>.ImportXMLDataInPlayingMode("PreloadingData/desert"));

        var file = new XMLReader<Plan>(game.DataFolder + "/plans", "a.xml");
        Assert.Null(file.ImportXMLDataInEditorMode());
        // The name holds characters that XML must escape, and parts nests one record that was read
        // and one with nothing but initial values.
        file.ExportXMLDataInEditorMode(new() { name = "<森林> & \"b\"", open = false, length = 0.1f, place = new(1, 2.5f, -3), counts = [7], parts = [read, new()] });
        var back = file.ImportXMLDataInEditorMode()!;
        Assert.Equal(("<森林> & \"b\"", false, 0.1f, new(1, 2.5f, -3), 2), (back.name, back.open, back.length, back.place, back.parts.Length));
        Assert.Equal([3, 4], back.parts[0].counts);
        file.DeleteXMLData();
        Assert.Null(file.ImportXMLDataInEditorMode());
    }

    [Fact]
    public void TextsAndDatesFollowTheirForms()
    {
        Assert.Equal("01/01/1970", DateUtil.ConvertToString(0));
        // Dashes are accepted on reading, but slashes are written.
        Assert.Equal("05/03/2024 07:08:09", DateUtil.ConvertToStringWithSeconds(DateUtil.ConvertToInt32("05-03-2024 07:08:09")));
        // A time that breaks off after the hour gives DateTime.MinValue, not an exception.
        Assert.Equal(DateTime.MinValue, DateUtil.ConvertToDateTime("05/03/2024 7"));
        var monday = new DateTime(2024, 1, 1, 8, 0, 0);
        // On a Monday the next Monday is seven days away, never the same day.
        Assert.Equal(monday.AddDays(7), DateUtil.GetNextDateOfDayOfWeek(monday, DayOfWeek.Monday));
        Assert.Equal(monday.AddDays(1), DateUtil.GetNextDateOfDayOfWeek(monday, DayOfWeek.Tuesday));

        Clock.Calendar = () => monday;
        Assert.Equal(("1/1/2024", monday.Date), (StringUtil.GetTimeNow(), StringUtil.FromStringToDate("1/1/2024")));
        // The encoding keeps ASCII only, so 红 comes back as a question mark.
        Assert.Equal("a?", StringUtil.DecodeFrom64(StringUtil.EncodeTo64("a红")));
        Assert.Equal((0, 1), (StringUtil.Compare("Ab", "aB"), StringUtil.Compare("Ab", "aB", false)));
        Assert.Equal(55, StringUtil.GetEnumValueFromString(typeof(G_DataType), "红包", -1, false));
        Assert.Equal(-1, StringUtil.GetEnumValueFromString(typeof(G_DataType), "game_mode", -1, false));
        Assert.Equal(["b", "a"], StringUtil.FilterStringArray(["b", "x", "a"], ["a", "b"]));
    }

    [Fact]
    public void TheLogWritesEachObjectThenTheTime()
    {
        // A call without objects adds no entry, and neither does one made while isOpen is false,
        // so a single text is expected below.
        ZeltoLog.Error();
        ZeltoLog.Error("go", 5, null, new[] { 1, 2 });
        ZeltoLog.isOpen = false;
        ZeltoLog.Error("silent");
        Assert.Equal([" [go]  [5]  [Null]  [Array1[ [1] , [2] ]] [时间: 0]"], game.Errors);
    }

    public sealed class Board : MonoBehaviorSingleton<Board>;

    [Fact]
    public void TheFirstSingletonStaysWhenASecondOneComesAndGoes()
    {
        // Asking for the instance while there is none gives null and also logs the first of the
        // two errors expected below.
        Assert.Null(Board.Instance);
        var first = new SceneObject("first").Add<Board>();
        var second = new SceneObject("second").Add<Board>();
        Assert.Equal(["Missing Singleton 'Board'", "Two instances of the same singleton 'second:Board'"], game.Errors);
        // Destroying the duplicate must not clear the reference to the first board.
        second.Owner.DestroyNow();
        Assert.Equal((first, true), (Board.Instance, Board.IsInitialized()));
        first.Owner.DestroyNow();
        Assert.Equal((null, false), (Board.Instance, Board.IsAvailable()));
        new SceneObject("third").Add<Board>();
        game.Restart();
        Assert.True(Board.Destroyed);
    }
}
