/*
 * Nulls static fields that can hold a component, using field lists cached by class.
 * Component.Leave calls Forget for one component; ForgetAll covers the classes known to
 * CallbackTable.
 */
using System.Reflection;

namespace Scamper.Engine;

/// <summary>Clears the static fields that hold a component when that very component is destroyed.</summary>
internal static class StaticInstances
{
    static readonly Dictionary<Type, FieldInfo[]> Fields = [];

    public static void Forget(Component gone)
    {
        // Compared by reference, so a field that already holds another instance keeps it.
        foreach (var field in FieldsOf(gone.GetType()))
            if (field.GetValue(null) == gone) field.SetValue(null, null);
    }

    /// <summary>Clears the static instances of the last game.</summary>
    [GameStart]
    internal static void ForgetAll()
    {
        foreach (var type in CallbackTable.KnownTypes)
            foreach (var field in FieldsOf(type)) field.SetValue(null, null);
    }

    static FieldInfo[] FieldsOf(Type type)
    {
        if (!Fields.TryGetValue(type, out var fields)) Fields[type] = fields = Of(type);
        return fields;
    }

    static FieldInfo[] Of(Type type)
    {
        var found = new List<FieldInfo>();
        // DeclaredOnly leaves out inherited statics, hence the climb through the base classes. If
        // B derives from A, a static field of type A declared in either counts for B.
        for (var at = type; at != typeof(Component); at = at.BaseType!)
            found.AddRange(at.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(field => !field.IsInitOnly && !field.IsLiteral && field.FieldType.IsAssignableFrom(type)));
        return [.. found];
    }
}
