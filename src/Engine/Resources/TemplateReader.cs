using System.Xml.Linq;

namespace Scamper.Engine;

/// <summary>Builds scene objects from XML.
/// <para><c>Object</c> is a scene object; any other element is the component of that class on it, and its attributes set public fields.
/// An element inside a component sets the field of that name, or adds one item to it where it is a list.</para>
/// <para><c>#name</c> is the nearest object of that name in the file, or the component on it that the field asks for.</para>
/// <para><c>Template path="…"</c> puts in another template; its further attributes take the place of <c>{name}</c> or <c>{name=default}</c> there.</para>
/// Whatever cannot be understood is logged with its place and left out.</summary>
internal sealed class TemplateReader
{
    static readonly string[] ObjectAttributes = ["name", "tag", "layer", "active", "survives", "position", "angles", "scale"];

    readonly XElement root;
    readonly TemplateSource? source;
    readonly TemplateMistakes mistakes;
    readonly TemplateFields fields;

    // The contained templates that are being read, one inside the other.
    readonly Stack<string> open = [];

    public TemplateReader(string file, TemplateSource? source = null)
    {
        this.source = source;
        root = XmlFile.Load(file);
        mistakes = new(file);
        var hasBlanks = root.DescendantsAndSelf().Attributes().Any(attribute => TemplateValues.None.Fill(attribute.Value) != attribute.Value);
        fields = new(mistakes, isPart: hasBlanks);
    }

    public SceneObject Read()
    {
        var made = ReadObject(root, null, TemplateValues.None) ?? throw new FormatException("it only contains a template that is missing");
        fields.ResolveLinks();
        // Anchors are settled now, so that a copy's first callbacks find the final layout.
        foreach (var widget in made.GetAllBelow<Widget>(inactiveToo: true)) widget.Settle();
        return made;
    }

    SceneObject? ReadObject(XElement element, SceneObject? parent, TemplateValues values)
    {
        if (element.Name.LocalName == "Template") return ReadRequired(element, parent, values);
        var made = SceneObject.OutsideScene("");
        parent?.AddOutsideScene(made);
        SetObject(made, element, values);
        ReadContents(made, element, values);
        return made;
    }

    /// <summary>A mistake in a contained template that is marked as required makes the whole file unreadable.</summary>
    SceneObject? ReadRequired(XElement element, SceneObject? parent, TemplateValues values)
    {
        var before = mistakes.Count;
        var made = ReadContained(element, parent, values);
        if (mistakes.Count == before || (string?)element.Attribute("required") != "true") return made;
        throw new FormatException($"it cannot do without \"{element.Attribute("path")?.Value}\"");
    }

    /// <summary>Another template in this place, with its own name and pose where the element gives them.</summary>
    SceneObject? ReadContained(XElement element, SceneObject? parent, TemplateValues values)
    {
        var path = values.Fill((string?)element.Attribute("path") ?? "");
        if (Content.Find<TemplateText>(path) is not { } text)
        {
            mistakes.Add(element, $"there is no template \"{path}\"");
            return null;
        }
        if (open.Contains(path))
        {
            mistakes.Add(element, $"the template \"{path}\" contains itself");
            return null;
        }
        var given = new Dictionary<string, string>();
        foreach (var attribute in element.Attributes()) given[attribute.Name.LocalName] = values.Fill(attribute.Value);
        open.Push(path);
        var made = ReadObject(text.Root, parent, new(given));
        open.Pop();
        if (made is null) return null;
        SetObject(made, element, values);
        ReadContents(made, element, values);
        return made;
    }

    void SetObject(SceneObject made, XElement element, TemplateValues values)
    {
        source?.Note(made, element, values);
        foreach (var attribute in element.Attributes())
        {
            var value = values.Fill(attribute.Value);
            switch (attribute.Name.LocalName)
            {
                case "name": made.Name = value; break;
                case "tag": made.Tag = value; break;
                case "layer": made.SetLayerBelow(LayerOf(value)); break;
                case "active": mistakes.Try(element, () => made.Active = Values.Parse<bool>(value)); break;
                case "survives": mistakes.Try(element, () => made.Survives = Values.Parse<bool>(value)); break;
                case "position": mistakes.Try(element, () => made.LocalPosition = Place(value)); break;
                case "angles": mistakes.Try(element, () => made.LocalAngles = Values.Parse<Vector3>(value)); break;
                case "scale": mistakes.Try(element, () => made.LocalScale = Values.Parse<Vector3>(value)); break;
                default:
                    if (element.Name.LocalName != "Template")
                        mistakes.Add(element, $"an object has no \"{attribute.Name.LocalName}\", only {string.Join(", ", ObjectAttributes)}");
                    break;
            }
        }

        int LayerOf(string name)
        {
            if (Layers.Find(name) is >= 0 and var layer) return layer;
            mistakes.Add(element, $"there is no layer \"{name}\"");
            return 0;
        }
    }

    /// <summary>Panels name two coordinates and leave the depth out.</summary>
    static Vector3 Place(string text) => Values.Parse<Vector3>(text.Trim().Count(' ') == 1 ? text + " 0" : text);

    void ReadContents(SceneObject made, XElement element, TemplateValues values)
    {
        foreach (var inner in element.Elements())
        {
            var name = inner.Name.LocalName;
            if (name is "Object" or "Template")
            {
                var child = ReadObject(inner, made, values);
                // What stands inside another object shares its layer unless it says otherwise.
                if (child is not null && inner.Attribute("layer") is null && child.Layer == 0 && made.Layer != 0) child.SetLayerBelow(made.Layer);
                continue;
            }
            if (ComponentTypes.Find(name) is not { } type)
            {
                mistakes.Add(inner, $"no component class is called \"{name}\"");
                continue;
            }
            var component = (Component)Activator.CreateInstance(type)!;
            component.Join(made);
            source?.Note(component, inner, values);
            fields.Set(component, inner, values, made);
        }
    }
}
