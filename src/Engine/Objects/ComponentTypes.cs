using System.Reflection;

namespace Scamper.Engine;

/// <summary>Further names under which a component class can be asked for.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class AlsoCalledAttribute(params string[] names) : Attribute
{
    public string[] Names { get; } = names;
}

/// <summary>Finds component classes by name, for templates and for code that adds components by name.</summary>
public static class ComponentTypes
{
    static readonly Dictionary<string, Type> ByName = [];

    static ComponentTypes() => Register(typeof(Component).Assembly);

    /// <summary>Makes the component classes of an assembly known. A later class takes the place of an earlier one of the same name.</summary>
    public static void Register(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
        {
            if (type.IsAbstract || !type.IsSubclassOf(typeof(Component))) continue;
            ByName[type.Name] = type;
            foreach (var name in type.GetCustomAttribute<AlsoCalledAttribute>()?.Names ?? []) ByName[name] = type;
        }
    }

    public static Type? Find(string name) => ByName.GetValueOrDefault(name);
}
