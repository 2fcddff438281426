using System.Collections.Concurrent;
using System.Reflection;

namespace Scamper.Engine;

/// <summary>Marks a property that files set and copies take over like a public field. It is for values whose change the component must notice.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class AuthoredAttribute : Attribute;

/// <summary>One value of a class that files set by its name and copies take over: a public field, or a
/// property marked with <see cref="AuthoredAttribute"/>.</summary>
public sealed class AuthoredValue(MemberInfo member)
{
    static readonly ConcurrentDictionary<Type, AuthoredValue[]> Known = new();

    public string Name => member.Name;
    public Type Type => member is FieldInfo plain ? plain.FieldType : ((PropertyInfo)member).PropertyType;

    public object? Get(object owner) => member is FieldInfo plain ? plain.GetValue(owner) : ((PropertyInfo)member).GetValue(owner);

    public void Set(object owner, object? value)
    {
        if (member is FieldInfo plain) plain.SetValue(owner, value);
        else ((PropertyInfo)member).SetValue(owner, value);
    }

    public static AuthoredValue? Find(Type type, string name) => Array.Find(Of(type), value => value.Name == name);

    public static AuthoredValue[] Of(Type type) => Known.GetOrAdd(type, static type =>
        [.. type.GetFields(BindingFlags.Instance | BindingFlags.Public).Where(field => !field.IsInitOnly)
            .Concat<MemberInfo>(type.GetProperties().Where(property => property.IsDefined(typeof(AuthoredAttribute))))
            .Select(member => new AuthoredValue(member))]);
}
