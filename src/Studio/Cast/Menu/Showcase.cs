namespace Scamper.Studio.Cast;

/// <summary>The clips of the menu models: for each role one file, named after him with "_menu".</summary>
static class Showcase
{
    /// <summary>The roles in the order of their items, each with his act.</summary>
    static (Func<Part> Describe, Func<Motion> Act)[] Roles =>
    [
        (Foxes.Brannoc, FoxActs.Wave), (Elephants.Tobbin, ElephantActs.Trumpet), (Foxes.FestiveBrannoc, FoxActs.Give), (Foxes.MonkeyKing, FoxActs.Flip),
        (Foxes.KungFuBrannoc, FoxActs.Punch), (Stoats.CaptainSawrick, StoatActs.SwingIn), (Foxes.HeroBrannoc, FoxActs.TakeOff),
        (Elephants.KnightTobbin, ElephantActs.Salute), (Stoats.Sawrick, StoatActs.Preen), (Foxes.DancerBrannoc, FoxActs.Dance),
        (Elephants.SpaceTobbin, ElephantActs.FloatDown), (Elephants.StrongTobbin, ElephantActs.Land), (Foxes.StrikerBrannoc, FoxActs.Juggle),
        (Elephants.StrikerTobbin, ElephantActs.Head), (Stoats.KeeperSawrick, StoatActs.Guard),
    ];

    [BakedList]
    public static IEnumerable<Baked> Files() => Roles.Select((role, index) =>
        new Baked($"models/{role.Describe.Method.Name}_menu.glb", () => Glb.WriteClips(Acting(role.Describe(), index + 1, role.Act()))));

    static Figure Acting(Part hips, int number, Motion act) => new(hips)
    {
        Motions =
        [
            Resting.Idle, AtHome.LookLeft, AtHome.Leave, AtHome.Arrive, PacketActs.Pose2,
            AtHome.Sit(hips) with { Name = $"Sit{number}" }, act with { Name = $"Idle{number}" },
        ],
    };
}
