namespace Scamper.Studio;

/// <summary>Finds broken references within and between SVG files, which the renderer would skip silently.</summary>
static class DrawingCheck
{
    public static void Run()
    {
        foreach (var path in Content.Paths<Picture>())
            if (Content.FileOf<Picture>(path) is { } file && file.EndsWith(".svg", StringComparison.Ordinal))
                foreach (var part in XmlFile.Load(file).Descendants().Where(element => element.Name.LocalName == "use"))
                    if (!IsThere((string?)part.Attribute("href") ?? "", file)) EngineLog.Error($"pictures/{path}: there is no part {part.Attribute("href")}");
    }

    static bool IsThere(string link, string user)
    {
        if (link.Split('#') is not [var other, var id]) return false;
        var file = other.Length == 0 ? user : Path.Combine(Path.GetDirectoryName(user)!, other);
        return File.Exists(file) && XmlFile.Load(file).Descendants().Any(element => (string?)element.Attribute("id") == id);
    }
}
