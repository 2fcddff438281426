using System.Reflection;

namespace Scamper.Engine;

/// <summary>Marks an internal static method that puts the static state of its class where a fresh game begins. All of them run
/// whenever a game starts, so that several games, one after another, can run in one process.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class GameStartAttribute : Attribute;

internal static class GameStarts
{
    static readonly Dictionary<Assembly, Action[]> Known = [];

    public static void Run(Assembly assembly)
    {
        if (!Known.TryGetValue(assembly, out var starts)) Known[assembly] = starts = Of(assembly);
        foreach (var start in starts) start();
    }

    static Action[] Of(Assembly assembly) =>
        [.. assembly.GetTypes()
            .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            .Where(method => method.IsDefined(typeof(GameStartAttribute)))
            .Select(method => method.CreateDelegate<Action>())];
}
