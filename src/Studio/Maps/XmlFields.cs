/*
 * Turns a record into an XML element by reflection, with simple values as attributes and nested
 * records as child elements, and formats numbers independently of the machine's culture.
 */
using System.Collections;
using System.Globalization;
using System.Xml.Linq;

namespace Scamper.Studio.Maps;

/// <summary>Writes records the way templates have them: the public fields that say something else than a new record does.</summary>
static class XmlFields
{
    /// <summary>
    /// Compares each field with that of a fresh instance, so the type needs a parameterless
    /// constructor. Nulls and empty collections are left out, and a filled collection throws.
    /// </summary>
    public static XElement Write(string name, object record)
    {
        var element = new XElement(name);
        var usual = Activator.CreateInstance(record.GetType())!;
        foreach (var field in record.GetType().GetFields().Where(field => !field.IsStatic && !field.IsInitOnly))
            if (field.GetValue(record) is { } value && !value.Equals(field.GetValue(usual)))
                if (TextOf(value) is { } text) element.Add(new XAttribute(field.Name, text));
                else if (value is not ICollection many) element.Add(Write(field.Name, value));
                else if (many.Count > 0) throw new NotSupportedException($"{record.GetType().Name}.{field.Name} is a list, which templates cannot hold here");
        return element;
    }

    /// <summary>
    /// Null means that the value has no text form, which makes Write nest it as an element or
    /// refuse it as a list.
    /// </summary>
    public static string? TextOf(object value) => value switch
    {
        bool yes => yes ? "true" : "false",
        float number => Text(number),
        Vector3 place => Text(place),
        Quaternion turn => TextOf(turn.ToEuler()),
        string or Enum or int => value.ToString(),
        _ => null,
    };

    /// <summary>Adding 0 turns -0 into 0.</summary>
    public static string Text(float number) => (MathF.Round(number, 4) + 0f).ToString("0.####", CultureInfo.InvariantCulture);

    public static string Text(Vector3 place) => $"{Text(place.X)} {Text(place.Y)} {Text(place.Z)}";

    /// <summary>
    /// Two points become "1 0 2.5, 3 0 4".
    /// </summary>
    public static string Text(Vector3[] places) => string.Join(", ", places.Select(Text));
}
