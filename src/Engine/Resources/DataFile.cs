using System.Text;

namespace Scamper.Engine;

/// <summary>A packaged file that the game reads itself: a table, a text, a road segment.</summary>
public sealed class DataFile : Resource, IStored<DataFile>
{
    public static string Folder => "tables";
    public static string[] Endings => [".xml", ".txt", ".bytes"];

    public required byte[] Bytes { get; init; }

    /// <summary>The file as text, without a byte-order mark.</summary>
    public string Text => Encoding.UTF8.GetString(Bytes).TrimStart('\uFEFF');

    public static DataFile Read(string file) => new() { Bytes = File.ReadAllBytes(file) };
}
