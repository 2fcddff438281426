using Scamper.Game.Bridge;
using Scamper.Game.Runner;
using Scamper.Game.UIKit;

namespace Scamper.Studio.Playing;

/// <summary>The invariants of every game, whatever is pressed: the runner is in the world, something leads on, and nothing piles up.</summary>
/// <param name="seconds">How long the game will be played.</param>
sealed class Watchdog(float seconds)
{
    /// <summary>A runner with nothing solid within this distance has left the world.</summary>
    const float WorldReach = 150;

    /// <summary>Seconds of random input after which an unchanged screen counts as a dead end.</summary>
    const float Patience = 90;

    /// <summary>Pools fill and level out. A leak is a kind of object that has grown at every census, and by this many in all.</summary>
    const int Censuses = 10, LeakSize = 40;

    readonly List<Collider> near = [];
    readonly List<Dictionary<string, int>> censuses = [];
    readonly double start = Clock.Real;
    int screen;
    double screenSince = Clock.Real, nextLook;

    /// <returns>What is wrong, or null.</returns>
    public string? Check() => LostRunner() ?? DeadEnd() ?? Leak();

    string? LostRunner()
    {
        if (Master.gameState != GameState.Running || Master.gameMode == GameMode.Fly || PlayerControl.self is not { role: not null } runner) return null;
        if (runner.Course.characterState is CharacterState.旧版道路引导线模式 or CharacterState.新版道路引导线模式) return null;
        near.Clear();
        Physics.Overlap(runner.Owner.Position, WorldReach, near, ~(1 << runner.Owner.Layer));
        return near.Exists(collider => !collider.IsTrigger) ? null : $"the runner has left the world at {runner.Owner.Position:F0} in {Master.gameMode}";
    }

    string? DeadEnd()
    {
        if (Clock.Real < nextLook) return null;
        nextLook = Clock.Real + 1;
        var reachable = Touchable.AllReachable();
        var now = reachable.Aggregate(HashCode.Combine(Master.gameState, PlayerControl.self?.Owner.Position), HashCode.Combine);
        if (now != screen) (screen, screenSince) = (now, Clock.Real);
        return Clock.Real - screenSince < Patience ? null : $"nothing leads on in {Master.gameState}; within reach: {string.Join(", ", reachable)}";
    }

    string? Leak()
    {
        if (Clock.Real - start < (censuses.Count + 0.5) * seconds / Censuses) return null;
        censuses.Add(Scenes.FindAll<Component>(inactiveToo: true).CountBy(KindOf).ToDictionary());
        if (censuses.Count < Censuses) return null;
        foreach (var kind in censuses[^1].Keys)
        {
            var counts = censuses.ConvertAll(census => census.GetValueOrDefault(kind));
            if (counts[^1] - counts[0] >= LeakSize && counts.Zip(counts.Skip(1)).All(pair => pair.First < pair.Second))
                return $"{kind} piles up: {string.Join(", ", counts)}";
        }
        return null;
    }

    /// <summary>The parts of each copy and of each road are counted by themselves, since pools and roads fill when they are first used. Copies
    /// and roads are counted together, whatever number they bear.</summary>
    static string KindOf(Component each)
    {
        var whole = each.Owner;
        while (whole.Parent is { Parent: not null } parent && !whole.Name.EndsWith("(Clone)", StringComparison.Ordinal)) whole = parent;
        var kind = $"{each.GetType().Name} on {each.Owner.Name.TrimEnd([.. "0123456789_"])}";
        if (whole != each.Owner) kind += $" in {whole.Name}";
        return each.Owner.GetAbove<IptvPanel>() is { } panel ? $"{kind} in {panel.Owner.Name}" : kind;
    }
}
