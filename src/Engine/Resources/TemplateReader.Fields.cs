using System.Collections;
using System.Xml.Linq;

namespace Scamper.Engine;

/// <summary>The values of components: attributes, elements inside them, and names that stand for other objects.</summary>
internal sealed partial class TemplateReader
{
    void SetFields(object target, XElement element, Dictionary<string, string> values, SceneObject from)
    {
        foreach (var attribute in element.Attributes())
            if (attribute.Name.LocalName == "enabled" && target is Component component) component.Enabled = Fill(attribute.Value, values) != "false";
            else SetField(target, attribute.Name.LocalName, Fill(attribute.Value, values), element, from);
        foreach (var inner in element.Elements())
            if (ValueOf(target, inner.Name.LocalName, inner) is { } place) SetFromElement(target, place, inner, values, from);
    }

    void SetField(object target, string name, string text, XElement element, SceneObject from)
    {
        if (ValueOf(target, name, element) is { } place) Read(place.Type, text, element, from, value => place.Set(target, value));
    }

    void SetFromElement(object target, AuthoredValue place, XElement element, Dictionary<string, string> values, SceneObject from)
    {
        var type = place.Type;
        if (!type.IsAssignableTo(typeof(IList)) || type.IsArray)
        {
            ReadItem(type, value => place.Set(target, value));
            return;
        }
        if (place.Get(target) is not IList list)
        {
            list = (IList)Activator.CreateInstance(type)!;
            place.Set(target, list);
        }
        var index = list.Count;
        var itemType = type.GetGenericArguments()[0];
        list.Add(itemType.IsValueType ? Activator.CreateInstance(itemType) : null);
        ReadItem(itemType, value => list[index] = value);

        void ReadItem(Type itemType, Action<object?> set)
        {
            if (!element.HasAttributes && !element.HasElements)
            {
                Read(itemType, Fill(element.Value, values), element, from, set);
                return;
            }
            var record = Activator.CreateInstance(itemType)!;
            SetFields(record, element, values, from);
            set(record);
        }
    }

    AuthoredValue? ValueOf(object target, string name, XElement element)
    {
        var found = AuthoredValue.Find(target.GetType(), name);
        if (found is null) Complain(element, $"{target.GetType().Name} has no public field \"{name}\"");
        return found;
    }

    void Read(Type type, string text, XElement element, SceneObject from, Action<object?> set)
    {
        if (type.IsAssignableTo(typeof(Living))) links.Add(() => Link(type, text, element, from, set));
        else Try(element, () =>
        {
            var value = Values.Parse(type, text);
            set(value);
            if (value is null && text.Length > 0) Complain(element, $"there is no {type.Name} \"{text}\"");
            if (value is Handler handler) links.Add(() => Check(handler, element, from));
        });
    }

    /// <summary>A button must find its operation in the file, unless the file is only a part
    /// for panels: it has blanks to fill, or no code of the game.</summary>
    void Check(Handler handler, XElement element, SceneObject from)
    {
        if (isPart || handler.ReceiverFor(from) is not null) return;
        for (var at = from; at is not null; at = at.Parent)
            if (at.Components.Any(component => component.GetType().Assembly != typeof(Component).Assembly))
            {
                Complain(element, $"nothing above it has the operation \"{handler.Operation}\"");
                return;
            }
    }

    /// <summary>Looks for the named object below the one that asks, then below each object above it. "A/B" is the nearest B below an A.
    /// A component is taken from the named object, or else from the first one below it that has one.</summary>
    void Link(Type type, string text, XElement element, SceneObject from, Action<object?> set)
    {
        var found = TemplateSource.Resolve(text.TrimStart('#').Split('/'), from);
        var value = type == typeof(SceneObject) ? (object?)found : found?.GetAllBelow<Component>(inactiveToo: true).Find(type.IsInstanceOfType);
        if (value is not null) set(value);
        else Complain(element, $"nothing in this file answers \"{text}\" as a {type.Name}");
    }

    string Fill(string text, Dictionary<string, string> values)
    {
        for (var open = text.IndexOf('{'); open >= 0; open = text.IndexOf('{', open))
        {
            var close = text.IndexOf('}', open);
            if (close < 0) break;
            // {0} belongs to a text that the game formats.
            if (char.IsAsciiDigit(text[open + 1]))
            {
                open = close;
                continue;
            }
            var (name, fallback) = text[(open + 1)..close].Split('=', 2) is [var n, var f] ? (n, f) : (text[(open + 1)..close], "");
            var value = values.GetValueOrDefault(name, fallback);
            text = text[..open] + value + text[(close + 1)..];
            open += value.Length;
        }
        return text;
    }
}
