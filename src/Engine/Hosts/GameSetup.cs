using System.Globalization;
using System.Reflection;

namespace Scamper.Engine;

/// <summary>What a host has to know of a game to run it.</summary>
public sealed record GameSetup
{
    public required string Title { get; init; }

    /// <summary>The path of the picture that stands for the window.</summary>
    public string? Icon { get; init; }

    /// <summary>The game's code: its component classes and its static state.</summary>
    public required Assembly Code { get; init; }

    /// <summary>Further assemblies with components and static state, such as that of the tests.</summary>
    public Assembly[] FurtherCode { get; init; } = [];

    /// <summary>The code of whatever stands in for the device.</summary>
    public Assembly? DeviceCode { get; init; }

    public required string ContentFolder { get; init; }
    public required string BakedFolder { get; init; }
    public required string DataFolder { get; init; }

    /// <summary>The seed of all randomness. Without one, each game in a window differs.</summary>
    public int? Seed { get; init; }

    /// <summary>Sets up the device that the game runs on, just before <see cref="Start"/>.</summary>
    public Action? PrepareDevice { get; init; }

    /// <summary>Runs once everything is ready, before the first frame.</summary>
    public required Action Start { get; init; }

    /// <summary>Puts all static state where a fresh game begins, then starts the game.</summary>
    internal void Begin()
    {
        // Texts and stored files mean the same on every machine, whatever its language.
        CultureInfo.CurrentCulture = CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        GameStarts.Run(typeof(GameSetup).Assembly);
        if (Seed is { } seed) Dice.Seed(seed);
        Folders.Set(this);
        Settings.Load();
        Assembly[] all = DeviceCode is null ? [Code, .. FurtherCode] : [DeviceCode, Code, .. FurtherCode];
        foreach (var code in all) ComponentTypes.Register(code);
        foreach (var code in all) GameStarts.Run(code);
        PrepareDevice?.Invoke();
        Start();
    }
}
