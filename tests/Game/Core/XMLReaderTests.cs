/*
 * Checks that XMLReader fills a record from the game's tables and takes one through export, import
 * and deletion in a folder. The static import reads the table given to TestGame, and its result
 * then becomes a nested part of the record that is written out.
 */
namespace Scamper.Tests;

/// <summary>Records that are files, such as the list of what a scene needs from the start.</summary>
public sealed class XMLReaderTests : IDisposable
{
    readonly TestGame game = new(
        ("tables/PreloadingData/forest.xml", """<?xml version="1.0"?><Plan><counts><int>3</int><int>4</int></counts><kind>红包</kind></Plan>"""));

    public void Dispose() => game.Dispose();

    public sealed class Plan
    {
        /// <summary>
        /// The initial values differ from the type's defaults, so a reader that overwrote fields
        /// missing from the text would be noticed.
        /// </summary>
        public string name = "unnamed";
        public G_DataType kind;
        public bool open = true;
        public float length;
        public Vector3 place;
        public List<int> counts = [];
        public Plan[] parts = [];
    }

    [Fact]
    public void RecordsAreWrittenAndReadBackAndKeepWhatTheTextLeavesOut()
    {
        var read = XMLReader<Plan>.ImportXMLDataInPlayingMode("PreloadingData/forest.xml")!;
        Assert.Equal(("unnamed", G_DataType.红包, true), (read.name, read.kind, read.open));
        Assert.Equal([3, 4], read.counts);
        Assert.Null(XMLReader<Plan>.ImportXMLDataInPlayingMode("PreloadingData/desert"));

        var file = new XMLReader<Plan>(game.DataFolder + "/plans", "a.xml");
        Assert.Null(file.ImportXMLDataInEditorMode());
        // The name holds characters that XML must escape, and 0.1f has to come back exactly, since
        // the comparison below allows no tolerance.
        var plan = new Plan { name = "<森林> & \"b\"", open = false, length = 0.1f, place = new(1, 2.5f, -3), counts = [7], parts = [read, new()] };
        file.ExportXMLDataInEditorMode(plan);
        var back = file.ImportXMLDataInEditorMode()!;
        Assert.Equal(("<森林> & \"b\"", false, 0.1f, new(1, 2.5f, -3), 2), (back.name, back.open, back.length, back.place, back.parts.Length));
        Assert.Equal([3, 4], back.parts[0].counts);
        file.DeleteXMLData();
        Assert.Null(file.ImportXMLDataInEditorMode());
    }
}
