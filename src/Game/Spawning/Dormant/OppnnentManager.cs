using System.Xml.Linq;

namespace Scamper.Game.Spawning.Dormant;

/// <summary>A table of opponents, for game modes that have any: how many lives each has, and how long it can be met.</summary>
public sealed class OppnnentManager : Component
{
    const string Table = "OpponnetConfig";

    public static OppnnentManager? self;

    public List<OpponentInfo> configs = [];

    protected override void OnCreated() => self = this;

    public void loadOpponentCFG() => FileUtil.loadConfig(Table, ref configs);

    public void CreateOpponentCFG() => FileUtil.writeConfigToFile(Table, configs, false);

    /// <summary>For authors: writes an empty form of the table, unless there is one.</summary>
    public void creadOpponentCFG()
    {
        var file = Path.Combine(Folders.Data, "Resources", "data", Table + ".xml");
        if (File.Exists(file)) return;
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        new XElement("ArrayofOpponent", new XElement("OpponentLife"), new XElement("LimitMinTime"), new XElement("LimitMaxTime")).Save(file);
    }

    public int getCurOpponentLife(int index) => configs[index].OpponentLife;

    public float getCurLimitMinTime(int index) => configs[index].limitMinTime;

    public float getCurLimitMaxTime(int index) => configs[index].LimitMaxTime;
}

public sealed class OpponentInfo
{
    public int OpponentLife = 1;
    public float limitMinTime = 20, LimitMaxTime = 30;
}
