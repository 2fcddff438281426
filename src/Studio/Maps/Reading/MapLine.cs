namespace Scamper.Studio.Maps;

/// <summary>A line of a text in the folder of maps that says something. What follows two slashes is a remark.</summary>
public readonly record struct MapLine(int Number, string Text)
{
    public static IEnumerable<MapLine> Of(string file)
    {
        var number = 0;
        foreach (var text in File.ReadLines(file))
        {
            number++;
            var end = text.IndexOf("//", StringComparison.Ordinal);
            var line = (end < 0 ? text : text[..end]).TrimEnd();
            if (line.Length > 0) yield return new(number, line);
        }
    }
}
