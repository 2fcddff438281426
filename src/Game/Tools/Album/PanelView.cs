namespace Scamper.Game.Tools;

/// <summary>The backdrop of a view's panel. Each stage costs more time than the one before.</summary>
public enum ViewStage
{
    /// <summary>Only the boot scene with its managers, before a plain backdrop.</summary>
    Bare,

    /// <summary>The whole game, at its main menu.</summary>
    Menu,

    /// <summary>The whole game, in a run that has just begun.</summary>
    Run,
}

/// <summary>One state of a panel that is worth seeing. It is shown by <c>--panel</c>, drawn by <c>--album</c> and judged by the panel check.</summary>
/// <param name="Name">The panel's name, and after a hyphen what is special about this state.</param>
/// <param name="Show">Opens the panel as the game does. The check calls it several times, and closes what it opened in between.</param>
public sealed record PanelView(string Name, Action Show)
{
    public string Phone { get; init; } = "default";
    public ViewStage Stage { get; init; }

    /// <summary>Seconds until the panel has come to rest.</summary>
    public float Rest { get; init; } = 1;

    /// <summary>Whether the view shows the middle of an action, whose frames may allocate.</summary>
    public bool IsInAction { get; init; }

    /// <summary>The views of all subsystems, by name.</summary>
    public static IReadOnlyList<PanelView> All { get; } =
    [
        .. typeof(PanelView).Assembly.GetTypes().Where(type => type.IsClass && type.IsAssignableTo(typeof(IPanelViews)))
            .SelectMany(type => ((IPanelViews)Activator.CreateInstance(type)!).Views).OrderBy(view => view.Name, StringComparer.Ordinal),
    ];
}

/// <summary>The views of one subsystem. Every class with this interface is found by itself.</summary>
interface IPanelViews
{
    IEnumerable<PanelView> Views { get; }
}
