using System.Collections.Concurrent;
using System.Reflection;

namespace Scamper.Engine;

/// <summary>Calls operations by name on every component of an object. No receiver is no error.</summary>
public static class Messages
{
    // Concurrent, since templates look up handlers on loader threads.
    static readonly ConcurrentDictionary<(Type Type, string Name, Type? Argument), MethodInvoker?> Known = [];

    public static void Send(this SceneObject target, string name, object? argument = null)
    {
        if (target.Alive()) target.Tell((name, argument), static (component, message) => Call(component, message.name, message.argument));
    }

    /// <summary>Calls the operation on one component; false where it has none of that name that takes the argument.</summary>
    public static bool Call(Component receiver, string name, object? argument = null)
    {
        if (MethodOf(receiver, name, argument) is not { } method) return false;
        try
        {
            if (argument is null) method.Invoke(receiver);
            else method.Invoke(receiver, argument);
        }
        catch (Exception failure)
        {
            EngineLog.Failure(receiver, failure);
        }
        return true;
    }

    /// <summary>Whether the component has an operation of that name that takes the argument.</summary>
    internal static bool Has(Component receiver, string name, object? argument) => MethodOf(receiver, name, argument) is not null;

    static MethodInvoker? MethodOf(Component receiver, string name, object? argument) => Known.GetOrAdd((receiver.GetType(), name, argument?.GetType()), Find);

    static MethodInvoker? Find((Type Type, string Name, Type? Argument) key)
    {
        for (var type = key.Type; type != typeof(Component) && type is not null; type = type.BaseType)
            foreach (var method in type.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                if (method.Name != key.Name) continue;
                var parameters = method.GetParameters();
                if (key.Argument is null ? parameters.Length == 0 : parameters.Length == 1 && parameters[0].ParameterType.IsAssignableFrom(key.Argument))
                    return MethodInvoker.Create(method);
            }
        return null;
    }
}
