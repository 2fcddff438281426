using System.Reflection;

namespace Scamper.Engine;

/// <summary>A Java class whose static methods are called by name. A method that it lacks, or one that fails, gives a neutral value and an error line.</summary>
public sealed class JavaClass
{
    readonly record struct Overload(object Target, MethodInfo Method, Type[] Parameters);

    readonly Dictionary<string, List<Overload>> methods = [];

    internal JavaClass(string name) => Name = name;

    public string Name { get; }

    /// <summary>Raised before each call, with the method's name and arguments.</summary>
    public event Action<string, object?[]>? Calling;

    public void Call(string method, params object?[] arguments) => Invoke(method, arguments, null);

    /// <summary>Calls a method for its result. The neutral value of a text is the empty text.</summary>
    public T Call<T>(string method, params object?[] arguments)
    {
        if (Invoke(method, arguments, typeof(T)) is T result) return result;
        return typeof(T) == typeof(string) ? (T)(object)"" : default!;
    }

    public override string ToString() => Name;

    internal void Add(object target)
    {
        foreach (var method in target.GetType().GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly))
        {
            if (method.IsSpecialName) continue;
            if (!methods.TryGetValue(method.Name, out var overloads)) methods[method.Name] = overloads = [];
            overloads.Add(new(target, method, [.. method.GetParameters().Select(parameter => parameter.ParameterType)]));
        }
    }

    object? Invoke(string name, object?[] arguments, Type? result)
    {
        Calling?.Invoke(name, arguments);
        foreach (var (target, method, parameters) in methods.GetValueOrDefault(name) ?? [])
        {
            if (!Fit(parameters, arguments) || result?.IsAssignableFrom(method.ReturnType) == false) continue;
            try
            {
                return method.Invoke(target, arguments);
            }
            catch (TargetInvocationException failure)
            {
                EngineLog.Failure($"{Name}.{name}", failure);
                return null;
            }
        }
        var types = string.Join(", ", arguments.Select(argument => argument?.GetType().Name ?? "null"));
        EngineLog.Error($"{Name} has no method {name}({types}){(result is null ? "" : $" that returns {result.Name}")}");
        return null;
    }

    static bool Fit(Type[] parameters, object?[] arguments) =>
        parameters.Length == arguments.Length
        && parameters.Zip(arguments).All(pair => pair.Second is null ? !pair.First.IsValueType : pair.First.IsInstanceOfType(pair.Second));
}
