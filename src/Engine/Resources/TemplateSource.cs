using System.Xml.Linq;

namespace Scamper.Engine;

/// <summary>A template read for editing: its objects, and the XML that each came from. They stand below an inactive object, so none of them runs.</summary>
public sealed class TemplateSource
{
    readonly Dictionary<Living, (XElement Element, TemplateValues Values)> origins = [];

    /// <exception cref="System.Xml.XmlException">The file is not XML.</exception>
    public TemplateSource(string file)
    {
        Root = new TemplateReader(file, this).Read();
        var holder = SceneObject.OutsideScene(file);
        holder.Active = false;
        holder.AddOutsideScene(Root);
        holder.EnterScene(null);
    }

    public SceneObject Root { get; }

    /// <summary>The element of an object or component, with its file and line; none for one that was added later. The root of a contained template
    /// has the element that contains it.</summary>
    public XElement? ElementOf(Living thing) => origins.GetValueOrDefault(thing).Element;

    /// <summary>A copy of a component's element with its placeholders filled in.</summary>
    public XElement Filled(Component component)
    {
        var (element, values) = origins[component];
        var copy = new XElement(element);
        foreach (var attribute in copy.DescendantsAndSelf().Attributes()) attribute.Value = values.Fill(attribute.Value);
        foreach (var text in copy.DescendantNodes().OfType<XText>()) text.Value = values.Fill(text.Value);
        return copy;
    }

    /// <summary>The object that a link "#A/B" means when it is written on an object: it is looked for below that, then below each ancestor.</summary>
    public static SceneObject? Resolve(string[] names, SceneObject from)
    {
        for (var at = from; at is not null; at = at.Parent)
            if (names.Skip(1).Aggregate(at.Name == names[0] ? at : at.FindBelow(names[0]), (above, name) => above?.FindBelow(name)) is { } found)
                return found;
        return null;
    }

    internal void Note(Living thing, XElement element, TemplateValues values) => origins[thing] = (element, values);
}
