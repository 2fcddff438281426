using System.Collections.Concurrent;
using System.Reflection;
using Scamper.Game.LevelData;

namespace Scamper.Game.Obstacles;

/// <summary>Marks a field of a description that its stored record lacks on purpose.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class UnstoredAttribute : Attribute;

/// <summary>Copies values between a description and its stored record, matching fields by name. Lists of plain values are shared, nested records are
/// copied.</summary>
public static class StoredForm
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

    /// <summary>A record may have more fields than its description. The other way round, a value would be lost.</summary>
    static (FieldInfo, FieldInfo)[] Pair((Type From, Type To) types)
    {
        const BindingFlags Fields = BindingFlags.Instance | BindingFlags.Public;
        if (types.To.IsAssignableTo(typeof(IDataSerializable))
            && Array.Find(types.From.GetFields(Fields), field => types.To.GetField(field.Name) is null && !field.IsDefined(typeof(UnstoredAttribute))) is { } lost)
            throw new MissingFieldException($"{types.To.Name} can't store {types.From.Name}.{lost.Name}: it has no such field");
        return
        [
            .. from target in types.To.GetFields(Fields)
            let source = types.From.GetField(target.Name)
            where source is not null
            select (source, target),
        ];
    }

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
