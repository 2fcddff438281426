namespace Scamper.Game.Activities;

/// <summary>A row of a drop table. A lookup takes the first row whose bound is at least the count. Chances are in percent.</summary>
public sealed class Drop
{
    public int upTo, chance;

    /// <summary>The coins of a money row: from the first number up to, not including, the second.</summary>
    public int from, below;

    /// <summary>The chances of the row's outcomes, laid end to end.</summary>
    public int[] shares = [];

    public bool Roll() => Dice.Chance(chance);

    /// <summary>The index of the outcome that a roll falls on; -1 for a roll beyond all shares.</summary>
    public int Outcome()
    {
        var roll = Dice.Percent();
        return Array.FindIndex(shares, share => (roll -= share) < 0);
    }
}

/// <summary>The table "BoxDropConfig": what treasure boxes hold. Rows are looked up by the number of boxes unless said otherwise.</summary>
public sealed class DropTables
{
    public const string Table = "BoxDropConfig";

    /// <summary>The chance that a group of coins carries a box.</summary>
    public int boxDropTable;

    public List<Drop> moneyDropTable = [], goodsDropTable = [], itemDropTable = [], foodTotalDropTable = [];

    /// <summary>Looked up by the apples that boxes have given so far, and by the activity items collected.</summary>
    public List<Drop> foodDropTable = [], newActivityGoodsDropTable = [];

    /// <summary>The chance of a card attempt, by the number of cards owned.</summary>
    public int[] cardDropTable = [];

    public static Drop? Row(List<Drop> table, int count) => table.Find(row => row.upTo >= count);

    /// <summary>Without the table no box lies on the road, and an opening gives only the first card.</summary>
    public static DropTables Load()
    {
        DropTables? tables = null;
        FileUtil.loadConfig(Table, ref tables);
        if (tables is null) EngineLog.Error($"wrong! The table {Table} is missing");
        return tables ?? new();
    }
}
