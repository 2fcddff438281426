namespace Scamper.Game.Core;

/// <summary>One record as an XML file: tools write it into a folder, the game reads it from its tables.</summary>
public sealed class XMLReader<T>(string dir, string fileName) where T : class
{
    readonly string path = (dir.EndsWith('/') ? dir : dir + "/") + fileName;

    /// <summary>The record in a packaged table, or none; an ending ".xml" of the path does not count.</summary>
    public static T? ImportXMLDataInPlayingMode(string path) =>
        Content.Find<DataFile>(path.EndsWith(".xml") ? path[..^4] : path) is { } file ? XmlRecords.Read<T>(file.Text) : null;

    public T? ImportXMLDataInEditorMode() => File.Exists(path) ? XmlRecords.Read<T>(File.ReadAllText(path)) : null;

    /// <summary>Writes the record as UTF-8 with a byte-order mark.</summary>
    public void ExportXMLDataInEditorMode(T? data)
    {
        if (data is not null) SafeFile.Write(path, '\uFEFF' + XmlRecords.Write(data));
    }

    public void DeleteXMLData() => File.Delete(path);
}
