using System.Xml;
using System.Xml.Linq;

namespace Scamper.Engine;

/// <summary>Logs what cannot be understood in a template, each with its place. It is left out, and the rest is built.</summary>
internal sealed class TemplateMistakes(string file)
{
    public int Count { get; private set; }

    public void Add(XElement element, string what)
    {
        Count++;
        var place = XmlFile.PathOf(element);
        // The mistake may lie in the values that the containing file passes in, so both files are named.
        var given = place == Path.GetFullPath(file) ? "" : $" (contained in {file})";
        EngineLog.Error($"{place}:{((IXmlLineInfo)element).LineNumber}: {element.Name.LocalName}: {what}{given}");
    }

    /// <summary>Does something that fails where a value does not fit.</summary>
    public void Try(XElement element, Action action)
    {
        try
        {
            action();
        }
        catch (Exception failure) when (failure is FormatException or ArgumentException or OverflowException or InvalidCastException)
        {
            Add(element, failure.Message);
        }
    }
}
