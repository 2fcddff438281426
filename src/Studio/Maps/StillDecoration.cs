using System.Xml.Linq;

namespace Scamper.Studio.Maps;

/// <summary>A decoration that is nothing but a model with a soft spot below it. Hundreds of them can be one component.</summary>
public sealed record StillDecoration(string Model, string Shadow)
{
    public const string Folder = "装饰物";

    static readonly string[] Plain = ["name", "Model", "Radius"];

    /// <summary>The decoration of a template, or none where that has more to it.</summary>
    public static StillDecoration? Read(string name)
    {
        var elements = XDocument.Load(FileOf(name)).Descendants().ToList();
        if (elements.Any(element => element.Name.LocalName is not ("Object" or "ModelView" or "ContactShadow"))) return null;
        if (elements.Attributes().Any(attribute => !Plain.Contains(attribute.Name.LocalName))) return null;
        var models = elements.Where(element => element.Name.LocalName == "ModelView").ToList();
        var shadow = elements.Find(element => element.Name.LocalName == "ContactShadow");
        return models.Count == 1 ? new((string)models[0].Attribute("Model")!, (string?)shadow?.Attribute("Radius") ?? "0") : null;
    }

    public static string FileOf(string name) => TemplateFile.Of($"{Folder}/{name}");
}
