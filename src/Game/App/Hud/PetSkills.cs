using Scamper.Game.Progression;

namespace Scamper.Game.App;

/// <summary>The skills that the summoned pet brings into a run.</summary>
public static class PetSkills
{
    public const int StartFlight = 1, Revive = 2, Shield = 3, BoxFinder = 4;

    /// <summary>Empty without a pet.</summary>
    public static List<int> OfCompanion() => PetManager.instance!.Current?.GetPetCanUseSkillIdList() ?? [];
}
