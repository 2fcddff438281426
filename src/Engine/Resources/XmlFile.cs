using System.Xml;
using System.Xml.Linq;

namespace Scamper.Engine;

/// <summary>Reads XML by path. The framework's own method takes the path for an address, and fails on a folder with "%20" in its name.</summary>
public static class XmlFile
{
    static readonly XmlReaderSettings Reading = new() { IgnoreWhitespace = true, DtdProcessing = DtdProcessing.Ignore };

    /// <returns>The root. Each element knows its line; <see cref="PathOf"/> tells its file.</returns>
    /// <exception cref="XmlException">The file is not XML.</exception>
    public static XElement Load(string file)
    {
        using var stream = File.OpenRead(file);
        using var reader = XmlReader.Create(stream, Reading);
        var root = XElement.Load(reader, LoadOptions.SetLineInfo);
        root.AddAnnotation(Path.GetFullPath(file));
        return root;
    }

    /// <summary>The full path of the file that an element was read from.</summary>
    public static string PathOf(XElement element) => element.AncestorsAndSelf().Last().Annotation<string>()!;
}
