/*
 * Works out by reflection which per-frame callbacks a component class overrides, and keeps the
 * resulting table by class. The Component constructor fetches its table through Of, so a class
 * becomes known with its first instance; StaticInstances walks these known classes.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Scamper.Engine;

/// <summary>The per-frame callbacks that a component class overrides.</summary>
[Flags]
internal enum Callbacks
{
    None = 0,
    Start = 1,
    FixedStep = 2,
    Update = 4,
    LateUpdate = 8,
    Visibility = 16,
    Entry = 32,
}

/// <summary>The callbacks that a component class overrides, found once by reflection.</summary>
internal sealed class CallbackTable
{
    static readonly ConcurrentDictionary<Type, CallbackTable> Known = new();

    public readonly int Order;
    public readonly Callbacks PerFrame;

    CallbackTable(Type type)
    {
        Order = type.GetCustomAttribute<OrderAttribute>(true)?.Order ?? 0;
        PerFrame = Flag(nameof(Component.OnFixedStep), Callbacks.FixedStep)
            | Flag(nameof(Component.OnUpdate), Callbacks.Update)
            | Flag(nameof(Component.OnLateUpdate), Callbacks.LateUpdate)
            | Flag(nameof(Component.OnSeen), Callbacks.Visibility)
            | Flag(nameof(Component.OnUnseen), Callbacks.Visibility)
            | Flag(nameof(Component.OnEntered), Callbacks.Entry);

        // GetMethod finds the most derived override, so a declaring type other than Component
        // means that a class below it overrides the callback. Overriding just OnUpdate and OnSeen
        // gives 4 | 16 = 20.
        Callbacks Flag(string method, Callbacks flag) =>
            type.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)!.DeclaringType == typeof(Component) ? 0 : flag;
    }

    public static IEnumerable<Type> KnownTypes => Known.Keys;

    public static CallbackTable Of(Type type) => Known.GetOrAdd(type, static type => new(type));
}
