namespace Scamper.Game.Platform;

/// <summary>Shared loading of the price table and the charge tables: variants by suffix, and rows with unique ids.</summary>
public static class PaymentTables
{
    /// <summary>The first variant of a table that exists, or the table itself.</summary>
    public static string Variant(string name, params string?[] symbols) =>
        symbols.Where(symbol => !string.IsNullOrEmpty(symbol)).Select(symbol => $"{name}-v{symbol}").FirstOrDefault(FileUtil.HasCfg) ?? name;

    /// <summary>The rows of a table. Of two with one id the first holds, and the second is logged.</summary>
    public static List<T> Read<T>(string name, Func<T, int> idOf, CallBack_Void_S? onUpdate = null)
    {
        List<T> rows = [];
        FileUtil.loadConfig(name, ref rows, onUpdate);
        foreach (var twins in rows.GroupBy(idOf).Where(group => group.Count() > 1))
            EngineLog.Error($"data/{name}: the id {twins.Key} occurs more than once; only its first row counts");
        return [.. rows.DistinctBy(idOf)];
    }
}
