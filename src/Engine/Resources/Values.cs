using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;

namespace Scamper.Engine;

/// <summary>Turns the texts of XML files into the values of fields, the same way whatever the system's language.</summary>
public static class Values
{
    static readonly CultureInfo Plain = CultureInfo.InvariantCulture;

    // Vectors, colours, resources and the like; each type is looked at once.
    static readonly ConcurrentDictionary<Type, Func<string, object?>> Readers = new()
    {
        [typeof(string)] = text => text,
        [typeof(bool)] = text => bool.Parse(text),
        [typeof(Vector2)] = text => new Vector2(Numbers(text, 2)),
        [typeof(Vector3)] = text => new Vector3(Numbers(text, 3)),
        [typeof(Vector4)] = text => new Vector4(Numbers(text, 4)),
        [typeof(Quaternion)] = text => Maths.Euler(new Vector3(Numbers(text, 3))),
        [typeof(Colour)] = text => Colour.Parse(text),
    };

    public static T Parse<T>(string text) => (T)Parse(typeof(T), text)!;

    /// <summary>Reads a value; throws where the text is none of that type.</summary>
    public static object? Parse(Type type, string text) => Readers.GetOrAdd(type, ReaderOf)(text);

    static Func<string, object?> ReaderOf(Type type)
    {
        if (Nullable.GetUnderlyingType(type) is { } inner) return text => Parse(inner, text);
        if (type.IsEnum) return text => Enum.Parse(type, text);
        if (type.IsPrimitive) return text => Convert.ChangeType(text, type, Plain);
        if (type.IsArray) return text => ReadArray(type.GetElementType()!, text);
        if (type.IsAssignableTo(typeof(Resource)))
        {
            var load = typeof(Content).GetMethod(nameof(Content.Load))!.MakeGenericMethod(type).CreateDelegate<Func<string, object?>>();
            // An empty path means no resource, so that a placeholder can be left blank.
            return text => text.Length == 0 ? null : load(text);
        }
        if (type.GetMethod("Parse", BindingFlags.Static | BindingFlags.Public, [typeof(string)]) is { } parse)
            return text => parse.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [text], Plain);
        return _ => throw new FormatException($"{type.Name} cannot be written as a text");
    }

    /// <summary>Reads entries that are separated by white space, or by commas where they are vectors.</summary>
    static Array ReadArray(Type entry, string text)
    {
        var parts = text.Split(entry == typeof(Vector3) ? [','] : (char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        var array = Array.CreateInstance(entry, parts.Length);
        for (var i = 0; i < parts.Length; i++) array.SetValue(Parse(entry, parts[i]), i);
        return array;
    }

    /// <summary>Numbers with spaces between them; one alone stands for all.</summary>
    static float[] Numbers(string text, int count)
    {
        var parts = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (parts.Length == 1) return [.. Enumerable.Repeat(float.Parse(parts[0], Plain), count)];
        if (parts.Length != count) throw new FormatException($"\"{text}\" should be {count} numbers");
        return [.. parts.Select(part => float.Parse(part, Plain))];
    }
}
