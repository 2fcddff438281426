using Scamper.Game.Platform;
using Scamper.Game.UIKit;

namespace Scamper.Studio;

/// <summary>Holds each charge to one thing that it sells: an order that is paid directly, or reported late, names only the charge. The revive's
/// names its goods itself.</summary>
public static class ChargeCheck
{
    public static void Run()
    {
        var tables = new ChargeTables();
        tables.Load("");
        foreach (var charge in tables.Charges.Keys.Except([(int)ChargeIDCustom.死亡复活]))
            if (FaultOf(charge, tables) is { } fault) EngineLog.Error($"data/chargeItems: row {charge}: {fault}");
    }

    static string? FaultOf(int charge, ChargeTables tables)
    {
        var sold = tables.Entries
            .SelectMany(entry => entry.content.Where(row => row.chargeId == charge), (entry, row) => (entry.id, row.nums))
            .Distinct().Count();
        return sold switch { 0 => "item_charge sells nothing for it", 1 => null, _ => "item_charge sells different things for it" };
    }
}
