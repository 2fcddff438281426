namespace Scamper.Game.Progression;

/// <summary>A manager that holds the rows of one configuration table and reads them again when an update brings another copy.</summary>
public abstract class Catalogue<TRow>(string table) : Component
{
    public virtual void Initialize() => LoadConfig();

    /// <summary>A table that is missing or empty is logged, and the rows stay as they were.</summary>
    public void LoadConfig()
    {
        if (FileUtil.LoadRows<TRow>(table, OnLoadConfig) is { } rows) Take(rows);
    }

    public void OnLoadConfig(string name)
    {
        if (name == table) LoadConfig();
    }

    /// <summary>Receives the rows in table order. There is at least one.</summary>
    protected abstract void Take(List<TRow> rows);

    /// <summary>Logs a lookup that found no row.</summary>
    protected TRow? Missing(int id)
    {
        EngineLog.Error($"wrong: the table {table} has no row {id}");
        return default;
    }

    /// <summary>Writes a table that designers can start from.</summary>
    protected void WriteSample(params List<TRow> rows) => FileUtil.writeConfigToFile(table, rows, false);
}
