using Scamper.Game.App;
using Scamper.Game.Bridge;
using Scamper.Game.Football;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Studio.Playing;

/// <summary>Watches matches and detours in every frame: each attempt ends and costs one shot, and a menu has nothing of them left behind it.</summary>
public sealed class Referee : Component
{
    /// <summary>No attempt takes longer, in seconds of play.</summary>
    const float LongestAttempt = 30;

    readonly HashSet<SceneObject> lent = [];
    int idleMaps;
    float played;
    (FootballHud Hud, int ShotsLeft)? attempt;

    /// <summary>The first thing that went wrong.</summary>
    public string? Fault { get; private set; }

    /// <summary>Call it in a menu, while the pools are whole.</summary>
    public static Referee Enter() => new SceneObject(nameof(Referee)).Add<Referee>();

    protected override void OnCreated()
    {
        idleMaps = AssetManager.self!.IdleMaps;
        var shoes = AssetManager.self.shoesPrefab!.ObjectName;
        SpawnManager.Instance!.Lent += (thing, _) =>
        {
            // Missed shoes are meant to stay on their road.
            if (!thing.Name.StartsWith(shoes, StringComparison.Ordinal)) lent.Add(thing);
        };
    }

    protected override void OnUpdate() => Fault ??= JudgeAttempt() ?? (PlayerControl.self!.role is null ? FootballCases.Leftover() ?? JudgePools() : null);

    string? JudgeAttempt()
    {
        var isOn = Matches.Current is not null && GameUI.instnce.Alive();
        if (isOn && Master.gameState != GameState.Start)
        {
            attempt ??= (GameUI.instnce!.football, GameUI.instnce.football.ShotsLeft);
            if (Master.gameState != GameState.Pause && !FootballLessons.isShootGoalTutorial) played += Clock.Delta;
            return played > LongestAttempt ? "an attempt does not end" : null;
        }
        var cost = isOn && played > 0 && attempt is var (hud, before) ? before - hud.ShotsLeft : 1;
        attempt = null;
        played = 0;
        return cost == 1 || cost == 0 && FootballLessons.isWorldCupTutorial ? null : $"an attempt has cost {cost} shots";
    }

    string? JudgePools()
    {
        if (AssetManager.self!.IdleMaps < idleMaps) return $"{idleMaps - AssetManager.self.IdleMaps} roads have not come back to their pool";
        var lost = lent.FirstOrDefault(thing => !thing.Alive() || thing.Parent != SpawnManager.Instance!.Owner);
        lent.Clear();
        return lost is null ? null : $"{lost} has not come back to its pool";
    }
}
