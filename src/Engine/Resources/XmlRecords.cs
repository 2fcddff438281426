using System.Collections;
using System.Collections.Concurrent;
using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace Scamper.Engine;

/// <summary>Plain records as XML: an element bears the name of its type, and inside it each public field is an element (or, when reading,
/// an attribute) of the field's name. A list is an element around one element for each entry; a list on its own is an <c>ArrayOf…</c>.
/// What the text does not mention keeps the value that the constructor gave it.</summary>
public static class XmlRecords
{
    const string Declaration = """<?xml version="1.0" encoding="utf-8"?>""";

    // The unknown element names seen so far; each is logged once.
    static readonly ConcurrentDictionary<(Type, string), bool> UnknownFields = [];

    /// <summary>Reads a record or a list of them; throws where the text is something else.</summary>
    public static T Read<T>(string text)
    {
        var root = Load(text);
        if (root.Name.LocalName != NameOf(typeof(T))) throw Mistake(root, $"expected {NameOf(typeof(T))}");
        return (T)ReadValue(typeof(T), root)!;
    }

    /// <summary>Reads the records that stand directly below the root under one name, whatever the root is called.</summary>
    public static List<T> ReadRows<T>(string text, string row) => [.. Load(text).Elements(row).Select(element => (T)ReadValue(typeof(T), element)!)];

    /// <summary>Throws where the text is not XML.</summary>
    public static void Check(string text) => Load(text);

    public static string Write<T>(T record) => $"{Declaration}\n{WriteValue(NameOf(typeof(T)), record!)}";

    /// <summary>Writes a record on one line, without indentation.</summary>
    public static string WriteLine<T>(T record) => Declaration + WriteValue(NameOf(typeof(T)), record!).ToString(SaveOptions.DisableFormatting);

    static XElement Load(string text)
    {
        using var reader = XmlReader.Create(new StringReader(text), new() { DtdProcessing = DtdProcessing.Prohibit });
        return XElement.Load(reader, LoadOptions.SetLineInfo);
    }

    static object? ReadValue(Type type, XElement element)
    {
        if (EntryOf(type) is { } entry) return ReadList(type, entry, element);
        if (type.IsAssignableTo(typeof(IConvertible))) return ReadText(type, element.Value, element);
        var record = Activator.CreateInstance(type)!;
        foreach (var attribute in element.Attributes())
            if (!attribute.IsNamespaceDeclaration && attribute.Name.NamespaceName.Length == 0 && FieldOf(type, attribute.Name.LocalName) is { } field)
                field.Set(record, ReadText(field.Type, attribute.Value, element));
        foreach (var inner in element.Elements())
            if (FieldOf(type, inner.Name.LocalName) is { } field) field.Set(record, ReadValue(field.Type, inner));
        return record;
    }

    static IList ReadList(Type type, Type entry, XElement element)
    {
        var name = NameOf(entry);
        var entries = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(entry))!;
        foreach (var inner in element.Elements())
            if (inner.Name.LocalName == name) entries.Add(ReadValue(entry, inner));
            else throw Mistake(inner, $"expected {name}");
        if (!type.IsArray) return entries;
        var array = Array.CreateInstance(entry, entries.Count);
        entries.CopyTo(array, 0);
        return array;
    }

    static object? ReadText(Type type, string text, XElement element)
    {
        try
        {
            return Values.Parse(type, text);
        }
        catch (Exception failure) when (failure is FormatException or ArgumentException or OverflowException)
        {
            throw Mistake(element, failure.Message);
        }
    }

    static AuthoredValue? FieldOf(Type type, string name)
    {
        var field = AuthoredValue.Find(type, name);
        if (field is null && UnknownFields.TryAdd((type, name), true)) EngineLog.Warning($"{type.Name} has no field \"{name}\": it is not read");
        return field;
    }

    static XElement WriteValue(string name, object value)
    {
        // XML writes booleans in lower case.
        if (value is bool yes) return new(name, yes ? "true" : "false");
        if (value is IConvertible plain) return new(name, plain.ToString(CultureInfo.InvariantCulture));
        var element = new XElement(name);
        if (EntryOf(value.GetType()) is { } entry)
        {
            foreach (var item in (IList)value) element.Add(WriteValue(NameOf(entry), item));
            return element;
        }
        foreach (var field in AuthoredValue.Of(value.GetType()))
            if (field.Get(value) is { } content) element.Add(WriteValue(field.Name, content));
        return element;
    }

    static Type? EntryOf(Type type) =>
        type.IsArray ? type.GetElementType() : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0] : null;

    static string NameOf(Type type)
    {
        if (EntryOf(type) is { } entry) return "ArrayOf" + char.ToUpperInvariant(NameOf(entry)[0]) + NameOf(entry)[1..];
        return type == typeof(int) ? "int"
            : type == typeof(float) ? "float"
            : type == typeof(bool) ? "boolean"
            : type == typeof(string) ? "string"
            : type.Name;
    }

    static FormatException Mistake(XElement element, string what) => new($"line {((IXmlLineInfo)element).LineNumber}, {element.Name.LocalName}: {what}");

    [GameStart]
    internal static void Reset() => UnknownFields.Clear();
}
