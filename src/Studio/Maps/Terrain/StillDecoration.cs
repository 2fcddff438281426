using System.Xml.Linq;

namespace Scamper.Studio.Maps;

/// <summary>A decoration that is nothing but models and a contact shadow. Hundreds of them can be one component.</summary>
/// <param name="Views">The template's model views.</param>
public sealed record StillDecoration(IReadOnlyList<XElement> Views, string Shadow)
{
    public const string Folder = "装饰物";

    static readonly string[] Plain = ["name", "Model", "Material", "Radius"];

    /// <summary>The decoration of a template, or none where that has more to it.</summary>
    public static StillDecoration? Read(string name)
    {
        var elements = XmlFile.Load(FileOf(name)).DescendantsAndSelf().ToList();
        if (elements.Any(element => element.Name.LocalName is not ("Object" or "ModelView" or "ContactShadow"))) return null;
        if (elements.Attributes().Any(attribute => !Plain.Contains(attribute.Name.LocalName))) return null;
        var shadow = elements.Find(element => element.Name.LocalName == "ContactShadow");
        return new(elements.FindAll(element => element.Name.LocalName == "ModelView"), (string?)shadow?.Attribute("Radius") ?? "0");
    }

    public static Template? TemplateOf(string name) => Content.Load<Template>($"{Folder}/{name}");

    public static string FileOf(string name) => TemplateFile.Of($"{Folder}/{name}");
}
