using Scamper.Game.Progression;

namespace Scamper.Studio.Playing;

/// <summary>What the player has at some moment.</summary>
/// <param name="Levels">The level of each role, pet and pair that is owned, by item id.</param>
/// <param name="Buyable">How many things and levels there are in all.</param>
/// <param name="Honey">The jars in stock.</param>
/// <param name="HoneyWanted">The jars that all unhatched pets still need.</param>
public sealed record Belongings(Dictionary<int, int> Levels, int Points, int Packs, bool HasCompanion, int Buyable, int Honey, int HoneyWanted)
{
    public int Roles => Levels.Keys.Count(IsRole);
    public int Pets => Levels.Keys.Count(id => id < RoleManager.FirstRole);
    public int Pairs => Levels.Keys.Count(id => id >= ShoesManager.FirstPair);
    public int Things => Levels.Count;
    public int BestRoleLevel => Levels.Where(thing => IsRole(thing.Key)).Select(role => role.Value).DefaultIfEmpty().Max();

    /// <summary>The share of all things and levels that the player has.</summary>
    public float Share => (float)Levels.Values.Sum() / Buyable;

    public static Belongings Now()
    {
        var achievements = AchievementManager.instance!;
        List<Upgradable> all = [.. RoleManager.instance!.Rows, .. PetManager.instance!.Rows, .. ShoesManager.instance!.Rows];
        return new(
            all.Where(thing => thing.isGet()).ToDictionary(thing => thing.itemId, thing => thing.Level),
            achievements.m_AchievementData.achievementScore,
            Enumerable.Range(0, achievements.m_RewardNeedScore.Length).Count(achievements.IsGotReward),
            PetManager.instance.Current is not null,
            all.Sum(thing => thing.maxLevel),
            ItemManager.CountOf(ItemID.Honey),
            PetManager.instance.Rows.Select(pet => new PetCare(pet).Meals(PetFeedType.Hatch)).Sum(meals => meals.Need - meals.Fed));
    }

    /// <summary>Each new thing, level and reward pack, in words.</summary>
    public IEnumerable<string> GainedSince(Belongings before)
    {
        foreach (var (id, level) in Levels)
            if (before.Levels.GetValueOrDefault(id) is var was && level > was)
                yield return $"{ItemManager.instance!.GetItem(id).tag} {id}" + (was == 0 ? " new" : "") + (level > 1 ? $" L{level}" : "");
        for (var pack = before.Packs; pack < Packs; pack++) yield return $"pack {pack + 1}";
    }

    static bool IsRole(int id) => id is >= RoleManager.FirstRole and < ShoesManager.FirstPair;
}
