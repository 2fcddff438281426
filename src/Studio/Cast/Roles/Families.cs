namespace Scamper.Studio.Cast;

/// <summary>The clips of a run, baked once for all roles of one build.</summary>
static class Families
{
    [Clips]
    public static Figure FoxMoves() =>
        Rig(Foxes.Brannoc(), Foxes.FestiveBrannoc(), Foxes.MonkeyKing(), Foxes.KungFuBrannoc(),
            Foxes.HeroBrannoc()) with { Motions = Moves.All(new(), LeadsShot) };

    [Clips]
    public static Figure ElephantMoves() =>
        Rig(new Elephant().Build(), Elephants.KnightTobbin()) with { Motions = Moves.All(new Pose().Nod("Body", -3).Spread("Arm", 8), LeadsShot) };

    [Clips]
    public static Figure StoatMoves() =>
        Rig(Stoats.Sawrick(), Stoats.KeeperSawrick()) with
        {
            Motions = Moves.All(new Pose().Nod("Body", -4).Nod("Head", 2),
                [ChaserMoves.Dive, ChaserMoves.Taunt, Footwork.Shoot("大力射门", 12), .. Carried.WithLongArms]),
        };

    static Motion LeadsShot => Footwork.Shoot("射门", 30);

    /// <summary>A lead with the loose parts of his other costumes added, so that one set of clips swings every cape and plume.</summary>
    static Figure Rig(Part lead, params Part[] costumes)
    {
        foreach (var holder in costumes.SelectMany(costume => costume.All))
            foreach (var part in holder.Parts)
                if (part.Loose > 0 && lead.All.All(known => known.Name != part.Name)) lead = lead.With(holder.Name, part);
        return RoleAttribute.Running(lead);
    }
}
