using Scamper.Game;
using Scamper.Game.App;
using Scamper.Game.MapFlow;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Studio.Playing;

/// <summary>A run of the perfect bot, with or without the pool-size lists, that records which obstacles and decorations the pool hands out.</summary>
public sealed record PoolTrial
{
    const float FrameTime = 1 / 30f;
    const int MenuFrame = 600;

    public bool HasLists { get; init; } = true;
    public bool IsSmallDevice { get; init; }

    /// <summary>Leads from the menu into the run.</summary>
    public Action<Round> WayIn { get; init; } = round => round.ToRun();

    /// <param name="Lent">Names, in the order in which they were taken.</param>
    /// <param name="Copies">How many of them had to be copied first.</param>
    public sealed record Outcome(List<string> Lent, int Copies, List<string> Errors);

    public Outcome Play(float seconds)
    {
        using var sandbox = new Sandbox();
        var host = sandbox.Start(folder => Launch.Setup(folder));
        QualityManager.isLow = IsSmallDevice;
        var round = new Round(host).WaitFor("the game scene", () => MapManager.Instance.Alive());
        // Lists are found by the order's name.
        if (!HasLists) MapManager.Instance!.mapRandom.Owner.Name = "Unlisted";
        // Loading takes more frames with the lists: both runs begin in the same frame.
        round.WaitFor("the menu", () => MainUI.instance.Alive() && Clock.Frame >= MenuFrame);
        // Copies update in the order of their making, and so draw in another order. Fresh dice in every frame keep that from spreading.
        var seeds = new Random(1);
        host.Stepped += () => Dice.Seed(seeds.Next());

        var (pool, lent, copies) = (SpawnManager.Instance!, new List<string>(), 0);
        HashSet<string> pickups = [.. pool.pickups.Concat(pool.props).Select(pickup => pickup?.ObjectName ?? "")];
        pool.Lent += (thing, isCopy) =>
        {
            var name = thing.Name.Replace("(Clone)", "");
            if (pickups.Contains(name) || thing.Get<RoadTreat>() is not null) return;
            lent.Add(name);
            if (isCopy) copies++;
        };
        WayIn(round);
        PlayerControl.self!.life = int.MaxValue;
        round.Play(Skill.Perfect, seconds, FrameTime);
        return new(lent, copies, sandbox.Errors);
    }
}
