using System.Xml;
using System.Xml.Linq;

namespace Scamper.Engine;

/// <summary>Builds scene objects from XML.
/// <para><c>Object</c> is a scene object; any other element is the component of that class on it, and its attributes set public fields.
/// An element inside a component sets the field of that name, or adds one item to it where it is a list.</para>
/// <para><c>#name</c> is the nearest object of that name in the file, or the component on it that the field asks for.</para>
/// <para><c>Template path="…"</c> puts in another template; its further attributes take the place of <c>{name}</c> or <c>{name=default}</c> there.</para>
/// Whatever cannot be understood is logged with its place and left out.</summary>
internal sealed partial class TemplateReader(string file, TemplateSource? source = null)
{
    static readonly string[] ObjectAttributes = ["name", "tag", "layer", "active", "survives", "position", "angles", "scale"];

    readonly List<Action> links = [];

    // The contained templates that are being read, one inside the other.
    readonly Stack<string> open = [];

    int mistakes;

    bool isPart;

    public SceneObject Read()
    {
        var root = XmlFile.Load(file);
        isPart = root.DescendantsAndSelf().Attributes().Any(attribute => Fill(attribute.Value, []) != attribute.Value);
        var made = ReadObject(root, null, []) ?? throw new FormatException("it only contains a template that is missing");
        foreach (var link in links) link();
        // Anchors are settled now, so that a copy's first callbacks find the final layout.
        foreach (var widget in made.GetAllBelow<Widget>(inactiveToo: true)) widget.Settle();
        return made;
    }

    SceneObject? ReadObject(XElement element, SceneObject? parent, Dictionary<string, string> values)
    {
        if (element.Name.LocalName == "Template") return ReadRequired(element, parent, values);
        var made = SceneObject.OutsideScene("");
        parent?.AddOutsideScene(made);
        SetObject(made, element, values);
        ReadContents(made, element, values);
        return made;
    }

    /// <summary>A mistake in a contained template that is marked as required makes the whole file unreadable.</summary>
    SceneObject? ReadRequired(XElement element, SceneObject? parent, Dictionary<string, string> values)
    {
        var before = mistakes;
        var made = ReadContained(element, parent, values);
        if (mistakes == before || (string?)element.Attribute("required") != "true") return made;
        throw new FormatException($"it cannot do without \"{element.Attribute("path")?.Value}\"");
    }

    /// <summary>Another template in this place, with its own name and pose where the element gives them.</summary>
    SceneObject? ReadContained(XElement element, SceneObject? parent, Dictionary<string, string> values)
    {
        var path = Fill((string?)element.Attribute("path") ?? "", values);
        if (Content.Find<TemplateText>(path) is not { } text)
        {
            Complain(element, $"there is no template \"{path}\"");
            return null;
        }
        if (open.Contains(path))
        {
            Complain(element, $"the template \"{path}\" contains itself");
            return null;
        }
        var given = new Dictionary<string, string>();
        foreach (var attribute in element.Attributes()) given[attribute.Name.LocalName] = Fill(attribute.Value, values);
        open.Push(path);
        var made = ReadObject(text.Root, parent, given);
        open.Pop();
        if (made is null) return null;
        SetObject(made, element, values);
        ReadContents(made, element, values);
        return made;
    }

    void SetObject(SceneObject made, XElement element, Dictionary<string, string> values)
    {
        source?.Note(made, element, text => Fill(text, values));
        foreach (var attribute in element.Attributes())
        {
            var value = Fill(attribute.Value, values);
            switch (attribute.Name.LocalName)
            {
                case "name": made.Name = value; break;
                case "tag": made.Tag = value; break;
                case "layer": made.SetLayerBelow(LayerOf(value)); break;
                case "active": Try(element, () => made.Active = Values.Parse<bool>(value)); break;
                case "survives": Try(element, () => made.Survives = Values.Parse<bool>(value)); break;
                case "position": Try(element, () => made.LocalPosition = Place(value)); break;
                case "angles": Try(element, () => made.LocalAngles = Values.Parse<Vector3>(value)); break;
                case "scale": Try(element, () => made.LocalScale = Values.Parse<Vector3>(value)); break;
                default:
                    if (element.Name.LocalName != "Template")
                        Complain(element, $"an object has no \"{attribute.Name.LocalName}\", only {string.Join(", ", ObjectAttributes)}");
                    break;
            }
        }

        int LayerOf(string name)
        {
            if (Layers.Find(name) is >= 0 and var layer) return layer;
            Complain(element, $"there is no layer \"{name}\"");
            return 0;
        }
    }

    /// <summary>Panels name two coordinates and leave the depth out.</summary>
    static Vector3 Place(string text) => Values.Parse<Vector3>(text.Trim().Count(' ') == 1 ? text + " 0" : text);

    void ReadContents(SceneObject made, XElement element, Dictionary<string, string> values)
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
                Complain(inner, $"no component class is called \"{name}\"");
                continue;
            }
            var component = (Component)Activator.CreateInstance(type)!;
            component.Join(made);
            source?.Note(component, inner, text => Fill(text, values));
            SetFields(component, inner, values, made);
        }
    }

    void Try(XElement element, Action action)
    {
        try
        {
            action();
        }
        catch (Exception failure) when (failure is FormatException or ArgumentException or OverflowException or InvalidCastException)
        {
            Complain(element, failure.Message);
        }
    }

    void Complain(XElement element, string what)
    {
        mistakes++;
        var place = XmlFile.PathOf(element);
        // The mistake may lie in the values that the containing file passes in, so both files are named.
        var given = place == Path.GetFullPath(file) ? "" : $" (contained in {file})";
        EngineLog.Error($"{place}:{((IXmlLineInfo)element).LineNumber}: {element.Name.LocalName}: {what}{given}");
    }
}
