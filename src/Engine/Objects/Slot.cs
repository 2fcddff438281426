using System.Collections.Concurrent;
using System.Reflection;

namespace Scamper.Engine;

/// <summary>Marks a property that templates set and copies take over like a public field. It is for values whose change the component must notice.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class AuthoredAttribute : Attribute;

/// <summary>One value that templates set and copies take over: a public field, or a property marked with <see cref="AuthoredAttribute"/>.</summary>
internal sealed class Slot(MemberInfo member)
{
    static readonly ConcurrentDictionary<Type, Slot[]> Known = new();

    public string Name => member.Name;
    public Type Type => member is FieldInfo plain ? plain.FieldType : ((PropertyInfo)member).PropertyType;

    public object? Get(object owner) => member is FieldInfo plain ? plain.GetValue(owner) : ((PropertyInfo)member).GetValue(owner);

    public void Set(object owner, object? value)
    {
        if (member is FieldInfo plain) plain.SetValue(owner, value);
        else ((PropertyInfo)member).SetValue(owner, value);
    }

    public static Slot[] Of(Type type) => Known.GetOrAdd(type, static type =>
        [.. Copies.FieldsOf(type).Concat<MemberInfo>(type.GetProperties().Where(property => property.IsDefined(typeof(AuthoredAttribute)))).Select(member => new Slot(member))]);
}
