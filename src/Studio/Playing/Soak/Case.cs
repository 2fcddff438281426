using System.Reflection;
using Scamper.Game;

namespace Scamper.Studio.Playing;

/// <summary>A row for the monkey, the killer or the shopper. Every static property of the studio that lists cases adds its rows: see <c>Cases</c>.</summary>
public abstract record Case(string Name)
{
    /// <summary>The game to start, given its data folder.</summary>
    public Func<string, GameSetup> Setup { get; init; } = folder => Launch.Setup(folder);

    /// <summary>Leads from the start of the game to the place that the case is about.</summary>
    public Action<HeadlessHost> WayIn { get; init; } = _ => { };

    public static IEnumerable<T> All<T>() where T : Case => typeof(Case).Assembly.GetTypes()
        .SelectMany(type => type.GetProperties(BindingFlags.Public | BindingFlags.Static))
        .Where(property => property.PropertyType.IsAssignableTo(typeof(IEnumerable<T>)))
        .SelectMany(property => (IEnumerable<T>)property.GetValue(null)!)
        .OrderBy(row => row.Name, StringComparer.Ordinal);
}

/// <summary>A scenario that the <see cref="Monkey"/> plays.</summary>
public sealed record MonkeyCase(string Name) : Case(Name)
{
    /// <summary>Asked after every action. It answers what is wrong, or null.</summary>
    public Func<string?> MustHold { get; init; } = () => null;

    /// <summary>Called after every action, to lead the monkey back when he has wandered off.</summary>
    public Action<HeadlessHost> Steer { get; init; } = _ => { };
}

/// <summary>A scenario that the <see cref="Killer"/> interrupts.</summary>
public sealed record KillCase(string Name) : Case(Name)
{
    /// <summary>The scene after the way in. It is killed before its first frame and after each one.</summary>
    public required Action<HeadlessHost> Scene { get; init; }

    /// <summary>Checks the game that starts after a kill, before its first frame. Returns the fault, or null.</summary>
    public required Func<HeadlessHost, string?> MustHold { get; init; }
}
