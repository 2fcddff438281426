/*
 * Turns a changed copy of a template back into XML by walking it side by side with the original.
 * Objects are written anew with only their unusual attributes, while components start from the
 * source's element and get the values that differ.
 */
using System.Xml.Linq;
using Scamper.Studio.Maps;

namespace Scamper.Studio.Editing;

/// <summary>Writes out a copy of a template whose components have been changed. A template that is merely contained could not carry such changes.</summary>
static class ModelXml
{
    public static XElement Write(SceneObject copy, TemplateSource source) => Write(copy, source.Root, source, parentLayer: 0);

    /// <summary>
    /// Children are paired by position and components by class and order, so the copy may lose
    /// components, but what it has beyond the original is not written.
    /// </summary>
    static XElement Write(SceneObject copy, SceneObject original, TemplateSource source, int parentLayer)
    {
        var element = new XElement("Object", new XAttribute("name", copy.Name));
        if (copy.Tag.Length > 0) element.SetAttributeValue("tag", copy.Tag);
        // A layer is written only where it differs from the parent's, and the root is compared
        // with layer 0.
        if (copy.Layer != parentLayer) element.SetAttributeValue("layer", Layers.NameOf(copy.Layer));
        if (!copy.Active) element.SetAttributeValue("active", "false");
        // Values are compared as text, so a difference that the written form doesn't show adds no
        // attribute.
        foreach (var (name, value, usual) in (ReadOnlySpan<(string, Vector3, Vector3)>)
                 [("position", copy.LocalPosition, Vector3.Zero), ("angles", copy.LocalAngles, Vector3.Zero), ("scale", copy.LocalScale, Vector3.One)])
            if (XmlFields.TextOf(value) is var text && text != XmlFields.TextOf(usual)) element.SetAttributeValue(name, text);
        // The copy may have lost a component, so they are paired by class.
        foreach (var kind in original.Components.GroupBy(component => component.GetType()))
            element.Add(kind.Zip(copy.Components.Where(component => component.GetType() == kind.Key), (was, now) => Write(now, was, source)));
        element.Add(copy.Children.Zip(original.Children, (now, was) => Write(now, was, source, copy.Layer)));
        return element;
    }

    static XElement Write(Component copy, Component original, TemplateSource source)
    {
        var element = source.Filled(original);
        // A value that is now null, or has no text form, leaves the element's attribute as it was.
        foreach (var value in AuthoredValue.Of(copy.GetType()))
            if (value.Get(copy) is { } now && !now.Equals(value.Get(original)) && XmlFields.TextOf(now) is { } text)
                element.SetAttributeValue(value.Name, text);
        return element;
    }
}
