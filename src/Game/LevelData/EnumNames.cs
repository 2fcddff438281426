using System.Reflection;

namespace Scamper.Game.LevelData;

/// <summary>The names under which the members of an enumeration are stored. Of two names for one value the first is written and both are read.</summary>
static class EnumNames<T> where T : struct, Enum
{
    static readonly Dictionary<string, T> Values = [];
    static readonly Dictionary<T, string> Names = [];

    static EnumNames()
    {
        foreach (var member in typeof(T).GetFields(BindingFlags.Static | BindingFlags.Public))
        {
            var value = (T)member.GetValue(null)!;
            Values.Add(member.Name, value);
            Names.TryAdd(value, member.Name);
        }
    }

    public static string? NameOf(T value) => Names.GetValueOrDefault(value);

    public static T Parse(string name) =>
        Values.TryGetValue(name, out var value) ? value : throw new InvalidDataException($"{typeof(T).Name} has no member \"{name}\"");
}
