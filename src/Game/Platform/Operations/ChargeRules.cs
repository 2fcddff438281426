namespace Scamper.Game.Platform;

/// <summary>Decides whether a charge may still be offered. The rules are "type_id_level", joined by commas; the first that decides holds.</summary>
static class ChargeRules
{
    const int Always = 0, NotOwned = 1, BelowLevel = 2, NeverPaid = 3;

    /// <param name="chargeId">The charge whose payments a rule of type 3 counts; null for the one that the rule names.</param>
    public static bool Allow(string? rules, int? chargeId)
    {
        if (string.IsNullOrEmpty(rules)) return true;
        foreach (var rule in rules.Split(','))
            switch (NumberText.Fields(rule, fallback: 0))
            {
                case [Always, _, _, ..]:
                case [NotOwned, var item, _, ..] when ItemManager.CountOf((ItemID)item) <= 0:
                case [BelowLevel, var upgraded, var level, ..] when Inventory.LevelOf((ItemID)upgraded) < level:
                    return true;
                case [NeverPaid, var id, _, ..]:
                    return PaymentManager.instance.GetPaySuccessTimes(chargeId ?? id) <= 0;
            }
        return false;
    }
}
