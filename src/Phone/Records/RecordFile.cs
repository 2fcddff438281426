/*
 * Turns each record into text at once, in the caller, and leaves the trimming and appending to a
 * job on the disk queue, where a failed write costs the line and logs a warning.
 */
using System.Text;
using System.Text.Json.Nodes;

namespace Scamper.Phone;

/// <summary>The analytics records, one JSON line each, in the data folder. When the file is full, its older half is dropped.</summary>
public static class RecordFile
{
    public const int Limit = 1_000_000;

    public static string Location => Path.Combine(Folders.Data, "records.jsonl");

    internal static void Append(JsonObject record)
    {
        var line = Encoding.UTF8.GetBytes(Json.Write(record) + "\n");
        // Half the limit is the most that fits after a trim: 500,000 bytes kept and 500,000 added.
        if (line.Length <= Limit / 2) DiskQueue.Add(() => Append(line));
    }

    static void Append(byte[] line)
    {
        try
        {
            if (File.Exists(Location) && new FileInfo(Location).Length + line.Length > Limit) KeepNewerHalf();
            File.AppendAllBytes(Location, line);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            EngineLog.WarningOnce($"Records are lost: {failure.Message}");
        }
    }

    static void KeepNewerHalf()
    {
        // The cut may fall inside a line, so the rest up to the first line break goes too.
        var newer = File.ReadAllBytes(Location).AsSpan()[^(Limit / 2)..];
        SafeFile.Write(Location, newer[(newer.IndexOf((byte)'\n') + 1)..].ToArray());
    }
}
