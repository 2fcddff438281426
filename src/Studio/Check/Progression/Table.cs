namespace Scamper.Studio;

/// <summary>The rows of a packaged table under test, with a way to name the row that breaks a rule.</summary>
sealed class Table<TRow>
{
    readonly string name;
    readonly Func<TRow, int> idOf;

    public Table(string name, Func<TRow, int> idOf)
    {
        (this.name, this.idOf) = (name, idOf);
        var rows = new List<TRow>();
        FileUtil.loadConfig(name, ref rows);
        Rows = rows;
        Demand(rows.Count > 0, "the table is missing or empty");
    }

    public List<TRow> Rows { get; }

    public TRow? Find(int id) => Rows.Find(row => idOf(row) == id);

    public void Demand(bool holds, string otherwise)
    {
        if (!holds) EngineLog.Error($"data/{name}: {otherwise}");
    }

    /// <summary>Reports each row for which a rule fails.</summary>
    public void Each(Func<TRow, bool> holds, string otherwise) => Each(row => holds(row) ? null : otherwise);

    /// <summary>Reports each row for which the judge names a fault.</summary>
    public void Each(Func<TRow, string?> faultOf)
    {
        foreach (var row in Rows)
            if (faultOf(row) is { } fault) Demand(false, $"row {idOf(row)}: {fault}");
    }

    public void NumberedFrom(int first) => Each(row => idOf(row) == first + Rows.IndexOf(row), $"the ids must rise from {first} without gaps");
}
