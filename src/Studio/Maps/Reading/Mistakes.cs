namespace Scamper.Studio.Maps;

/// <summary>Collects what is wrong in a text, so that an author sees all of it at once. Each mistake has its file and line, written the way that
/// builds and editors understand.</summary>
public sealed class Mistakes(string file)
{
    readonly List<string> found = [];

    public void Add(int line, string what) => found.Add($"{file}({line}): error : {what}");

    /// <exception cref="FormatException">Something is wrong.</exception>
    public void Report()
    {
        if (found.Count > 0) throw new FormatException('\n' + string.Join('\n', found));
    }
}
