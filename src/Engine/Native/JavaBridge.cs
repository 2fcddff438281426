namespace Scamper.Engine;

/// <summary>The way from the game to the Java classes of the device. Whatever stands in for the device registers them.</summary>
public static class JavaBridge
{
    static readonly Dictionary<string, JavaClass> Classes = [];

    /// <summary>The app's current activity, which many Java methods take as their first argument.</summary>
    public static JavaActivity Activity { get; } = new();

    /// <summary>Raised before each frame but the first, when no game code is running. The device delivers its messages here.</summary>
    public static event Action? BetweenFrames;

    /// <summary>The class of that Java name, or null if the device lacks it.</summary>
    public static JavaClass? GetClass(string name) => Classes.GetValueOrDefault(name);

    /// <summary>Offers the public methods of an object as static methods of a Java class. Several objects can share one class.</summary>
    public static void Register(string name, object implementation)
    {
        if (!Classes.TryGetValue(name, out var javaClass)) Classes[name] = javaClass = new(name);
        javaClass.Add(implementation);
    }

    internal static void Step()
    {
        if (Clock.Frame > 1) BetweenFrames?.Invoke();
    }

    [GameStart]
    internal static void Reset()
    {
        Classes.Clear();
        BetweenFrames = null;
    }
}

/// <summary>A handle on the app's activity.</summary>
public sealed class JavaActivity
{
    internal JavaActivity() { }

    /// <summary>The locale of the activity's configuration.</summary>
    public (string Country, string Language) Locale => (Device.Country, Device.Language);
}
