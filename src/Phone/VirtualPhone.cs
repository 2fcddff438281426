using System.Reflection;

namespace Scamper.Phone;

/// <summary>Stands in for the device around the game: its properties, its Java classes and the servers behind them.</summary>
public sealed class VirtualPhone
{
    const string CalendarKey = "calendarOffset";

    static readonly Type[] ServiceTypes = [.. typeof(VirtualPhone).Assembly.GetTypes().Where(type => type.IsDefined(typeof(ServesAttribute)))];

    readonly Dictionary<Type, PhoneService> services = [];

    VirtualPhone(PhoneProfile profile)
    {
        Profile = profile;
        Outbox = new(this);
        Screen = new(this);
    }

    /// <summary>The phone that the game runs on, if it has one.</summary>
    public static VirtualPhone? Current { get; private set; }

    /// <summary>Can be replaced while the game runs. Platform, calendar, edition and missing classes are read only at the start.</summary>
    public PhoneProfile Profile { get; set; }

    public Outbox Outbox { get; }
    public PhoneScreen Screen { get; }

    /// <summary>Puts a phone around the game. Call it before the first scene is loaded.</summary>
    public static void Start(PhoneProfile profile)
    {
        var phone = Current = new(profile);
        Device.Platform = profile.Platform;
        Device.IsEditor = profile.Editor;
        Device.Country = profile.Country;
        Device.Language = profile.Language;
        Device.HasNetwork = () => phone.Profile.Online;
        Ping.Responder = _ => phone.Profile.Online ? (int)(phone.Profile.Answers.Delay * 1000) : null;
        Download.Responder = address => PictureServer.Answer(address, phone.Profile.Online);
        if (profile.FirstStart is { } firstStart) RunCalendarFrom(firstStart);
        foreach (var type in ServiceTypes) phone.Install(type);
        foreach (var service in phone.services.Values) service.OnStarted();
        JavaBridge.BetweenFrames += phone.Outbox.Deliver;
    }

    public T Get<T>() where T : PhoneService => (T)services[typeof(T)];

    void Install(Type type)
    {
        var service = services[type] = (PhoneService)Activator.CreateInstance(type)!;
        service.Phone = this;
        var javaClass = type.GetCustomAttribute<ServesAttribute>()!.JavaClass;
        if (!Profile.MissingClasses.Contains(javaClass)) JavaBridge.Register(javaClass, service);
    }

    /// <summary>Shifts the calendar by whole days, so that the first start falls on a date and later starts go on from there.</summary>
    static void RunCalendarFrom(DateOnly firstStart)
    {
        var real = Clock.Calendar;
        var days = Memory.GetInt(CalendarKey, firstStart.DayNumber - DateOnly.FromDateTime(real()).DayNumber);
        Memory.SetInt(CalendarKey, days);
        Clock.Calendar = () => real().AddDays(days);
    }

    [GameStart]
    internal static void Reset() => Current = null;
}
