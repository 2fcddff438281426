using System.Collections;
using System.Xml.Linq;

namespace Scamper.Engine;

/// <summary>Reads the values of components: attributes, elements inside them, and names that stand for other objects.</summary>
/// <param name="isPart">Whether the file is only a part for panels: it has blanks to fill, and so need not hold the operations of its buttons.</param>
internal sealed class TemplateFields(TemplateMistakes mistakes, bool isPart)
{
    // Names can stand for objects that come later in the file.
    readonly List<Action> links = [];

    /// <summary>Finds what the names stand for. Call it once all objects are made.</summary>
    public void ResolveLinks()
    {
        foreach (var link in links) link();
    }

    public void Set(object target, XElement element, TemplateValues values, SceneObject from)
    {
        foreach (var attribute in element.Attributes())
            if (attribute.Name.LocalName == "enabled" && target is Component component) component.Enabled = values.Fill(attribute.Value) != "false";
            else SetField(target, attribute.Name.LocalName, values.Fill(attribute.Value), element, from);
        foreach (var inner in element.Elements())
            if (ValueOf(target, inner.Name.LocalName, inner) is { } place) SetFromElement(target, place, inner, values, from);
    }

    void SetField(object target, string name, string text, XElement element, SceneObject from)
    {
        if (ValueOf(target, name, element) is { } place) Read(place.Type, text, element, from, value => place.Set(target, value));
    }

    void SetFromElement(object target, AuthoredValue place, XElement element, TemplateValues values, SceneObject from)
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
                Read(itemType, values.Fill(element.Value), element, from, set);
                return;
            }
            var record = Activator.CreateInstance(itemType)!;
            Set(record, element, values, from);
            set(record);
        }
    }

    AuthoredValue? ValueOf(object target, string name, XElement element)
    {
        var found = AuthoredValue.Find(target.GetType(), name);
        if (found is null) mistakes.Add(element, $"{target.GetType().Name} has no public field \"{name}\"");
        return found;
    }

    void Read(Type type, string text, XElement element, SceneObject from, Action<object?> set)
    {
        if (type.IsAssignableTo(typeof(Living))) links.Add(() => Link(type, text, element, from, set));
        else mistakes.Try(element, () =>
        {
            var value = Values.Parse(type, text);
            set(value);
            if (value is null && text.Length > 0) mistakes.Add(element, $"there is no {type.Name} \"{text}\"");
            if (value is Handler handler) links.Add(() => Check(handler, element, from));
        });
    }

    /// <summary>A button must find its operation in the file, unless the file is only a part for panels or holds no code of the game.</summary>
    void Check(Handler handler, XElement element, SceneObject from)
    {
        if (isPart || handler.ReceiverFor(from) is not null) return;
        for (var at = from; at is not null; at = at.Parent)
            if (at.Components.Any(component => component.GetType().Assembly != typeof(Component).Assembly))
            {
                mistakes.Add(element, $"nothing above it has the operation \"{handler.Operation}\"");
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
        else mistakes.Add(element, $"nothing in this file answers \"{text}\" as a {type.Name}");
    }
}
