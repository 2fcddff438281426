/*
 * Tests the tables of roles, shoes and pets, the rules and skills they name, and the models they
 * need. CheckTables judges the tables: CheckRoles, CheckShoes and CheckPets each call
 * CheckOwnables for the common rules, then add their own. CheckModels looks at the templates, and
 * builds their paths from ids. The tables are read once as fields and shared, and the faults are
 * logged through them. Lacks also serves the check of the red packets.
 */
using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Studio;

/// <summary>Holds the tables of roles, shoes and pets to the rules that the game relies on: ids, positions, prices, models and clips.</summary>
public sealed class CatalogueCheck
{
    const int Levels = 5, LongestHatch = 60, SkillByLevel = 3, PetsWithGoal = 4;

    /// <summary>
    /// Both lists hold type numbers: of bonus rules for shoes, and of achievements for pets.
    /// </summary>
    static readonly int[] ShoesBonuses = [1, 2, 4, 6], Goals = [4, 9, 10, 11, 12];

    readonly PriceRules prices = new();
    readonly Table<Item> items = new("items", row => row.itemId);
    readonly Table<AdditionAttr> rules = new(AdditionManager.ADDITIONCONFIGNAME, row => row.id);
    readonly Table<SkillAttr> skills = new(SkillManager.SKILLCONFIGNAME, row => row.id);
    readonly Table<FightValueData> ratings = new(FightValueManger.FIGHTCONFIGNAME, row => row.itemid);
    readonly Table<RoleAttr> roles = new(RoleManager.ROLECONFIGNAME, row => row.itemId);
    readonly Table<ShoesAttr> shoes = new(ShoesManager.SHOESCONFIGNAME, row => row.itemId);
    readonly Table<PetAttr> pets = new(PetManager.PETCONFIGNAME, row => row.itemId);

    public void CheckTables()
    {
        rules.NumberedFrom(0);
        rules.Demand(rules.Rows is [{ type: 0 }, ..], "rule 0 must give nothing");
        skills.NumberedFrom(0);
        CheckRoles();
        CheckShoes();
        CheckPets();
        new Table<OnTrialData>(OnTrialManager.ONTRIALCONFIGNAME, row => row.onTrialType)
            .Each(row => row.GetOnTrialIdList().All(id => roles.Find(id) is not null), "it lists an id that is no role");
        // The reward check gets the price and item tables of this object, so they are not read
        // again.
        new RewardCheck(prices, items).Run();
    }

    public void CheckModels()
    {
        roles.Each(role => Lacks($"Player/GameModel/Player_{role.Index + 1}", "Run"));
        // Models are numbered from 1, and some clips repeat the number: the role at index 2 needs
        // Player_3 with Idle3 and Sit3.
        roles.Each(role => Lacks(
            $"Player/UIModel/Player_{role.Index + 1}", "Idle", $"Idle{role.Index + 1}", $"Sit{role.Index + 1}", "LookLeft", "WalkOutMirror", "WalkIntoMirror"));
        // Without clip names Lacks asks for nothing but the model.
        shoes.Each(pair => Lacks($"Shoes/Shoes_{pair.itemId - ShoesManager.FirstPair + 1}"));
        pets.Each(pet => PetLacks($"Pets/Pet_{pet.itemId - PetManager.FirstPet + 1}"));
        var managers = Content.Load<Template>("Progression/Managers")?.Prototype;
        // A missing template or manager gives null, which equals no count, so it is reported with
        // this message.
        shoes.Demand(managers?.Get<ShoesManager>()?.objShoesEffects.Count == shoes.Rows.Count, "objShoesEffects needs a trail for each pair");
        var needs = managers?.Get<ExpManager>()?.expConfig ?? [];
        // Every value must be larger than the one before: 0, 10, 10 fails at the last pair. A
        // missing configuration is an empty array, and fails by its length.
        if (needs.Length <= ExpManager.LastLevel || needs.Zip(needs.Skip(1)).Any(step => step.Second <= step.First))
            EngineLog.Error($"Progression/Managers: expConfig needs {ExpManager.LastLevel + 1} rising values");
    }

    void CheckRoles()
    {
        // This must come first, because it calls Init on the rows, and the price lists by level
        // are read afterwards.
        CheckOwnables(roles, RoleManager.FirstRole, TagString.Role);
        roles.Each(role => role.maxLevel == Levels, $"maxLevel must be {Levels}");
        // The first role is exempt from an unlock price. The others need either coins or diamonds,
        // and may have a price in money besides.
        roles.Each(role => role.itemId == RoleManager.FirstRole ? null : prices.CoinsOrDiamonds(role.unlockPayconfigId, moneyToo: true));
        // The first fault found hides the later one, so a role gets one message from this line.
        roles.Each(role => prices.Levels(role, moneyToo: true) ?? prices.Diamonds(role.onekeyUpgradePayId));
        // The pair must point back to the role. A missing pair gives null and fails too.
        roles.Each(role => shoes.Find(role.shoesID)?.roleId == role.itemId, "shoesID must name the role's own pair");
        roles.Each(role => skills.Find(role.skillId) is not null, "its skill is missing");
        roles.Each(role => role.roleTag is RoleAttr.FirstLead or RoleAttr.SecondLead or RoleAttr.Chaser, "roleTag names no family");
        roles.Each(role => ratings.Find(role.itemId) is not null, "it has no power rating");
    }

