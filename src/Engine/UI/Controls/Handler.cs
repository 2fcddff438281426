using System.Globalization;

namespace Scamper.Engine;

/// <summary>An operation that a template names, as in "OnClose" or "Buy(3)". It is called on the nearest component that has
/// it, on the object itself or above it.</summary>
public sealed class Handler
{
    // The same text may stand for a number or for itself; the operation decides.
    readonly object?[] arguments;

    Handler(string operation, object?[] arguments) => (Operation, this.arguments) = (operation, arguments);

    public string Operation { get; }

    /// <summary>An empty text names none.</summary>
    public static Handler? Parse(string text)
    {
        if (text.Length == 0) return null;
        var open = text.IndexOf('(');
        if (open < 0) return new(text.Trim(), [null]);
        if (!text.EndsWith(')')) throw new FormatException($"\"{text}\" should be an operation, or an operation with one value in brackets");
        var value = text[(open + 1)..^1];
        var meanings = new List<object?>();
        if (int.TryParse(value, CultureInfo.InvariantCulture, out var whole)) meanings.Add(whole);
        if (float.TryParse(value, CultureInfo.InvariantCulture, out var number)) meanings.Add(number);
        if (bool.TryParse(value, out var truth)) meanings.Add(truth);
        meanings.Add(value);
        return new(text[..open].Trim(), [.. meanings]);
    }

    public void Call(SceneObject from)
    {
        if (ReceiverFor(from) is var (receiver, argument)) Messages.Call(receiver, Operation, argument);
        else EngineLog.Warning($"{from}: nothing above it answers \"{Operation}\"");
    }

    internal (Component, object?)? ReceiverFor(SceneObject from)
    {
        for (var at = from; at is not null; at = at.Parent)
            foreach (var component in at.Components)
                foreach (var argument in arguments)
                    if (Messages.Has(component, Operation, argument)) return (component, argument);
        return null;
    }
}
