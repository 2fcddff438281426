using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;
using Scamper.Studio.Maps;

namespace Scamper.Studio;

/// <summary>Fingerprints of the files that things are made from. A template stands for all that it contains, at any depth.</summary>
sealed partial class SourceKeys
{
    readonly ConcurrentDictionary<string, Source> known = new();

    /// <param name="Contained">The files of the templates inside a template.</param>
    sealed record Source(byte[] Hash, string[] Contained);

    /// <summary>A missing file counts as empty: what can't do without it says so when it is made.</summary>
    public byte[] Of(IEnumerable<string> files)
    {
        var reached = new HashSet<string>(files);
        var open = new Stack<string>(reached);
        while (open.TryPop(out var file))
            foreach (var contained in known.GetOrAdd(file, Read).Contained)
                if (reached.Add(contained)) open.Push(contained);
        return [.. reached.Order(StringComparer.Ordinal).SelectMany(file => known[file].Hash)];
    }

    static Source Read(string file)
    {
        var bytes = File.Exists(file) ? File.ReadAllBytes(file) : [];
        var text = file.EndsWith(".xml", StringComparison.Ordinal) ? Encoding.UTF8.GetString(bytes) : "";
        return new(SHA256.HashData(bytes), [.. ContainedTemplate().Matches(text).Select(match => TemplateFile.Of(match.Groups["path"].Value))]);
    }

    [GeneratedRegex("""<Template\s[^>]*?\bpath="(?<path>[^"]+)""")]
    private static partial Regex ContainedTemplate();
}
