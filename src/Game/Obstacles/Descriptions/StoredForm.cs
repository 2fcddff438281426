using System.Collections.Concurrent;
using System.Reflection;

namespace Scamper.Game.Obstacles;

/// <summary>Copies values between a description and its stored record, matching fields by name. Lists of plain values are shared, nested records are
/// copied.</summary>
static class StoredForm
{
    static readonly ConcurrentDictionary<(Type, Type), (FieldInfo From, FieldInfo To)[]> Known = new();

    /// <summary>Fills an object from its twin. A record that is missing there leaves the one here as it is.</summary>
    public static T From<T>(object twin, T target) where T : class
    {
        Take(twin, target);
        return target;
    }

    static void Take(object from, object to)
    {
        foreach (var (source, target) in Known.GetOrAdd((from.GetType(), to.GetType()), Pair))
            if (source.GetValue(from) is { } value) target.SetValue(to, Convert(value, target.FieldType));
    }

    static (FieldInfo, FieldInfo)[] Pair((Type From, Type To) types) =>
        [.. from target in types.To.GetFields()
            where !target.IsStatic
            let source = types.From.GetField(target.Name)
            where source is not null
            select (source, target)];

    static object Convert(object value, Type type)
    {
        if (type.IsInstanceOfType(value)) return value;
        if (type.IsEnum) return Enum.ToObject(type, value);
        if (value is Enum) return System.Convert.ToInt32(value, null);
        if (value is Array items)
        {
            var twins = Array.CreateInstance(type.GetElementType()!, items.Length);
            for (var i = 0; i < items.Length; i++)
                if (items.GetValue(i) is { } item) twins.SetValue(Convert(item, type.GetElementType()!), i);
            return twins;
        }
        return From(value, Activator.CreateInstance(type)!);
    }
}