    void CheckShoes()
    {
        CheckOwnables(shoes, ShoesManager.FirstPair, TagString.Shoes);
        // The distance from the first id must be the same on both sides: the pair at distance 3
        // belongs to the role at distance 3.
        shoes.Each(pair => pair.roleId - RoleManager.FirstRole == pair.itemId - ShoesManager.FirstPair, "pair 1500 + n must belong to role 100 + n");
        shoes.Each(pair => prices.CoinsOrDiamonds(pair.unlockPayconfigId) ?? prices.CoinsOrDiamonds(pair.onekeyUpgradePayId) ?? prices.Levels(pair, false));
        shoes.Each(pair => Content.Find<Picture>("Icons/" + pair.roleImageName) is not null, "its role's picture is missing");
        // The rule must exist, grow by a positive amount and have a listed type. The loop below
        // asks the reverse, that each listed type occurs.
        shoes.Each(
            pair => rules.Find(pair.additionId) is { isAddByLevel: 1, additionAddByLevel: > 0 } rule && ShoesBonuses.Contains(rule.type),
            "its bonus must be of type 1, 2, 4 or 6, and rise with the level");
        foreach (var type in ShoesBonuses)
            shoes.Demand(shoes.Rows.Exists(pair => rules.Find(pair.additionId)?.type == type), $"no pair has a bonus of type {type}");
    }

    void CheckPets()
    {
        CheckOwnables(pets, PetManager.FirstPet, TagString.Pet);
        pets.Each(pet => pet.hatchTime is > 0 and <= LongestHatch, $"hatchTime must be from 1 to {LongestHatch}, since the countdown shows no hours");
        // Skill 0 is refused here even though the table has a row for it.
        pets.Each(pet => pet.m_SkillIDList.All(entry => entry.Skill > 0 && skills.Find(entry.Skill) is not null), "one of its skills is missing");
        pets.Each(pet => pet.m_SkillIDList.Any(entry => entry.Level <= SkillByLevel), $"it needs a skill by level {SkillByLevel}");
        pets.Each(pet => rules.Find(pet.additionId)?.type is >= 1 and <= 3, "its bonus must be of type 1, 2 or 3");
        pets.Each(pet => !pet.HasGoal || (Goals.Contains(pet.achievementType) && pet.achievementValue > 0), "its goal must be -1 or of type 4 or 9 to 12");
        pets.Each(pet => prices.CoinsOrDiamonds(pet.unlockPayconfigId) ?? prices.Diamonds(pet.onekeyHatchPayId) ?? prices.Diamonds(pet.onekeyUpgradePayId));
        // No amount is given, so any positive number of the right item will do.
        pets.Each(pet => prices.Fragments(pet.hatchUpgradePayId, ItemID.Honey) ?? prices.Fragments(pet.upgradePayId, ItemID.Apple));
        pets.Each(pet => ratings.Find(pet.itemId) is not null, "it has no power rating");
        pets.Demand(pets.Rows.Count(pet => pet.HasGoal) >= PetsWithGoal, $"at least {PetsWithGoal} pets need a goal");
        // This is the reverse of the test above: apart from skill 0, a skill must belong to some
        // pet. A role that uses it doesn't count.
        skills.Each(skill => skill.id == 0 || pets.Rows.Exists(pet => pet.m_SkillIDList.Any(entry => entry.Skill == skill.id)), "no pet has this skill");
    }

    void CheckOwnables<TRow>(Table<TRow> table, int firstId, string tag) where TRow : Upgradable
    {
        table.Rows.ForEach(row => row.Init());
        table.NumberedFrom(firstId);
        table.Each(row => items.Find(row.itemId)?.tag == tag, $"it needs an item with the tag \"{tag}\"");
        table.Each(row => items.Find(row.itemId)?.name == row.name, "its name differs from its item's");
        table.Each(row => rules.Find(row.additionId) is not null, "its bonus rule is missing");
        // The rows have rising ids and so name different items, each with the tag. If the numbers
        // are equal too, no tagged item is left without a row.
        table.Demand(items.Rows.Count(item => item.tag == tag) == table.Rows.Count, $"every item with the tag \"{tag}\" needs a row");
    }

    /// <summary>A pet has three models: itself, and its egg in both stages.</summary>
    static string? PetLacks(string path) => Lacks(path, "Float", "Show1", "Show2", "Roll", "Dive")
        ?? Lacks(path + "_1", "Idle1", "Idle2")
        ?? Lacks(path + "_2", "Idle1", "Idle2", "BreakEgg", "JumpOut");

    /// <summary>Names a missing model, or the first of the clips that it lacks; null if all is there.</summary>
    internal static string? Lacks(string path, params string[] clips)
    {
        if (Content.Find<Template>(path)?.Prototype is not { } model) return $"its model {path} is missing";
        var player = model.GetBelow<ClipPlayer>(inactiveToo: true);
        // A model without a player has none of the clips, so the first name is reported. The
        // search stops at the first missing clip.
        return Array.Find(clips, clip => player?.Has(clip) != true) is { } missing ? $"{path} has no clip \"{missing}\"" : null;
    }
}
