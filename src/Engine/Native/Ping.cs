namespace Scamper.Engine;

/// <summary>A probe of one network address. Callers poll <see cref="IsDone"/>.</summary>
public sealed class Ping(string address)
{
    /// <summary>The device's side: the reply time of an address in milliseconds, negative for a failure, null while there is no reply.</summary>
    public static Func<string, int?>? Responder { get; set; }

    public string Address => address;

    public bool IsDone => Responder?.Invoke(address) is not null;

    /// <summary>The reply time in milliseconds; negative after a failure and before the reply.</summary>
    public int Time => Responder?.Invoke(address) ?? -1;

    [GameStart]
    internal static void Reset() => Responder = null;
}
