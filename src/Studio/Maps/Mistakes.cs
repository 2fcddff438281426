namespace Scamper.Studio.Maps;

/// <summary>Collects what is wrong in a text, each with its file and line, so that an author sees all of it at once.</summary>
public sealed class Mistakes(string file)
{
    readonly List<string> found = [];

    public void Add(int line, string what) => found.Add($"{file}:{line}: {what}");

    /// <exception cref="FormatException">Something is wrong.</exception>
    public void Report()
    {
        if (found.Count > 0) throw new FormatException(string.Join('\n', found));
    }
}
